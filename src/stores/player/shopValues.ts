let spent = () => 0;
let multiplier = () => 1;

/** The shop hands these in when it loads, so that progress can be read and earned without it. */
export function registerSpentPointsGetter(getter: () => number): void {
  spent = getter;
}

export function registerMultiplierGetter(getter: () => number): void {
  multiplier = getter;
}

export const spentPoints = (): number => spent();

/** What XP is worth at this moment: 1 without a booster. */
export const activeMultiplier = (): number => multiplier();
