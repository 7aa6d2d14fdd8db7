import { arch, circle, fill, gouge, n, polygon, rect, times, type Random } from '../kit';
import {
  cream,
  darkCut,
  glow,
  ink,
  lightCut,
  red,
  shade,
  slate,
  slateCut,
  stone,
  tiles,
  tilesCut,
  white,
  wood,
  woodCut,
} from './colours';
import { figure, type Figure } from './figure';
import { openings, roof, windows, type Covering } from './parts';

export interface HouseLook extends Covering {
  width?: number;
  /** Number of plastered storeys above the stone ground floor. */
  floors?: number;
  wall?: string;
  shutters?: string;
  /** Colour of the painted ornaments over the windows. */
  ornament?: string;
  /** The eaves curve up over the middle, as on the houses of rich merchants. */
  yoke?: boolean;
  /** How far each storey projects over the one below. */
  jut?: number;
  windowCount?: number;
  door?: number;
  ground?: number;
  /** An open wooden gallery instead of windows on the top storey. */
  gallery?: boolean;
  lit?: number;
  /** A projecting room on two posts over the door. */
  oriel?: boolean;
  /** An outer staircase to the first storey, on the right (1) or left (-1). */
  stairs?: 1 | -1;
  vine?: boolean;
}

/** Rows of rounded stones. */
function rubble(left: number, width: number, height: number, random: Random): string {
  let dark = '';
  let light = '';
  for (let y = 8; y < height; y += 13)
    for (let x = left + 4 + random() * 8; x < left + width - 14; x += 15 + random() * 12) {
      const long = 10 + random() * 10;
      const one = `M${n(x)} ${n(-y)}q${n(long / 2)} -6 ${n(long)} 0q-2 5 ${n(-long)} 0Z`;
      if (random() < 0.5) dark += one;
      else light += one;
    }
  return fill(dark, '#7E6149') + fill(light, '#E3CBA0');
}

/** A house of the Bulgarian Revival: a stone ground floor, projecting plastered storeys and wide eaves. */
export const house = ({
  width = 200,
  floors = 1,
  wall = white,
  shutters,
  ornament,
  yoke = false,
  jut = 14,
  windowCount,
  door = 0,
  ground = 76,
  gallery = false,
  lit = 0,
  oriel = false,
  stairs,
  vine = false,
  ...covering
}: HouseLook = {}): Figure => {
  const storey = 88;
  const wide = width + 2 * jut * floors;
  return figure(wide + (stairs ? 150 : 44), ground + floors * (storey + 8) + 56, (random) => {
    const half = width / 2;
    let drawing =
      fill(rect(-half, -ground, width, ground), stone) +
      rubble(-half, width, ground, random) +
      fill(rect(half - width * 0.12, -ground, width * 0.12, ground), shade(stone, 0.5)) +
      fill(arch(door, 0, 46, Math.min(68, ground * 0.9)), ink) +
      fill(rect(door - 17, -46, 15, 46) + rect(door + 2, -46, 15, 46), wood) +
      fill([-12, -7, 7, 12].map((k) => gouge(door + k, -43, Math.PI / 2, 38, 1)).join(''), woodCut);
    for (let floor = 0; floor < floors; floor++) {
      const span = width + 2 * jut * (floor + 1);
      const left = -span / 2;
      const foot = -ground - floor * (storey + 8);
      const top = foot - storey;
      const open = gallery && floor === floors - 1;
      const count = windowCount ?? Math.max(2, Math.round(span / 62));
      const brackets = times(Math.round(span / 46) + 1, (i) => {
        const x = left + 8 + ((span - 16) * i) / Math.round(span / 46);
        return `M${n(x - 4)} ${n(foot)}h8q0 14 ${x < 0 ? 10 : -10} 20h-5q${x < 0 ? -6 : 6} -8 -3 -20Z`;
      }).join('');
      drawing +=
        (jut ? fill(rect(left + 6, foot, span - 12, 9), ink) + fill(brackets, wood) : '') +
        fill(rect(left, top, span, storey), wall) +
        fill(rect(span * 0.32, top, span * 0.18, storey), shade(wall)) +
        fill(
          rect(left, foot - 7, span, 7) + rect(left, top, 7, storey) + rect(-left - 7, top, 7, storey),
          wood,
        );
      if (open) {
        drawing +=
          fill(rect(left + 14, top + 12, span - 28, storey - 20), ink) +
          fill(
            openings(count * 2, left + 14, -left - 14, (x) => rect(x - 2.5, top + 12, 5, storey - 20)),
            woodCut,
          ) +
          fill(
            rect(left + 14, foot - 36, span - 28, 4) +
              openings(Math.round(span / 11), left + 16, -left - 16, (x) =>
                rect(x - 1.2, foot - 34, 2.4, 26),
              ),
            woodCut,
          );
        continue;
      }
      for (let i = 0; i < count; i++) {
        const x = left + (span * (i + 0.5)) / count;
        const shining = random() < lit;
        drawing +=
          fill(rect(x - 16.5, foot - 78, 33, 62), '#F7EBCC') +
          fill(rect(x - 12.5, foot - 74, 25, 54), shining ? glow : ink) +
          fill(rect(x - 1.3, foot - 74, 2.6, 54) + rect(x - 12.5, foot - 55, 25, 2.6), '#F7EBCC');
        if (!shining)
          drawing += fill(
            `M${n(x - 10)} ${n(foot - 72)}h8l-8 15ZM${n(x + 3.5)} ${n(foot - 72)}h5l-5 10Z`,
            '#C9D2C0',
          );
        if (shutters)
          drawing +=
            fill(rect(x - 29.5, foot - 76, 12, 58) + rect(x + 17.5, foot - 76, 12, 58), shutters) +
            fill(
              times(
                6,
                (k) => rect(x - 27.5, foot - 70 + k * 9, 8, 2.5) + rect(x + 19.5, foot - 70 + k * 9, 8, 2.5),
              ).join(''),
              lightCut(shutters),
            );
        if (ornament && floor === floors - 1)
          drawing += fill(
            `M${n(x - 15)} ${n(top + 8)}q7 -9 15 0q8 -9 15 0q-8 8 -15 1q-7 7 -15 -1Z`,
            ornament,
          );
      }
    }
    const top = -ground - floors * (storey + 8) + 8;
    return (
      (stairs ? flight(stairs, wide / 2, ground) : '') +
      drawing +
      (oriel ? bay(ground, wall, random, covering) : '') +
      eaves(wide, top, yoke, wall, random, covering) +
      (vine ? climber(-wide / 2, top, ground, random) : '')
    );
  });
};

