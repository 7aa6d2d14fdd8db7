import { distanceMetres, type Position } from './distance';

export const kmBetween = (from: Position, to: Position): number => distanceMetres(from, to) / 1000;

const radians = (degrees: number) => (degrees * Math.PI) / 180;

/** The direction in which one sets out, in degrees: 0 is north, 90 east. */
export function bearing(from: Position, to: Position): number {
  const [north, other] = [radians(from.latitude), radians(to.latitude)];
  const east = radians(to.longitude - from.longitude);
  const y = Math.sin(east) * Math.cos(other);
  const x = Math.cos(north) * Math.sin(other) - Math.sin(north) * Math.cos(other) * Math.cos(east);
  return ((Math.atan2(y, x) * 180) / Math.PI + 360) % 360;
}

/** How far a budget in euros takes a traveller. */
export function budgetToMaxRadius(budget: number): number {
  if (budget <= 100) return 100;
  if (budget <= 200) return 200;
  return budget <= 300 ? 300 : 400;
}

const SECTOR = 90;
const STEP = 15;

/** The sites in the quarter of the horizon that holds the most of them: a trip leads one way. */
function bestSector<T extends Position>(start: Position, sites: readonly T[]): T[] {
  const around = sites.map((site) => ({ site, angle: bearing(start, site) }));
  let best: typeof around = [];
  for (let from = 0; from < 360; from += STEP) {
    const inside = around.filter(({ angle }) => (angle - from + 360) % 360 <= SECTOR);
    if (inside.length > best.length) best = inside;
  }
  return best.map(({ site }) => site);
}

/** The sites within reach in the best direction, each followed by the nearest that is left. */
export function directionalRoute<T extends Position>(
  start: Position,
  sites: readonly T[],
  maxRadiusKm: number,
): T[] {
  const reachable = sites.filter((site) => kmBetween(start, site) <= maxRadiusKm);
  // Of two that are equally near, the one nearer to the start goes first.
  const left = bestSector(start, reachable)
    .map((site) => ({ site, km: kmBetween(start, site) }))
    .sort((a, b) => a.km - b.km)
    .map(({ site }) => site);
  const route: T[] = [];
  let here = start;
  while (left.length) {
    let [nearest, km] = [0, Infinity];
    left.forEach((site, index) => {
      const way = kmBetween(here, site);
      if (way < km) [nearest, km] = [index, way];
    });
    const [site] = left.splice(nearest, 1) as [T];
    route.push(site);
    here = site;
  }
  return route;
}
