import { PLANNER_CITIES } from '@/data/trips/towns';

import { createTripMapLayout, MARKER_SIZE } from './tripMap';
import { generatePlan } from './tripPlan';

const [WIDTH, HEIGHT] = [334, 236];

test('every stop of a trip has a marker, and no marker covers another', () => {
  for (const start of PLANNER_CITIES) {
    const wish = { start, hours: 24, interest: 'all', transport: 'car', budget: 200, people: 2 } as const;
    const days = generatePlan(wish, new Set()).days.map(({ stops }) => stops.map(({ site }) => site));
    const { markers } = createTripMapLayout(start, days, WIDTH, HEIGHT);

    const numbers = markers.flatMap(({ from, to }) =>
      Array.from({ length: to - from + 1 }, (_, i) => from + i),
    );
    expect(numbers).toEqual(days.flat().map((_, index) => index + 1));

    const covered = markers.filter(
      (mark, index) =>
        mark.x < MARKER_SIZE.width / 2 ||
        mark.x > WIDTH - MARKER_SIZE.width / 2 ||
        markers.slice(index + 1).some(
          // A slight overlap is allowed.
          ({ x, y }) =>
            Math.abs(x - mark.x) < MARKER_SIZE.width - 8 && Math.abs(y - mark.y) < MARKER_SIZE.height - 8,
        ),
    );
    expect([start.name, covered]).toEqual([start.name, []]);
  }
});
