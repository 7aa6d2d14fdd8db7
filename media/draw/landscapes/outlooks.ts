/*
 * Builds landscape pictures as strings of SVG markup on a canvas of about 1200 by 900. The scene
 * builders take a set of look options, fill in defaults and return a Scene, a function that turns
 * a view (hour, random source and subject) into markup. Inside a Scene the pieces are joined from
 * back to front, because SVG paints later elements over earlier ones, so the order of the
 * additions is the depth of the picture. The pieces draw numbers from the one random function of
 * the view, so adding, removing or moving a call changes what later pieces receive. Wrappers run a
 * finished Scene and then add an opening or weather on top, or scale it so that a chosen point
 * lands at (600, 450).
 */
import {
  arch,
  around,
  at,
  between,
  circle,
  clipped,
  fill,
  gouge,
  gougeTo,
  lerp,
  line,
  mix,
  n,
  polygon,
  rect,
  scattered,
  times,
  type Point,
  type Random,
} from '../kit';
import { cream, ink, lit, wood, woodCut } from '../motifs/colours';
import type { Placed } from '../motifs/figure';
import { fir, sea } from '../motifs/nature';
import { tree } from '../motifs/plants';
import { cliff, stones } from '../motifs/rocks';
import type { Hour } from './hours';
import { distance, foreground, heavens, woods, type Distance, type Front } from './layers';
import { masonry } from './walls';
import { height, stand, standing, traveller, width, type Scene } from './view';

/** A cloud with a flat foot. */
function drawCloud(x: number, y: number, w: number, hour: Hour, random: Random): string {
  // The proportions follow from the width: a cloud 200 wide gets h = 48, and its highest control
  // point lies 1.5 * 48 = 72 above the foot.
  const h = w * 0.24;
  // The outline starts and ends on y, and the closing Z runs straight between those two points.
  // That is what gives the flat foot; the curves in between only rise above it.
  const shape = `M${n(x - w / 2)} ${n(y)}Q${n(x - w * 0.52)} ${n(y - h * 0.7)} ${n(x - w * 0.28)} ${n(y - h * 0.66)}Q${n(x - w * 0.2)} ${n(y - h * 1.5)} ${n(x + w * 0.04)} ${n(y - h * 1.16)}Q${n(x + w * 0.26)} ${n(y - h * 1.36)} ${n(x + w * 0.3)} ${n(y - h * 0.64)}Q${n(x + w * 0.54)} ${n(y - h * 0.6)} ${n(x + w / 2)} ${n(y)}Z`;
  // By day the last sky colour moves 40% towards near-white. Under a moon the amount is 0, so the
  // cloud keeps the tone of the sky.
  const light = mix(hour.sky.at(-1)!, '#FFFDF4', hour.moon ? 0 : 0.4);
  // The second fill strews strokes in another sky colour over the lower half of the cloud, and the
  // clip keeps them inside the outline. Their number grows with the width, about 17 for a cloud
  // 200 wide. The sky needs at least three colours here, because index 2 is read without a check.
  return (
    fill(shape, hour.moon ? mix(hour.sky[2]!, light, 0.2) : light) +
    clipped(
      shape,
      fill(
        scattered(
          Math.round(w / 12),
          [x - w / 2, y - h * 0.5, x + w * 0.4, y],
          [-0.05, 0.05],
          [w * 0.08, w * 0.26],
          4,
          random,
        ),
        hour.sky[1]!,
      ),
    )
  );
}

/**
 * Everything is optional; the defaults sit in the parameter list of low, so an empty call gives a
 * complete scene.
 */
export interface LowLook {
  /** The height of the horizon. At 740 nearly the whole picture is sky. */
  horizon?: number;
  /**
   * The value 'none' leaves the distant layer out altogether.
   */
  behind?: Distance;
  /**
   * The middle of the subject. It also decides which side the traveller takes, with 600 as the
   * dividing line.
   */
  x?: number;
  /**
   * Scales the room offered to the subject, which is 860 by 640 at size 1.
   */
  size?: number;
  /**
   * The number of clouds. Each further one sits about 120 lower, so a high count brings them down
   * towards the horizon.
   */
  clouds?: number;
  /** How high the subject is above the ground, for birds, bells and things on a roof. */
  lift?: number;
  front?: Front;
  /**
   * Entries are part, x, y and scale; y falls back to 830 and scale to 1. They are painted over
   * the subject.
   */
  near?: readonly Placed[];
  /**
   * Replaces the computed place and scale of the traveller completely, including the special case
   * for small subjects.
   */
  walker?: readonly [x: number, y: number, scale: number];
  /**
   * When it is missing the key is left out of the options for the sky, and water takes the x of
   * the subject in its place.
   */
  sun?: Point;
  beams?: boolean;
  /**
   * With 'water' a sea is drawn in place of the ground shape and its strokes.
   */
  ground?: 'grass' | 'sand' | 'stone' | 'snow' | 'water' | 'wheat';
}

/** A view from below, where the subject rises into the sky. */
export const low =
  ({
    horizon = 770,
    behind = 'hills',
    x = 700,
    size = 1,
    clouds = 3,
    lift = 0,
    front = 'grass',
    near = [],
    walker,
    sun,
    beams = false,
    ground = 'grass',
  }: LowLook = {}): Scene =>
  (view) => {
    const { hour, random, subject } = view;
    // The traveller goes to the side away from the subject. An x of exactly 600 counts as left, so
    // the figure then stands at 960.
    const away = x > 600 ? 260 : 960;
    // A small subject gets a large traveller close to the viewer: x becomes 170 or 1050, and y =
    // 1010 lies below the lower edge of the picture. Otherwise the figure is 1.5 in scale at y =
    // 846.
    const [wx, wy, ws] =
      walker ?? (subject.small ? [away - (x > 600 ? 90 : -90), 1010, 4.6] : [away, 846, 1.5]);
    // The distant layer is drawn for a horizon at 600 and then moved as a whole. At horizon 770
    // the shift is 170 and the move 194, which puts its base 24 below the horizon, where the
    // ground painted next hides it.
    const shift = horizon - 600;
    // The whole table is worked out and one entry is picked, so a new kind of ground needs an
    // entry here as well as in LowLook.
    const soil = {
      grass: hour.ground[0],
      sand: mix('#E6CB92', hour.path[0], 0.4),
      stone: mix('#A89A86', hour.near.shade, 0.3),
      snow: hour.snow,
      water: hour.water.water,
      wheat: mix('#C2903A', hour.near.shade, 0.14),
    }[ground];
    // The step of 467 with the remainder by 1100 spreads the clouds sideways: the first starts
    // between 40 and 240, the second between 507 and 707, and the third from 974 on, or back at
    // the left edge once the sum passes 1100. The subject stands 40 below the horizon less its
    // lift. Near things, the foreground and the traveller follow, so they can overlap it.
    return (
      heavens(hour, random, { reach: horizon - 190, beams, ...(sun && { sun }) }) +
      times(clouds, (i) =>
        drawCloud(
          ((i * 467 + random() * 200) % 1100) + 40,
          130 + i * 120 + random() * 60,
          between(random, 200, 400),
          hour,
          random,
        ),
      ).join('') +
      (behind === 'none' ? '' : at(0, shift + 24, 1, distance(behind, hour, random, 600))) +
      (ground === 'water'
        ? sea(width, horizon, height, hour.water, random, sun?.[0] ?? x)
        : fill(`M-10 ${horizon + 6}Q300 ${horizon - 16} 620 ${horizon}T1210 ${horizon - 4}V910H-10Z`, soil) +
          fill(
            scattered(
              90,
              [0, horizon + 10, width, 900],
              ground === 'grass' ? [-1, -0.3] : [-0.1, 0.1],
              [16, 50],
              2.6,
              random,
            ),
            ground === 'snow' ? mix(hour.snow, hour.near.shade, 0.2) : mix(soil, hour.near.shade, 0.3),
          )) +
      stand(view, subject, { x, y: horizon + 40 - lift, room: [860 * size, 640 * size] }) +
      near.map(([part, px, py = 830, s = 1]: Placed) => standing(hour, random, part, px, py, s)).join('') +
      foreground(front, hour, random) +
      traveller(wx, wy, ws, hour)
    );
  };

