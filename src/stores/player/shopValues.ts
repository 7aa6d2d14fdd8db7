let getSpentPoints = () => 0;
let getMultiplier = () => 1;

// The shop store registers these functions when it loads, so that other stores do not have to import it.
export function registerSpentPointsGetter(getter: () => number): void {
  getSpentPoints = getter;
}

export function registerBoosterMultiplierGetter(getter: () => number): void {
  getMultiplier = getter;
}

export const spentPoints = (): number => getSpentPoints();

/** How much an active booster multiplies XP. 1 without a booster. */
export const getBoosterMultiplier = (): number => getMultiplier();
