import { MAP_RATIO, onMap } from './countryMap';
import type { Position } from './distance';

type Point = { x: number; y: number };

/** One mark for a stop, or for several that lie side by side: "3", "4–9". */
export interface Mark extends Point {
  day: number;
  from: number;
  to: number;
}

export interface Drawing {
  /** The country map below it. */
  land: { left: number; top: number; width: number; height: number };
  home: Point;
  /** By day: the stops, and the way through them and back as the path of a line. */
  days: { stops: Point[]; way: string }[];
  marks: Mark[];
}

const MARGIN = { x: 45, y: 35 } as const;
const CLOSEST = 2.8;
/** Stops that are nearer than this share a mark. */
const SIDE_BY_SIDE = 46;
const MARK = { width: 52, height: 30 } as const;

/** A trip drawn on the country's map, as close as it fits into the frame. */
export function drawTrip(
  start: Position,
  days: readonly (readonly Position[])[],
  width: number,
  height: number,
): Drawing {
  const flat = [start, ...days.flat()].map((spot) => onMap(spot, 1));
  const [xs, ys] = [flat.map(({ x }) => x), flat.map(({ y }) => y)];
  const [left, right, top, bottom] = [Math.min(...xs), Math.max(...xs), Math.min(...ys), Math.max(...ys)];
  const full = Math.min(
    CLOSEST * width,
    (width - 2 * MARGIN.x) / (right - left),
    (height - 2 * MARGIN.y) / (bottom - top),
  );
  const corner = { x: width / 2 - ((left + right) / 2) * full, y: height / 2 - ((top + bottom) / 2) * full };
  const place = (spot: Position): Point => {
    const { x, y } = onMap(spot, full);
    return { x: x + corner.x, y: y + corner.y };
  };
  const home = place(start);
  const drawn = days.map((stops) => stops.map(place));
  return {
    land: { left: corner.x, top: corner.y, width: full, height: full / MAP_RATIO },
    home,
    days: drawn.map((stops) => ({ stops, way: wayThrough([home, ...stops, home]) })),
    marks: apart(marksOf(drawn), home),
  };
}

/** Roads bend: each leg is a shallow curve. */
function wayThrough(points: readonly Point[]): string {
  return points
    .map(({ x, y }, index) => {
      const from = points[index - 1];
      if (!from) return `M${x.toFixed(1)} ${y.toFixed(1)}`;
      const bend = { x: (from.x + x) / 2 + (y - from.y) * 0.14, y: (from.y + y) / 2 - (x - from.x) * 0.14 };
      return `Q${[bend.x, bend.y, x, y].map((value) => value.toFixed(1)).join(' ')}`;
    })
    .join('');
}

function marksOf(days: readonly (readonly Point[])[]): Mark[] {
  const marks: Mark[] = [];
  let number = 0;
  days.forEach((stops, day) =>
    stops.forEach(({ x, y }) => {
      number += 1;
      const last = marks.at(-1);
      if (last?.day === day && Math.hypot(last.x - x, last.y - y) < SIDE_BY_SIDE) last.to = number;
      else marks.push({ x, y, day, from: number, to: number });
    }),
  );
  return marks;
}

/** Marks that would cover each other, or the start, step aside. */
function apart(marks: readonly Mark[], home: Point): Mark[] {
  const moved = marks.map((mark) => ({ ...mark }));
  const covers = (a: Point, b: Point) =>
    Math.abs(a.x - b.x) < MARK.width && Math.abs(a.y - b.y) < MARK.height;
  for (let round = 0; round < 12; round += 1) {
    for (const mark of moved) {
      if (covers(mark, home)) mark.x += mark.x < home.x ? -4 : 4;
      for (const other of moved) {
        if (other === mark || !covers(mark, other)) continue;
        const step = mark.x < other.x || (mark.x === other.x && mark.from < other.from) ? 3 : -3;
        mark.x -= step;
        other.x += step;
      }
    }
  }
  return moved;
}