/**
 * Options for valley, which supplies the defaults. The subject stands on the valley floor, while
 * the traveller is on the ledge in front.
 */
export interface ValleyLook {
  x?: number;
  /** How far down the subject stands, from 420 to 660. */
  y?: number;
  /**
   * Scales the room for the subject, 330 by 260 at size 1, and also the width of the strip kept
   * free of trees around it.
   */
  size?: number;
  /**
   * Has no effect when fields is 'sea'.
   */
  river?: boolean;
  /**
   * Picks the three soil colours and the kind of growth: leafy trees on meadows and crops, firs in
   * forest and snow, nothing on the sea.
   */
  fields?: 'meadows' | 'crops' | 'forest' | 'snow' | 'sea';
  behind?: Distance;
  /**
   * As in LowLook, but y falls back to 800. The ledge is painted after these, so it covers
   * whatever reaches into its corner.
   */
  near?: readonly Placed[];
  /**
   * The side of the ledge, and with it of the traveller and the grass strokes.
   */
  side?: 'left' | 'right';
  /**
   * A key into the table of stone colours.
   */
  ledge?: keyof typeof stones;
}

/** A view from a ledge down into a valley. */
export const valley =
  ({
    x = 620,
    y = 560,
    size = 1,
    river = true,
    fields = 'meadows',
    behind = 'ridge',
    near = [],
    side = 'left',
    ledge = 'grey',
  }: ValleyLook = {}): Scene =>
  (view) => {
    const { hour, random, subject } = view;
    // The y of the far edge of the valley floor. The projection, the base fill, the sea and the
    // distant layer are measured from it.
    const top = 330;
    // Three shades for a kind of field, in the same order as the three strings in patches. The
    // first is also the base colour under the whole floor.
    const soils = {
      meadows: [
        hour.ground[0],
        mix(hour.ground[0], hour.ground[1], 0.4),
        mix(hour.ground[0], hour.ground[2], 0.4),
      ],
      crops: [
        mix('#D3A850', hour.ground[0], 0.3),
        mix('#8FA650', hour.ground[0], 0.4),
        mix('#A87A4A', hour.ground[0], 0.3),
      ],
      forest: [
        hour.forest[0],
        mix(hour.forest[0], hour.near.shade, 0.4),
        mix(hour.forest[0], hour.forest[1], 0.3),
      ],
      snow: [hour.snow, mix(hour.snow, hour.near.shade, 0.14), mix(hour.snow, hour.near.shade, 0.24)],
      sea: [hour.water.water, hour.water.water, hour.water.water],
    }[fields] as [string, string, string];
    // Maps a place on the flat floor to the picture. k runs from 0 at the far edge to 1 nearest
    // the viewer; x is drawn towards the middle line at 600 and y grows with the square of k. For
    // px = 900, k = 0 gives (720, 330) and k = 1 gives (1080, 990), which is already below the
    // picture.
    const project = (px: number, k: number): Point => [
      600 + (px - 600) * (0.4 + k * 1.2),
      top + k * k * 600 + k * 60,
    ];
    // One long path for each soil shade, so the whole patchwork needs three fills instead of one
    // per field.
    const patches = ['', '', ''];
    let lines = '';
    // The rows are equal steps in k, yet the projection makes them grow: the farthest is about 21
    // high and the nearest about 168.
    const rows = 7;
    for (let i = 0; i < rows; i++) {
      const [k0, k1] = [i / rows, (i + 1) / rows];
      for (let px = -600; px < 1800;) {
        // The width also moves the loop forward. It has to stay above zero, or the row would never
        // reach its end at 1800.
        const w = between(random, 190, 420);
        // Slides the near edge of a field sideways, so the borders slant. Neighbours get their own
        // lean, and where a gap opens between them the base soil shows through.
        const lean = around(random, 60);
        // The order is far left, far right, near right, near left, and the furrows below depend on
        // it. The extra 0.01 lets a row reach slightly under the next one, so no seam shows
        // between them.
        const corners = [
          project(px, k0),
          project(px + w, k0),
          project(px + w + lean, k1 + 0.01),
          project(px + lean, k1 + 0.01),
        ];
        // Gives 0, 1 or 2, the index of the shade.
        const pick = Math.floor(random() * 3);
        patches[pick] += polygon(corners);
        if (fields === 'crops')
          for (let j = 1; j < 6; j++) {
            // Runs over 1/6 to 5/6, which leaves the two borders of the field without a furrow.
            const t = j / 6;
            // Joins the same fraction of the far and the near edge, so the furrows follow the
            // slant and the perspective of their field. They thicken from 1.2 in the farthest row
            // to about 3.3 in the nearest.
            lines += gougeTo(
              [lerp(corners[0]![0], corners[1]![0], t), corners[0]![1]],
              [lerp(corners[3]![0], corners[2]![0], t), corners[3]![1]],
              1.2 + k0 * 2.4,
            );
          }
        px += w;
      }
    }
    // Fifteen points down the middle of the river, from far to near. The x of the subject shifts
    // the phase of the sine, so the bends change with its place.
    const stream: Point[] = times(15, (i) => {
      const k = i / 14;
      // The swing grows from 132 to 297 floor units on the way to the viewer. The last point has k
      // = 0.96 and a y of about 941, so the river runs off the lower edge.
      return project(700 + Math.sin(k * 7 + x / 200) * 330 * (0.4 + k * 0.5), k * 0.96);
    });
    // Goes down the left bank and back up the right one. Without the reverse the outline would
    // cross itself. Half the width is 4 at the far end and 4 + 14 * 3.6 = 54.4 at the near one.
    const water = polygon([
      ...stream.map(([px, py], i): Point => [px - 4 - i * 3.6, py]),
      ...stream.map(([px, py], i): Point => [px + 4 + i * 3.6, py]).reverse(),
    ]);
    // Trees that would crowd the subject are dropped: one goes if it is within 170 * size across
    // and 70 up or down. The rest are sorted by y so that nearer trees cover farther ones. This
    // runs before the sky is drawn, so it takes its random numbers first.
    const copses =
      fields === 'sea'
        ? ''
        : times(fields === 'forest' ? 150 : 60, () => {
            // Stays below 0.8, which keeps trees off the nearest ground. The power of 0.8 moves
            // values up a little, towards the viewer.
            const k = random() ** 0.8 * 0.8;
            const [px, py] = project(between(random, -100, 1300), k);
            // The last value is the size, from 16 at the far edge to nearly 64 at k = 0.8. A leafy
            // tree uses it as a scale out of 100, a fir as a height times 1.3.
            return [px, py, 16 + k * 60] as const;
          })
            .filter(([px, py]) => Math.abs(px - x) > 170 * size || Math.abs(py - y) > 70)
            .sort((a, b) => a[1] - b[1])
            .map(([px, py, h]) =>
              fields === 'crops' || fields === 'meadows'
                ? at(
                    px,
                    py,
                    h / 100,
                    tree({ leaf: hour.forest[0], cut: hour.forest[1], height: 90, width: 80 }).draw(random),
                  )
                : at(px, py, 1, fir(h * 1.3, hour.forest[0], hour.forest[1], random)),
            )
            .join('');
    // Moves the rock colours a fifth of the way to the shade of the near ground, so the ledge
    // suits the hour.
    const tone = (colour: string) => mix(colour, hour.near.shade, 0.2);
    const { rock, dark, light } = stones[ledge];
    // Mirrors around x = 600 for a ledge on the right: 210 becomes 990.
    const flip = (px: number) => (side === 'left' ? px : 1200 - px);
    // The outline is given for the left side and mirrored point by point. Its outer points lie
    // beyond the picture, so only the broken upper edge is seen.
    const rim: Point[] = [
      [-20, 640],
      [70, 652],
      [150, 700],
      [270, 716],
      [350, 780],
      [470, 800],
      [560, 910],
      [-20, 910],
    ].map(([px, py]) => [flip(px!), py!]);
    // The ledge comes after the subject and the near things because it is closest to the viewer.
    // At x = 210 its edge is at about y = 708, so the traveller at 730 stands just inside the
    // rock. If the points of the rim change, that figure has to move too. The last strokes point
    // upwards, as -1.57 is a quarter turn against the downward y axis.
    return (
      heavens(hour, random, { reach: 230 }) +
      distance(behind, hour, random, top + 10) +
      (fields === 'sea'
        ? sea(width, top + 30, height, hour.water, random, 845)
        : fill(rect(-10, top, 1220, 600), soils[0]) +
          patches.map((d, i) => fill(d, soils[i]!)).join('') +
          fill(lines, mix(soils[1], hour.near.shade, 0.3)) +
          fill(
            scattered(70, [0, top + 80, width, 860], [-0.1, 0.1], [20, 70], 2.6, random),
            hour.ground[1],
          )) +
      (river && fields !== 'sea'
        ? fill(water, hour.water.water) +
          clipped(
            water,
            fill(scattered(80, [200, top, 1100, 900], [0.3, 1.2], [16, 50], 3, random), hour.water.light),
          )
        : '') +
      copses +
      stand(view, subject, { x, y, room: [330 * size, 260 * size] }) +
      near.map(([part, px, py = 800, s = 1]: Placed) => standing(hour, random, part, px, py, s)).join('') +
      cliff(rim, { rock: tone(rock), dark: tone(dark), light: tone(light) }, random) +
      traveller(flip(210), 730, 2.5, hour) +
      fill(
        times(30, () =>
          gouge(
            flip(random() * 420),
            790 + random() * 110,
            -1.57 + around(random, 0.8),
            40 + random() * 30,
            3.4,
          ),
        ).join(''),
        hour.front[0],
      )
    );
  };