/** An outer staircase of stone with a small roof over its landing. */
function flight(side: 1 | -1, edge: number, rise: number): string {
  const steps = times(7, (i) => rect(edge - 16, -rise + (rise * i) / 7, 24 + i * 9, rise / 7 + 1)).join('');
  const drawing =
    fill(steps, stone) +
    fill(times(7, (i) => rect(edge - 16, -rise + (rise * i) / 7, 24 + i * 9, 2.4)).join(''), '#7E6149') +
    fill(rect(edge + 2, -rise - 70, 5, 70), wood) +
    fill(
      polygon([
        [edge - 30, -rise - 62],
        [edge + 26, -rise - 62],
        [edge - 8, -rise - 96],
        [edge - 30, -rise - 96],
      ]),
      tiles,
    ) +
    fill(
      polygon([
        [edge, -rise - 34],
        [edge + 62, -8],
        [edge + 66, -8],
        [edge + 4, -rise - 38],
      ]),
      wood,
    );
  return side === 1 ? drawing : `<g transform="scale(-1 1)">${drawing}</g>`;
}

function bay(ground: number, wall: string, random: Random, covering: Covering): string {
  const foot = -ground + 16;
  return (
    fill(rect(-44, foot, 7, -foot) + rect(37, foot, 7, -foot), wood) +
    fill(rect(-54, foot - 108, 108, 108), wall) +
    fill(rect(26, foot - 108, 28, 108), shade(wall)) +
    fill(rect(-54, foot - 6, 108, 7) + rect(-54, foot - 108, 6, 108) + rect(48, foot - 108, 6, 108), wood) +
    windows(3, -44, 44, foot - 22, 19, 54, { frame: '#F7EBCC', random }) +
    roof(-66, 66, foot - 106, 26, 22, random, covering, 11)
  );
}

function climber(left: number, top: number, ground: number, random: Random): string {
  const leaves = times(70, () => {
    const t = random();
    const x = left - 6 + t * t * 120;
    const y = top + 10 + random() * (30 + (1 - t) * 90);
    return gouge(x, y, random() * 3, 20, 6.5);
  }).join('');
  const grapes = times(7, () => {
    const x = left + random() * 90;
    const y = top + 40 + random() * 50;
    return times(6, (i) =>
      rect(x + (i % 3) * 6 - Math.floor(i / 3) * -3, y + Math.floor(i / 3) * 6, 5, 5),
    ).join('');
  }).join('');
  return (
    fill(
      `M${left + 4} ${-4}Q${left - 14} ${-ground * 0.8} ${left + 10} ${top + 40}L${left + 16} ${top + 42}Q${left - 4} ${-ground * 0.8} ${left + 14} ${-4}Z`,
      wood,
    ) +
    fill(leaves, '#4F6B3C') +
    fill(grapes, '#5C3A5E')
  );
}

