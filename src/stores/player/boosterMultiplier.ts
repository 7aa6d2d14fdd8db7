let getMultiplier = () => 1;

/** The shop store registers this function when it loads, so that other stores do not have to import it. */
export function registerBoosterMultiplierGetter(getter: () => number): void {
  getMultiplier = getter;
}

/** How much an active booster multiplies XP. 1 without a booster. */
export const getBoosterMultiplier = (): number => getMultiplier();
