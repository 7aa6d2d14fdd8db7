let spent = () => 0;

/** The shop hands this in when it loads, so that progress can be read without it. */
export function registerSpentPointsGetter(getter: () => number): void {
  spent = getter;
}

export const spentPoints = (): number => spent();