function eaves(
  width: number,
  y: number,
  yoke: boolean,
  wall: string,
  random: Random,
  covering: Covering,
): string {
  const over = 22;
  if (!yoke) return roof(-width / 2 - over, width / 2 + over, y, 52, 44, random, covering, 12);
  const q = width * 0.2;
  const edge = `H${n(-q)}C${n(-q * 0.5)} ${n(y)} ${n(-q * 0.55)} ${n(y - 44)} 0 ${n(y - 44)}C${n(q * 0.55)} ${n(y - 44)} ${n(q * 0.5)} ${n(y)} ${n(q)} ${n(y)}`;
  const back = `H${n(q)}C${n(q * 0.5)} ${n(y)} ${n(q * 0.55)} ${n(y - 44)} 0 ${n(y - 44)}C${n(-q * 0.55)} ${n(y - 44)} ${n(-q * 0.5)} ${n(y)} ${n(-q)} ${n(y)}Z`;
  let cuts = '';
  for (let x = -width / 2 + 6; x < width / 2 - 4; x += 12) {
    const length = Math.abs(x) < q ? 18 : 48;
    cuts += gouge(
      x * 0.93,
      y - 58,
      Math.PI / 2 - x * 0.0006,
      length * (0.6 + random() * 0.3),
      1.8 + random(),
    );
  }
  return (
    fill(`M${n(-width / 2 - over)} ${n(y)}${edge}Z`, wall) +
    circle(0, y - 16, 10, ink) +
    fill(
      `M${n(-width / 2 - over)} ${n(y)}L${n(-width / 2 + 30)} ${n(y - 62)}H${n(width / 2 - 30)}L${n(width / 2 + over)} ${n(y)}${back}`,
      covering.roof ?? tiles,
    ) +
    fill(cuts, covering.cut ?? tilesCut) +
    `<path d="M${n(-width / 2 - over)} ${n(y + 2)}${edge}H${n(width / 2 + over)}" fill="none" stroke="${wood}" stroke-width="8"/>`
  );
}

/** A low mountain house with a roof of stone slabs. */
export const cottage = ({
  wall = white,
  width = 150,
  timber = true,
}: { wall?: string; width?: number; timber?: boolean } = {}): Figure =>
  figure(width + 40, 150, (random) => {
    const half = width / 2;
    return (
      fill(rect(half * 0.3, -140, 18, 34), stone) +
      fill(rect(half * 0.3 - 3, -143, 24, 5), ink) +
      fill(rect(-half, -42, width, 42), stone) +
      rubble(-half, width, 42, random) +
      fill(rect(-half - 6, -92, width + 12, 52), timber ? wood : wall) +
      (timber
        ? fill(times(7, (i) => rect(-half - 6, -90 + i * 7.4, width + 12, 1.8)).join(''), woodCut)
        : '') +
      fill(rect(half - 18, -92, 24, 52), shade(wall, 0.6)) +
      windows(3, -half + 2, half - 20, -52, 16, 24, { frame: white, random, lit: 0.3 }) +
      fill(arch(-half * 0.4, 0, 26, 36), ink) +
      roof(-half - 20, half + 20, -90, 40, 34, random, { roof: slate, cut: slateCut }, 12)
    );
  });

/** The tall white house of a wine merchant in Melnik, on a large stone cellar. */
export const wineHouse = (): Figure =>
  figure(300, 330, (random) => {
    const band = (y: number) => openings(8, -118, 118, (x) => rect(x - 10, y - 44, 20, 40));
    return (
      fill('M-112 0V-130H112V0Z', stone) +
      rubble(-112, 224, 130, random) +
      fill(rect(86, -130, 26, 130), shade(stone, 0.5)) +
      fill(arch(-56, 0, 48, 74) + arch(36, -64, 16, 30) + arch(70, -64, 16, 30), ink) +
      fill(rect(-126, -262, 252, 132), white) +
      fill(rect(92, -262, 34, 132), shade(white)) +
      fill(band(-142) + band(-202), ink) +
      fill(
        openings(8, -118, 118, (x) => rect(x - 1, -246, 2, 40) + rect(x - 1, -186, 2, 40)),
        white,
      ) +
      fill(
        openings(8, -118, 118, (x) => arch(x, -250, 12, 9)),
        red,
      ) +
      fill(rect(-130, -134, 260, 6) + rect(-126, -196, 252, 4), wood) +
      roof(-148, 148, -260, 48, 60, random, {}, 12)
    );
  });