/**
 * Options for forest, which holds the defaults.
 */
export interface ForestLook {
  /**
   * Also sets where trunks are left out, where the path begins and which side the thick front
   * trunk takes.
   */
  x?: number;
  size?: number;
  /**
   * Chooses the three colours, and for birch another pattern of marks.
   */
  bark?: 'beech' | 'pine' | 'oak' | 'birch';
  /**
   * Raises the subject above its usual foot at 740.
   */
  lift?: number;
  /**
   * Ignored when the floor is water.
   */
  path?: boolean;
  /**
   * A base number, not the total. The far row starts from twice as many and the middle row from
   * two more, so 9 gives 18 and 11 before the gap around the subject is cleared; two front trunks
   * are added to that.
   */
  trunks?: number;
  near?: readonly Placed[];
  floor?: 'leaves' | 'water' | 'snow';
}

/**
 * The order is plain, dark, light, and forest unpacks the entries by position.
 */
const barkColours = {
  beech: ['#9A948A', '#5F5A58', '#C9C3B4'],
  pine: ['#9A5F42', '#5E3628', '#CF9068'],
  oak: ['#6E5240', '#3F2E28', '#A58264'],
  birch: ['#E6DFCB', '#8C857A', '#FBF7E8'],
} as const;

/** A wood with the subject between the trunks. */
export const forest =
  ({
    x = 640,
    size = 1,
    bark = 'beech',
    lift = 0,
    path = true,
    trunks = 9,
    near = [],
    floor = 'leaves',
  }: ForestLook = {}): Scene =>
  (view) => {
    const { hour, random, subject } = view;
    const [plain, dark, light] = barkColours[bark];
    // The last sky colour serves as the haze that fills the wood and that distant trunks fade
    // into.
    const air = hour.sky.at(-1)!;
    // Draws one trunk from above the picture down to foot. far is the share of haze mixed in, 0
    // for the closest trunks. The sides meet the flare of the roots at foot - 80, so foot has to
    // lie well below the bend at y = 400.
    const trunk = (px: number, w: number, foot: number, far: number) => {
      const lean = around(random, 40);
      // The top is moved by the full lean and the bend at 400 by 0.4 of it, which makes the trunk
      // curve. For w = 100 it is 80 wide at the top and 170 at the foot.
      const body = `M${n(px - w * 0.8)} ${foot}Q${n(px - w * 0.5)} ${foot - 80} ${n(px - w * 0.46 + lean * 0.4)} 400L${n(px - w * 0.4 + lean)} -20H${n(px + w * 0.4 + lean)}L${n(px + w * 0.46 + lean * 0.4)} 400Q${n(px + w * 0.5)} ${foot - 80} ${n(px + w * 0.9)} ${foot}Z`;
      const tone = (colour: string) => mix(lit(colour, hour.light), mix(air, hour.forest[0], 0.4), far);
      // The dark strip on the right is a plain rectangle that the clip trims to the trunk. Birch
      // gets ten nearly level dark marks; the others get nearly upright light grooves, one for
      // about every 5 of width.
      return (
        fill(body, tone(plain)) +
        clipped(
          body,
          fill(rect(px + w * 0.1 + lean * 0.4, -20, w, foot + 20), tone(dark)) +
            fill(
              bark === 'birch'
                ? scattered(
                    10,
                    [px - w * 0.6, 0, px + w * 0.2, foot],
                    [-0.1, 0.1],
                    [w * 0.3, w * 0.7],
                    5,
                    random,
                  )
                : scattered(
                    Math.round(w / 5),
                    [px - w * 0.4, 0, px + w * 0.1, foot - 60],
                    [1.5, 1.64],
                    [40, 130],
                    3,
                    random,
                  ),
              bark === 'birch' ? tone(dark) : tone(light),
            ),
        )
      );
    };
    // Gives every trunk its own slot of 1200 / count and shifts it at random, so the row is uneven
    // without bunching up. Trunks within gap of the subject are then removed. A removed trunk
    // takes no further random numbers, so moving the subject also changes what is drawn later.
    const row = (count: number, w: number, foot: number, far: number, gap: number) =>
      times(count, (i) => (i + 0.5) * (1200 / count) + around(random, 700 / count))
        .filter((px) => Math.abs(px - x) > gap)
        .map((px) => trunk(px, w * between(random, 0.7, 1.3), foot + around(random, 20), far))
        .join('');
    const ground = {
      snow: hour.snow,
      water: hour.water.water,
      leaves: mix(hour.ground[0], hour.forest[0], 0.3),
    }[floor];
    // Depth comes from the haze, which falls from 0.62 in the far row to 0.34 in the middle one
    // and almost nothing in front. The two front trunks are painted after the subject and stand
    // near the sides, the thicker one opposite it. The path widens from 56 at its start to 350 at
    // the lower edge.
    return (
      fill(rect(-10, -10, 1220, 920), air) +
      fill(
        scattered(70, [0, 0, 1200, 600], [1.4, 1.7], [60, 200], 6, random),
        mix(air, hour.forest[1], 0.4),
      ) +
      row(trunks * 2, 22, 610, 0.62, 60) +
      fill('M-10 600Q300 580 640 596T1210 590V910H-10Z', mix(ground, air, 0.3)) +
      row(trunks + 2, 42, 650, 0.34, 130 * size) +
      (floor === 'water'
        ? sea(width, 640, height, hour.water, random, x)
        : fill('M-10 650Q300 624 640 644T1210 636V910H-10Z', ground) +
          fill(
            scattered(150, [0, 660, 1200, 900], [-0.5, 0.5], [12, 34], 4, random),
            floor === 'snow' ? mix(hour.snow, hour.near.shade, 0.2) : hour.forest[1],
          )) +
      (path && floor !== 'water'
        ? fill(
            `M${x - 26} 648H${x + 30}Q${x + 80} 740 ${x + 20} 910H${x - 330}Q${x - 110} 760 ${x - 26} 648Z`,
            hour.path[0],
          )
        : '') +
      stand(view, subject, { x, y: 740 - lift, room: [520 * size, 430 * size] }) +
      near.map(([part, px, py = 800, s = 1]: Placed) => standing(hour, random, part, px, py, s)).join('') +
      trunk(x > 600 ? 130 : 1080, 118, 930, 0) +
      trunk(x > 600 ? 1150 : 40, 84, 930, 0.08) +
      fill(
        scattered(80, [-40, -20, 1200, 130], [-0.4, 0.9], [40, 80], 13, random),
        mix(hour.forest[0], hour.front[0], 0.4),
      ) +
      fill(scattered(46, [-40, -10, 1200, 130], [-0.4, 0.9], [24, 50], 5, random), hour.forest[1]) +
      (subject.small
        ? traveller(x > 600 ? 300 : 900, 1010, 4.4, hour)
        : traveller(x > 600 ? 330 : 880, 868, 2, hour))
    );
  };

