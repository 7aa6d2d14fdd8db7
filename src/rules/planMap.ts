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
export const MARK = { width: 62, height: 30 } as const;
const EDGE = 2;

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
    marks: apart(marksOf(drawn), home, width, height),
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

/** Marks that would cover each other, or the start, step aside, and none leaves the frame. */
function apart(marks: readonly Mark[], home: Point, width: number, height: number): Mark[] {
  const moved = marks.map((mark) => ({ ...mark }));
  const inside = (value: number, size: number, all: number) =>
    Math.min(Math.max(value, size / 2 + EDGE), all - size / 2 - EDGE);
  for (let round = 0; round < 60; round += 1) {
    moved.forEach((mark, index) => {
      const { x, y } = stepFrom(home, mark);
      mark.x += x;
      mark.y += y;
      for (const other of moved.slice(index + 1)) {
        const step = stepFrom(mark, other);
        other.x += step.x / 2;
        other.y += step.y / 2;
        mark.x -= step.x / 2;
        mark.y -= step.y / 2;
      }
    });
    for (const mark of moved) {
      mark.x = inside(mark.x, MARK.width, width);
      mark.y = inside(mark.y, MARK.height, height);
    }
  }
  return moved;
}

/** The shortest way on which the second no longer covers the first. */
function stepFrom(first: Point, second: Point): Point {
  const [x, y] = [second.x - first.x, second.y - first.y];
  const [overX, overY] = [MARK.width - Math.abs(x), MARK.height - Math.abs(y)];
  if (overX <= 0 || overY <= 0) return { x: 0, y: 0 };
  return overY <= overX ? { x: 0, y: y < 0 ? -overY : overY } : { x: x < 0 ? -overX : overX, y: 0 };
}