interface PublicLook extends Covering {
  width?: number;
  wall?: string;
  trim?: string;
  floors?: 1 | 2 | 3;
  /** What stands in the middle of the front. */
  middle?: 'gable' | 'turret' | 'dome' | 'columns' | 'none';
  round?: boolean;
}

/** A school, town hall or museum from around 1900, with plaster, cornices and a decorated middle. */
export const publicBuilding = ({
  width = 330,
  wall = cream,
  trim = white,
  floors = 2,
  middle = 'gable',
  round = true,
  ...covering
}: PublicLook = {}): Figure => {
  const storey = 66;
  const height = floors * storey + 14;
  return figure(
    width + 20,
    height + { gable: 74, turret: 120, dome: 104, columns: 70, none: 36 }[middle],
    (random) => {
      const half = width / 2;
      const centre = width * 0.15;
      const bays = Math.round((half - centre) / 38);
      let drawing =
        fill(rect(-half, -height, width, height), wall) +
        fill(rect(half - width * 0.08, -height, width * 0.08, height), shade(wall)) +
        fill(rect(-half - 3, -12, width + 6, 12), shade(stone, 0.4));
      for (let floor = 0; floor < floors; floor++) {
        const foot = -24 - floor * storey;
        const style = { frame: trim, round: round && floor > 0 };
        drawing +=
          windows(bays, -half + 8, -centre - 4, foot, 16, 36, style) +
          windows(bays, centre + 4, half - width * 0.08, foot, 16, 36, style);
        if (floor)
          drawing +=
            fill(rect(-half, foot + 10, width, 4), trim) + fill(rect(-half, foot + 14, width, 2), ink);
      }
      drawing += roof(-half - 10, half + 10, -height + 2, 32, 30, random, covering, 11);
      const front = middle === 'none' ? height - 10 : height + 8;
      drawing +=
        fill(rect(-centre, -front, 2 * centre, front), wall) +
        fill(rect(centre - 12, -front, 12, front), shade(wall));
      if (middle === 'columns') {
        drawing += fill(rect(-centre - 6, -front + 6, 2 * centre + 12, front - 6), ink);
        drawing += fill(
          openings(4, -centre - 6, centre + 6, (x) => rect(x - 6, -front + 6, 12, front - 6)),
          trim,
        );
        drawing += fill(
          openings(4, -centre - 6, centre + 6, (x) => rect(x + 1.5, -front + 6, 4, front - 6)),
          shade(trim),
        );
      } else {
        drawing +=
          windows(
            floors === 1 ? 0 : 3,
            -centre + 4,
            centre - 12,
            -height + (middle === 'none' ? 58 : 50),
            15,
            38,
            {
              frame: trim,
              round: true,
            },
          ) +
          fill(arch(-4, 0, 40, 60), trim) +
          fill(arch(-4, 0, 30, 52), ink);
      }
      drawing +=
        fill(rect(-centre - 8, -front - 4, 2 * centre + 16, 8), trim) +
        fill(rect(-centre - 8, -front + 3, 2 * centre + 16, 3), ink);
      if (middle === 'gable' || middle === 'columns')
        drawing +=
          fill(
            polygon([
              [-centre - 12, -front - 2],
              [0, -front - 44],
              [centre + 12, -front - 2],
            ]),
            trim,
          ) +
          fill(
            polygon([
              [-centre + 6, -front - 6],
              [0, -front - 34],
              [centre - 6, -front - 6],
            ]),
            shade(wall, 0.5),
          ) +
          circle(0, -front - 14, 6, trim);
      if (middle === 'turret')
        drawing +=
          fill(rect(-24, -front - 50, 48, 48), wall) +
          fill(rect(12, -front - 50, 12, 48), shade(wall)) +
          circle(-2, -front - 28, 14, white, `stroke="${ink}" stroke-width="3"`) +
          fill(rect(-3, -front - 38, 2.2, 11) + rect(-3, -front - 29, 9, 2.2), ink) +
          roof(-32, 32, -front - 48, 44, 31, random, covering);
      if (middle === 'dome')
        drawing +=
          fill(
            `M-46 ${-front - 2}C-46 ${-front - 50} -18 ${-front - 62} 0 ${-front - 70}C18 ${-front - 62} 46 ${-front - 50} 46 ${-front - 2}Z`,
            covering.roof ?? tiles,
          ) +
          fill(
            times(5, (i) => gouge(-10 + i * 5, -front - 60, 2.1 - i * 0.27, 50, 2.4)).join(''),
            covering.cut ?? tilesCut,
          );
      return drawing;
    },
  );
};