/** Steps between two walls that lead up to the subject. */
export const stairway =
  ({
    wall = 'stone',
    x = 600,
    size = 1,
    behind = 'hills',
    near = [],
  }: {
    /**
     * Passed straight to masonry as the kind of wall.
     */
    wall?: 'stone' | 'brick' | 'lime' | 'rock';
    x?: number;
    /**
     * Scales the room for the subject, 330 by 440 at size 1. The walls leave 300 free at the head
     * of the stairs and are painted later, so they cover what spreads wider.
     */
    size?: number;
    behind?: Distance;
    near?: readonly Placed[];
  } = {}): Scene =>
  (view) => {
    const { hour, random, subject } = view;
    const steps = 11;
    // t is 0 at the foot of the stairs and 1 at the head, so y runs from 900 up to 560. The power
    // of 0.8 makes the steps flatter towards the top.
    const up = (t: number) => [lerp(150, 420, t), lerp(900, 560, t ** 0.8)] as const;
    const stone = mix('#C4B08C', hour.path[0], 0.3);
    // Builds one wall, with dir -1 for the left and 1 for the right. Its inner edge is 150 from
    // the middle at the top and 430 at the bottom, the same as the half widths of the steps;
    // change one and the other has to follow.
    const side = (dir: 1 | -1) => {
      const shape = polygon([
        [x + dir * 150, 560],
        [x + dir * 150, 380],
        [x + dir * 760, 40],
        [x + dir * 760, 910],
        [x + dir * 430, 910],
      ]);
      // The masonry fills a plain box and is clipped to the slanting shape. A dark veil of 0.32 on
      // the right and a pale one of 0.06 on the left make the light seem to fall from one side.
      // The last polygon is the coping along the sloping top.
      return (
        clipped(
          shape,
          lit(
            masonry(wall, random, [x + (dir < 0 ? -760 : 140), 30, x + (dir < 0 ? -140 : 760), 910]),
            hour.light,
          ),
        ) +
        fill(shape, dir > 0 ? '#2B1F3A' : cream, `opacity="${dir > 0 ? 0.32 : 0.06}"`) +
        fill(
          polygon([
            [x + dir * 146, 366],
            [x + dir * 146, 392],
            [x + dir * 764, 56],
            [x + dir * 764, 10],
          ]),
          mix(stone, cream, 0.4),
        )
      );
    };
    return (
      heavens(hour, random, { reach: 360 }) +
      distance(behind, hour, random, 560) +
      woods('leaves', hour, random, 590, 50) +
      stand(view, subject, { x, y: 566, room: [330 * size, 440 * size] }) +
      side(-1) +
      side(1) +
      times(steps, (i) => {
        // Starts at 1 for the highest step and goes down, so nearer steps are painted over farther
        // ones. The first step is about 25 high and the last about 50.
        const t = 1 - i / steps;
        const t1 = 1 - (i + 1) / steps;
        const [, y0] = up(t);
        const [, y1] = up(t1);
        const half = lerp(430, 150, t ** 0.9);
        // The maximum keeps a rounding error from making the base negative, since a negative
        // number raised to a fraction is NaN and would spoil the path.
        const wide = lerp(430, 150, Math.max(0, t1) ** 0.9);
        // The tread takes 55% of the height. The riser below it reaches slightly past the next
        // step, which is painted afterwards and covers the excess, so no gap appears.
        return (
          fill(
            polygon([
              [x - half, y0],
              [x + half, y0],
              [x + wide, lerp(y0, y1, 0.55)],
              [x - wide, lerp(y0, y1, 0.55)],
            ]),
            mix(stone, cream, 0.3),
          ) +
          fill(
            rect(x - wide, lerp(y0, y1, 0.55), 2 * wide, (y1 - y0) * 0.5 + 2),
            mix(stone, hour.near.shade, 0.4),
          ) +
          fill(
            times(4, () => gouge(x - wide + random() * wide * 1.6, lerp(y0, y1, 0.3), 0, 50, 2.6)).join(''),
            stone,
          )
        );
      }).join('') +
      near.map(([part, px, py = 800, s = 1]: Placed) => standing(hour, random, part, px, py, s)).join('') +
      traveller(x - 70, 742, 2, hour)
    );
  };

/** The bottom of the sea, with the traveller as a diver. */
export const seabed =
  ({ x = 680, size = 1, near = [] }: { x?: number; size?: number; near?: readonly Placed[] } = {}): Scene =>
  (view) => {
    const { random, subject } = view;
    const blues = ['#8FC7BC', '#5CA3A4', '#367F8A', '#235C70', '#1A4358'];
    // A copy, so the hour of the view is left as it was. The subject and the near things get this
    // greenish light and so match the water.
    const hour: Hour = { ...view.hour, light: '#BFE0DC' };
    // Drawn around its own middle with the nose at -44 and the tail at 52, so it faces left.
    const fish = (px: number, py: number, s: number, colour: string) =>
      at(
        px,
        py,
        s,
        fill('M-44 0Q-10 -26 30 -2L52 -18V20L30 4Q-10 26 -44 0Z', colour) + fill(rect(-28, -6, 5, 5), ink),
      );
    // Each colour fills everything from its own depth downwards, so the order from light to dark
    // matters. From the second on, strokes of the same colour stray across the upper edge and
    // break the straight line. The diver is drawn by hand in place of the usual traveller; for a
    // subject at 600 or less the negative x scale turns him round, so he faces the subject from
    // either side.
    return (
      blues
        .map(
          (colour, i) =>
            fill(rect(-10, i * 150 - 10, 1220, 930), colour) +
            (i
              ? fill(
                  scattered(
                    46,
                    [-100, i * 150 - 40, 1150, i * 150 + 26],
                    [-0.05, 0.05],
                    [60, 190],
                    5,
                    random,
                  ),
                  colour,
                )
              : ''),
        )
        .join('') +
      fill(
        times(9, (i) =>
          polygon([
            [x - 330 + i * 70, -10],
            [x - 300 + i * 70, -10],
            [x - 560 + i * 130, 800],
            [x - 640 + i * 130, 800],
          ]),
        ).join(''),
        '#E8F6EE',
        'opacity=".13"',
      ) +
      fill('M-10 730Q200 690 520 726T1210 700V910H-10Z', '#8FA68E') +
      fill(scattered(100, [0, 740, 1200, 900], [-0.16, 0.16], [30, 90], 3.4, random), '#C4CDA8') +
      stand({ ...view, hour }, subject, { x, y: 800, room: [560 * size, 460 * size] }) +
      near.map(([part, px, py = 800, s = 1]: Placed) => standing(hour, random, part, px, py, s)).join('') +
      times(11, (i) => {
        // Six strands stand between 20 and 200 and five between 1010 and 1186, which leaves the
        // middle open. Their tips take turns at 640, 680 and 720.
        const px = i < 6 ? 20 + i * 36 : 1010 + (i - 6) * 44;
        return line(
          `M${px} 910Q${px + 40} 820 ${px} 760T${px + 10} ${640 + (i % 3) * 40}`,
          i % 2 ? '#2F5A44' : '#4F7F56',
          13,
        );
      }).join('') +
      [0, 1, 2, 3, 4]
        .map((i) =>
          fish(
            x + (i % 2 ? 330 : -330) + i * 26,
            330 + i * 56,
            0.7 + (i % 3) * 0.2,
            i % 2 ? '#E3B45A' : '#F1DDAE',
          ),
        )
        .join('') +
      at(
        x > 600 ? 260 : 940,
        330,
        [x > 600 ? 2.4 : -2.4, 2.4],
        fill('M-70 16L-30 4L-26 14L-66 30Z', '#2B1F22') +
          fill('M-34 -2Q0 -16 40 -8L42 10Q0 18 -34 16Z', '#2B1F22') +
          fill('M-14 -26H26Q32 -16 28 -8L-12 -6Z', '#C43A26') +
          circle(54, -6, 12, '#D9A070') +
          fill('M46 -12H68V-2H48Z', '#F4E3B4') +
          fill('M30 6L66 24L62 30L24 14Z', '#2B1F22') +
          [0, 1, 2].map((i) => circle(70 + i * 5, -30 - i * 16, 4 + i, '#E8F6EE')).join(''),
      )
    );
  };