/** A museum of concrete and glass, made of plain boxes. */
export const modernBuilding = ({
  wall = white,
  accent = red,
  steps = true,
}: { wall?: string; accent?: string; steps?: boolean } = {}): Figure =>
  figure(
    360,
    170,
    () =>
      fill(rect(-176, -96, 352, 96), ink) +
      fill(
        openings(13, -170, 170, (x) => rect(x - 9, -92, 14, 84)),
        '#5E7F88',
      ) +
      fill(
        openings(13, -170, 170, (x) => `M${n(x - 7)} -20L${n(x + 3)} -70V-40L${n(x - 4)} -14Z`),
        '#9FBDB8',
      ) +
      fill(rect(-186, -158, 372, 64), wall) +
      fill(rect(120, -158, 66, 64), shade(wall)) +
      fill(
        openings(22, -182, 182, (x) => rect(x - 1.4, -152, 2.8, 52)),
        darkCut(wall, 0.3),
      ) +
      fill(rect(-60, -148, 96, 42), accent) +
      fill(gouge(-50, -128, 0, 76, 5) + gouge(-44, -116, 0, 56, 4), lightCut(accent)) +
      (steps ? fill(rect(-70, -10, 120, 10), stone) + fill(rect(-84, -5, 148, 5), shade(stone, 0.5)) : ''),
  );

/** The summer villa of Balchik: a white minaret and terraces above the sea. */
export const seaVilla = (): Figure =>
  figure(
    290,
    260,
    (random) =>
      fill(rect(66, -226, 24, 226), white) +
      fill(rect(80, -226, 10, 226), shade(white)) +
      fill(rect(58, -186, 40, 9), white) +
      fill(rect(58, -178, 40, 3), ink) +
      fill('M64 -226L78 -262L92 -226Z', slate) +
      fill(rect(-96, -150, 166, 150), white) +
      fill(rect(40, -150, 30, 150), shade(white)) +
      windows(4, -88, 40, -92, 18, 34, { round: true, random, lit: 0.3 }) +
      fill(rect(-112, -84, 190, 7), wood) +
      fill(
        openings(5, -92, 42, (x) => arch(x, -8, 24, 54)),
        ink,
      ) +
      roof(-112, 84, -148, 34, 30, random) +
      fill(rect(-144, -54, 56, 54), stone) +
      rubble(-144, 56, 54, random) +
      roof(-150, -82, -52, 18, 10, random),
  );

/** A mountain hut with a steep roof and skis leaning on its wall. */
export const mountainHut = (): Figure =>
  figure(
    300,
    230,
    (random) =>
      fill(rect(-126, -66, 252, 66), stone) +
      rubble(-126, 252, 66, random) +
      fill(
        polygon([
          [-126, -66],
          [-126, -104],
          [0, -210],
          [126, -104],
          [126, -66],
        ]),
        wood,
      ) +
      fill(times(10, (i) => rect(-120 + i * 11, -76 - i * 12, 240 - i * 22, 2)).join(''), woodCut) +
      fill(
        polygon([
          [-146, -84],
          [0, -216],
          [146, -84],
          [146, -100],
          [0, -232],
          [-146, -100],
        ]),
        red,
      ) +
      fill(
        times(
          7,
          (i) =>
            gouge(-128 + i * 18, -100 - i * 16, -0.74, 20, 2) +
            gouge(14 + i * 18, -208 + i * 16, 0.74, 20, 2),
        ).join(''),
        white,
      ) +
      windows(4, -110, 110, -80, 22, 26, { frame: white, random, lit: 0.7 }) +
      windows(2, -50, 50, -126, 20, 26, { frame: white, random, lit: 0.6 }) +
      fill(arch(0, 0, 36, 54), ink) +
      fill(
        polygon([
          [88, 0],
          [98, -104],
          [102, -104],
          [94, 0],
        ]) +
          polygon([
            [102, 0],
            [106, -100],
            [110, -100],
            [108, 0],
          ]),
        '#D9A93A',
      ) +
      fill(rect(60, -214, 16, 44), stone),
  );