/** A wall or house front, with cobbles below and the shadow of the eaves above. */
export const houseFrontScene =
  ({
    wall = 'lime',
    x = 600,
    size = 1,
    near = [],
    eaves = true,
    base = true,
    visitor = x > 600 ? 250 : 950,
  }: {
    wall?: 'stone' | 'brick' | 'lime' | 'rock';
    x?: number;
    size?: number;
    near?: readonly Placed[];
    eaves?: boolean;
    /**
     * Adds a stone base from 610 down, but only on a 'lime' wall.
     */
    base?: boolean;
    /**
     * The x of the traveller. Its default is worked out from x, so x has to be unpacked before it
     * in the parameter list.
     */
    visitor?: number;
  } = {}): Scene =>
  (view) => {
    const { hour, random, subject } = view;
    // The eaves go straight onto the wall, before the subject, so their shadow does not darken it.
    // lit is used here both on finished masonry markup and on single colours.
    return (
      lit(masonry(wall, random, [0, 0, 1200, 770]), hour.light) +
      (base && wall === 'lime' ? lit(masonry('stone', random, [0, 610, 1200, 770]), hour.light) : '') +
      (eaves
        ? fill('M-10 -10H1210V120L-10 190Z', '#2B1F3A', 'opacity=".38"') +
          fill(rect(-10, -10, 1220, 44), lit('#A8432C', hour.light)) +
          fill(times(21, (i) => arch(i * 60, 64, 54, 60)).join(''), lit('#C9603C', hour.light)) +
          fill(times(21, (i) => rect(i * 60 - 9, 60, 18, 46)).join(''), lit(wood, hour.light))
        : '') +
      fill(rect(-10, 760, 1220, 150), mix('#8C7A66', hour.near.shade, 0.3)) +
      fill(
        times(60, (i) => {
          // Four rows of fifteen cobbles. From row to row they get 16 wider, start 60 further left
          // and lie 30 lower: the first row has stones 70 wide from x = -40, the last stones 118
          // wide from x = -220. That gives the ground its depth.
          const row = Math.floor(i / 15);
          const w = 70 + row * 16;
          const px = (i % 15) * (w + 10) - 40 - row * 60;
          return `M${px} ${786 + row * 30}q${w / 2} -${15 + row * 3} ${w} 0q-${w / 2} ${15 + row * 3} -${w} 0Z`;
        }).join(''),
        mix('#C4B094', hour.path[0], 0.4),
      ) +
      stand(view, subject, { x, y: 776, room: [760 * size, 640 * size] }) +
      near.map(([part, px, py = 830, s = 1]: Placed) => standing(hour, random, part, px, py, s)).join('') +
      traveller(visitor, 880, 3, hour)
    );
  };

/**
 * The switch in drawOpening has no default, so a new name here also needs its own case there.
 */
export type Opening = 'arch' | 'window' | 'trees' | 'cave' | 'door' | 'vine' | 'columns' | 'tent';

/** Draws the dark edge of an opening. */
function drawOpening(kind: Opening, hour: Hour, random: Random, x: number): string {
  // The edge takes its colours from the hour, so it stays in key with the scene behind it. cut is
  // the lighter tone for marks on the dark shape.
  const dark = mix(hour.front[0], '#1C1518', 0.5);
  const cut = mix(dark, hour.path[0], 0.34);
  // Cuts a hole out of a sheet larger than the picture. The even-odd rule leaves the inner shape
  // empty whichever way round it is drawn. hole has to be path data and not a finished element.
  const frameAround = (hole: string, colour = dark) =>
    `<path d="M-20 -20H1220V920H-20Z${hole}" fill="${colour}" fill-rule="evenodd"/>`;
  switch (kind) {
    case 'arch': {
      // A half circle of radius 390 on two upright sides. With x = 600 the gate is open from 210
      // to 990.
      const hole = `M${x - 390} 910V400A390 390 0 0 1 ${x + 390} 400V910Z`;
      const archStones = times(15, (i) => {
        // The middle angle of a stone, from pi to two pi, which is the upper half because y points
        // down. A stone has a share of about 0.209 but covers only 0.188, and the rest is the
        // joint.
        const a = Math.PI + ((i + 0.5) / 15) * Math.PI;
        const p = (r: number, da: number): Point => [x + Math.cos(a + da) * r, 400 + Math.sin(a + da) * r];
        return polygon([p(396, -0.094), p(480, -0.094), p(480, 0.094), p(396, 0.094)]);
      }).join('');
      // Even numbers go to the right and odd ones to the left, five blocks a side. They are 88
      // high at steps of 98, which leaves joints of 10.
      return (
        frameAround(hole) +
        fill(archStones, cut) +
        fill(
          times(10, (i) => rect(i % 2 ? x - 482 : x + 400, 420 + Math.floor(i / 2) * 98, 82, 88)).join(''),
          cut,
        )
      );
    }
    case 'window':
      return (
        frameAround(rect(x - 400, 90, 800, 610), mix('#5A3628', dark, 0.3)) +
        fill(rect(x - 430, 62, 860, 16) + rect(x - 400, 220, 800, 14) + rect(x - 8, 90, 16, 130), wood) +
        fill(
          polygon([
            [x - 400, 90],
            [x - 300, 120],
            [x - 300, 690],
            [x - 400, 700],
          ]) +
            polygon([
              [x + 400, 90],
              [x + 300, 120],
              [x + 300, 690],
              [x + 400, 700],
            ]),
          woodCut,
          'opacity=".9"',
        ) +
        fill(rect(x - 470, 700, 940, 40), woodCut) +
        times(5, (i) => {
          // Five pots, 170 apart. The twelve leaves fan out from an angle of -0.4 to about -2.7,
          // from upper right to upper left. The flower colour depends on the pot, so a pot has one
          // colour throughout.
          const px = x - 340 + i * 170;
          return (
            fill(`M${px - 44} 706L${px - 34} 770H${px + 34}L${px + 44} 706Z`, '#B9603C') +
            fill(
              times(12, (j) => gouge(px, 706, -0.4 - j * 0.21, 60 + random() * 34, 13)).join(''),
              '#4F6B3C',
            ) +
            times(5, () =>
              circle(px + around(random, 90), 640 + around(random, 50), 14, i % 2 ? '#D8607A' : '#C43A26'),
            ).join('')
          );
        }).join('')
      );
    case 'trees':
      // The branches and trunks have fixed places, so x does not move this frame.
      return (
        fill(
          'M-20 -20H150Q90 300 130 560Q150 760 210 910H-20Z M1220 -20H1090Q1130 300 1080 620Q1060 780 1000 910H1220Z',
          dark,
        ) +
        fill(
          'M110 130Q330 110 520 -20H440Q300 70 120 90ZM1100 190Q900 150 760 -20H830Q950 110 1110 140Z',
          dark,
        ) +
        fill(scattered(120, [60, -30, 1140, 120], [-0.5, 1.4], [40, 76], 15, random), dark) +
        fill(scattered(50, [60, -10, 1140, 120], [-0.5, 1.4], [24, 46], 5, random), hour.front[1]) +
        fill(
          scattered(24, [0, 40, 90, 880], [1.45, 1.65], [60, 130], 5, random) +
            scattered(24, [1110, 40, 1190, 880], [1.45, 1.65], [60, 130], 5, random),
          cut,
        )
      );
    case 'cave': {
      const hole = polygon(
        times(30, (i) => {
          // Thirty points around an oval that reaches higher above its middle than below it. The
          // two random factors are independent, which makes the edge ragged.
          const a = (i / 30) * 6.283;
          return [
            x + Math.cos(a) * 460 * between(random, 0.9, 1.08),
            470 + Math.sin(a) * (Math.sin(a) > 0 ? 330 : 390) * between(random, 0.9, 1.1),
          ];
        }),
      );
      return (
        frameAround(hole) +
        fill(
          times(110, () => {
            // These marks point outwards from the middle. They begin at 1.1 times a wider oval:
            // sideways that is 517, outside the widest possible hole at 460 * 1.08 = 497.
            const a = random() * 6.283;
            const r = between(random, 1.1, 1.6);
            return gouge(
              x + Math.cos(a) * 470 * r,
              470 + Math.sin(a) * 380 * r,
              a + around(random, 0.4),
              30 + random() * 60,
              5,
            );
          }).join(''),
          cut,
        )
      );
    }
    case 'door':
      // The hole is 500 wide and runs off the lower edge. The open leaf on the right grows taller
      // away from its hinge, as if it swung towards the viewer.
      return (
        frameAround(rect(x - 250, 60, 500, 850), mix('#3A2620', dark, 0.3)) +
        fill(rect(x - 290, 20, 580, 44) + rect(x - 290, 20, 40, 900) + rect(x + 250, 20, 40, 900), woodCut) +
        fill(
          polygon([
            [x + 250, 60],
            [x + 410, -10],
            [x + 410, 910],
            [x + 250, 910],
          ]),
          wood,
        ) +
        fill(times(4, (i) => gouge(x + 280 + i * 34, 60, 1.57, 800, 5)).join(''), woodCut) +
        circle(x + 284, 520, 15, '#C8A84E') +
        fill(times(9, (i) => gouge(i < 5 ? i * 60 : x + 440 + (i - 5) * 60, 60, 1.57, 760, 4)).join(''), cut)
      );
    case 'vine':
      return (
        fill(
          rect(-10, 40, 1220, 20) +
            rect(-10, 120, 1220, 14) +
            rect(70, 40, 34, 880) +
            rect(1090, 40, 34, 880),
          wood,
        ) +
        fill(times(12, (i) => rect(i * 106 + 20, -10, 12, 150)).join(''), woodCut) +
        times(46, (i) => {
          // The step of 83 wraps around at 1230, so the 46 leaves cover the whole width; the
          // sixteenth lands at 15 and begins a second pass between the first ones.
          const [px, py] = [(i * 83) % 1230, 20 + random() * 170];
          return fill(
            `M${n(px)} ${n(py - 30)}L${n(px + 34)} ${n(py - 12)}L${n(px + 22)} ${n(py + 24)}L${n(px)} ${n(py + 34)}L${n(px - 22)} ${n(py + 24)}L${n(px - 34)} ${n(py - 12)}Z`,
            i % 3 ? hour.forest[0] : mix(hour.forest[0], hour.forest[1], 0.6),
          );
        }).join('') +
        times(7, (i) => {
          // Ten grapes hang in rows of four, four and two. Each row moves half a grape to the
          // right, so the last two end up at -8.5 and 8.5, centred under the bunch.
          const [px, py] = [110 + i * 160 + around(random, 30), 200];
          return times(10, (j) =>
            circle(
              px + ((j % 4) - 1.5 + Math.floor(j / 4) * 0.5) * 17,
              py + Math.floor(j / 4) * 19,
              11,
              '#6C3A5E',
              `stroke="${ink}" stroke-width="2"`,
            ),
          ).join('');
        }).join('')
      );
    case 'columns':
      // A column less than or exactly 150 from x is left out so that it does not block the view.
      // With x = 600 all four stay, as the closest are 200 away.
      return (
        fill(rect(-10, -10, 1220, 110), dark) +
        fill(rect(-10, 84, 1220, 16), cut) +
        [60, 400, 800, 1140]
          .filter((px) => Math.abs(px - x) > 150)
          .map(
            (px) =>
              fill(rect(px - 50, 130, 100, 790), dark) +
              fill(
                rect(px - 72, 100, 144, 34) + rect(px - 40, 140, 16, 760) + rect(px - 10, 140, 8, 760),
                cut,
              ),
          )
          .join('') +
        fill(rect(-10, 850, 1220, 60), dark)
      );
    case 'tent':
      // The cloth is everything outside two curves that meet at (x, 40). Seven folds on each side
      // start beside that peak and end beyond the edge of the picture, and the line along the
      // curves is the hem.
      return (
        fill(`M-20 -20H1220V920H1130Q1000 420 ${x} 40Q200 420 70 920H-20Z`, '#6E1A16') +
        fill(
          times(14, (i) =>
            gougeTo(
              [x + (i < 7 ? -20 : 20), 30],
              [i < 7 ? i * 14 - 90 : 1290 - (i - 7) * 14, 900 - (i % 7) * 100],
              8,
            ),
          ).join(''),
          '#C9583C',
        ) +
        line(`M1130 920Q1000 420 ${x} 40Q200 420 70 920`, '#C8A84E', 9)
      );
  }
}

/** Shows a scene through an opening, such as a gate, a window or the mouth of a cave. */
export const through =
  (kind: Opening, scene: Scene, x = 600): Scene =>
  (view) =>
    scene({ ...view, hour: { ...view.hour, deserted: true } }) +
    drawOpening(kind, view.hour, view.random, x) +
    traveller(x - 190, 930, 3.2, view.hour);

type Weather = 'snow' | 'rain' | 'mist';

/**
 * Returns a layer that goes over the finished scene, figures included.
 */
function drawWeather(kind: Weather, hour: Hour, random: Random): string {
  const air = mix(hour.sky.at(-1)!, '#FFFFFF', 0.3);
  switch (kind) {
    case 'mist':
      // Four bands of mist, 92 apart from y = 470 to 746, share one path and therefore one
      // opacity.
      return fill(
        times(4, (i) => {
          const y = 470 + i * 92;
          return `M-10 ${y}Q200 ${y - 34} 460 ${y - 6}T900 ${y - 12}T1210 ${y - 4}V${y + 34}Q900 ${y + 54} 600 ${y + 30}T-10 ${y + 40}Z`;
        }).join(''),
        air,
        'opacity=".62"',
      );
    case 'rain':
      // An angle of 1.72 to 1.78 is slightly more than the quarter turn of 1.57, so the rain
      // slants to the left as it falls. The area is larger than the picture, which keeps the edges
      // from looking bare.
      return fill(
        scattered(230, [-40, -40, 1240, 900], [1.72, 1.78], [40, 110], 2.4, random),
        air,
        'opacity=".6"',
      );
    case 'snow':
      return fill(
        times(240, () => {
          // The cube makes small flakes common and large ones rare: a random 0.5 gives about 3.1,
          // although the limit is 11.
          const r = 2 + random() ** 3 * 9;
          const [px, py] = [random() * 1200, random() * 900];
          return `M${n(px - r)} ${n(py)}Q${n(px)} ${n(py - r * 1.3)} ${n(px + r)} ${n(py)}Q${n(px)} ${n(py + r * 1.2)} ${n(px - r)} ${n(py)}Z`;
        }).join(''),
        '#FBF8EE',
      );
  }
}

/** Adds falling snow, rain or mist to a scene. */
export const weather =
  (kind: Weather, scene: Scene): Scene =>
  (view) =>
    scene(view) + drawWeather(kind, view.hour, view.random);

/** Zooms into one point of a scene. */
export const closer =
  (scene: Scene, zoom: number, [x, y]: Point): Scene =>
  (view) =>
    at(600 - x * zoom, 450 - y * zoom, zoom, scene(view));

/**
 * Options for section. Only the buried things are required; their y falls back to 800, while that
 * of near falls back to 386, at ground level.
 */
export interface SectionLook {
  /** Things in the earth: the x of their middle, the y of their foot, and their size. */
  buried: readonly Placed[];
  behind?: Distance;
  x?: number;
  size?: number;
  soil?: 'brown' | 'red' | 'grey';
  near?: readonly Placed[];
}

/** The ground in section: the subject stands above, other things lie buried below. */
export const section =
  ({ buried, behind = 'village', x = 780, size = 1, soil = 'brown', near = [] }: SectionLook): Scene =>
  (view) => {
    const { hour, random, subject } = view;
    // From the upper to the lowest layer. The stones, the strokes and the hollows take their tones
    // from these too.
    const earth = {
      brown: ['#8A6044', '#6E4A36', '#523629'],
      red: ['#A8633F', '#8A4A30', '#663526'],
      grey: ['#8C8070', '#6C6256', '#4E463F'],
    }[soil] as [string, string, string];
    // A layer reaches down to the lower edge, so they have to be drawn from top to bottom, each
    // covering the lower part of the one before. phase moves the first bend, so the borders do not
    // run parallel.
    const layer = (y: number, colour: string, phase: number) =>
      fill(`M-10 ${y}Q${200 + phase} ${y - 34} 460 ${y - 4}T900 ${y - 10}T1210 ${y - 20}V910H-10Z`, colour);
    return (
      heavens(hour, random, { reach: 210 }) +
      distance(behind, hour, random, 350) +
      fill('M-10 356Q300 340 640 356T1210 350V910H-10Z', hour.ground[0]) +
      stand(view, subject, { x, y: 384, room: [420 * size, 300 * size] }) +
      near.map(([part, px, py = 386, s = 1]: Placed) => standing(hour, random, part, px, py, s)).join('') +
      layer(404, earth[0], 0) +
      fill(
        times(90, () =>
          gouge(random() * 1200, 398 + random() * 10, 1.57 + around(random, 0.9), 20 + random() * 40, 3.4),
        ).join(''),
        hour.ground[2],
      ) +
      layer(560, earth[1], 90) +
      layer(740, earth[2], -60) +
      times(26, () => {
        // Stones begin at y = 450 or lower, which keeps them out of the grass line around 400.
        const [px, py, r] = [random() * 1200, between(random, 450, 890), between(random, 8, 24)];
        return fill(
          `M${n(px - r)} ${n(py)}Q${n(px - r)} ${n(py - r)} ${n(px)} ${n(py - r * 0.8)}Q${n(px + r * 1.2)} ${n(py - r * 0.6)} ${n(px + r)} ${n(py)}Q${n(px)} ${n(py + r * 0.8)} ${n(px - r)} ${n(py)}Z`,
          mix('#B9A78C', earth[1], 0.4),
        );
      }).join('') +
      fill(
        scattered(110, [0, 440, 1160, 890], [-0.2, 0.2], [20, 60], 3, random),
        mix(earth[0], '#E3B48E', 0.3),
      ) +
      buried
        .map(([part, px, py = 800, s = 1]) => {
          // Half the width and height of the hollow around a buried thing, before a margin is
          // added. A part of 100 by 100 at scale 1 gives 62 and 66; the middle then lies 0.72 * 66
          // = 47.5 above the foot, and the dark oval has radii of 96 and 86.
          const [w, h] = [part.width * s * 0.62, part.height * s * 0.66];
          // The hollow comes first, then the ring of strokes, then the thing itself in a warm
          // light of its own. The 26 strokes at steps of 0.242 make one full turn and start 6
          // outside the oval.
          return (
            `<ellipse cx="${n(px)}" cy="${n(py - h * 0.72)}" rx="${n(w + 34)}" ry="${n(h + 20)}" fill="${mix(earth[2], '#1C1214', 0.5)}"/>` +
            fill(
              times(26, (i) =>
                gouge(
                  px + Math.cos(i * 0.242) * (w + 40),
                  py - h * 0.72 + Math.sin(i * 0.242) * (h + 26),
                  i * 0.242,
                  30,
                  5,
                ),
              ).join(''),
              earth[0],
            ) +
            standing({ ...hour, light: '#FFF0D0' }, random, part, px, py, s)
          );
        })
        .join('') +
      traveller(x > 600 ? 250 : 950, 396, 1.5, hour)
    );
  };

/** A view straight up between two walls of rock. */
export const lookUp =
  ({ rock = 'grey', size = 1 }: { rock?: keyof typeof stones; size?: number } = {}): Scene =>
  (view) => {
    const { hour, random, subject } = view;
    // The right wall is called with more shade than the left, 0.34 against 0.14, which sets the
    // two apart.
    const tone = (colour: string, air: number) => mix(colour, hour.near.shade, air);
    // side is -1 for the left and 1 for the right, and reach is the basic distance of the rock
    // from the middle line.
    const wall = (side: 1 | -1, reach: number, air: number) => {
      const c = stones[rock];
      // The edge zigzags and draws back above and below the fourth point. It comes closest at y =
      // 244 and 508, with 12 added to reach: 142 on the left and 162 on the right, a gap of 304
      // for the subject.
      const rim: Point[] = times(8, (i) => [
        600 + side * (reach + (i % 2 ? 34 : -10) + Math.abs(i - 3) * 22),
        i * 132 - 20,
      ]);
      // The edge runs downwards, so the lower outer corner has to come before the upper one to
      // close the shape without a crossing. Both lie 640 from the middle, outside the picture.
      return cliff(
        [...rim, [600 + side * 640, 910], [600 + side * 640, -20]],
        { rock: tone(c.rock, air), dark: tone(c.dark, air), light: tone(c.light, air * 0.6) },
        random,
        { slab: [40, 100] },
      );
    };
    return (
      heavens(hour, random, { reach: 640, sun: [600, 190] }) +
      drawCloud(620, 330, 300, hour, random) +
      wall(-1, 130, 0.14) +
      wall(1, 150, 0.34) +
      times(9, (i) => {
        // Firs take turns on the two sides and move down by 96 each time. The last argument
        // changes its sign with the side, so the two rows mirror each other.
        const side = i % 2 ? 1 : -1;
        return at(
          600 + side * (190 + (i % 3) * 40),
          90 + i * 96,
          1,
          fir(90 + (i % 4) * 26, hour.forest[0], hour.forest[1], random),
          side * -24,
        );
      }).join('') +
      stand(view, subject, { x: 600, y: 560, room: [210 * size, 200 * size] }) +
      traveller(430, 1010, 4.6, hour)
    );
  };
