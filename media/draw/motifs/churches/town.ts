import { bands } from './parts';
import { arch, circle, fill, gouge, rect, times } from '../../kit';
import { cream, glow, ink, red, shade, stone, white, woodCut } from '../colours';
import { figure, type Figure } from '../figure';
import { courses, type Covering, cross, dome, type DomeLook, drum, openings, roof, windows } from '../parts';

interface DomedLook extends Covering {
  domes?: 1 | 3 | 5;
  wall?: string;
  /** Colour of the painted or brick stripes around the walls. */
  stripes?: string;
  porch?: boolean;
  form?: DomeLook['form'];
}

/** The domed church of a monastery, with an arcaded porch. */
export const domedChurch = ({
  domes = 3,
  wall = cream,
  stripes,
  porch = true,
  form = 'round',
  ...covering
}: DomedLook = {}): Figure =>
  figure(200, domes === 1 ? 190 : 212, (random) => {
    const look: DomeLook = { ...covering, form };
    const back =
      domes === 5
        ? drum(-24, -100, 22, 24, 2, wall) +
          dome(-24, -124, 13, look) +
          drum(24, -100, 22, 24, 2, wall) +
          dome(24, -124, 13, look)
        : '';
    const sides =
      domes >= 3
        ? drum(-54, -92, 34, 30, 2, wall) +
          dome(-54, -122, 20, look) +
          drum(54, -92, 34, 30, 2, wall) +
          dome(54, -122, 20, look)
        : '';
    return (
      back +
      sides +
      drum(0, -100, 58, 46, 4, wall) +
      dome(0, -146, 33, look) +
      fill(rect(-84, -92, 168, 92), wall) +
      fill(rect(52, -92, 32, 92), shade(wall)) +
      (stripes ? fill(bands(-84, 84, -88, 5, 18, 7), stripes) : '') +
      (porch ? '' : windows(4, -80, 80, -30, 12, 34, { round: true }) + fill(arch(0, 0, 26, 44), ink)) +
      roof(-92, 92, -90, 20, 26, random, covering) +
      (porch
        ? fill(rect(-96, -46, 192, 46), wall) +
          fill(
            openings(5, -96, 96, (x) => arch(x, 0, 27, 38)),
            ink,
          ) +
          fill(rect(-98, -50, 196, 5), ink) +
          fill(arch(0, 0, 13, 24), glow)
        : '')
    );
  });

interface BelfryLook extends Covering {
  height?: number;
  width?: number;
  wall?: string;
  storeys?: number;
  clock?: boolean;
  cap?: 'dome' | 'roof' | 'onion';
}

/** A bell or clock tower of the Revival period: plain below, open arches above. */
export const belfry = ({
  height = 230,
  width = 54,
  wall = stone,
  storeys = 2,
  clock = false,
  cap = 'dome',
  ...covering
}: BelfryLook = {}): Figure =>
  figure(width + 16, height + width * 1.1, (random) => {
    const bell = width * 0.82;
    const base = height - storeys * bell;
    const half = width / 2;
    let drawing =
      fill(rect(-half, -height, width, height), wall) +
      courses(-half, -base, width * 0.74, base, shade(wall, 0.22), random) +
      fill(rect(width * 0.22, -height, width * 0.28, height), shade(wall));
    for (let i = 0; i < storeys; i++) {
      const foot = -base - i * bell;
      drawing +=
        fill(rect(-half - 4, foot - 4, width + 8, 5), ink) +
        fill(
          openings(2, -half + 3, half - 3, (x) => arch(x, foot - 6, width * 0.3, bell * 0.74)),
          ink,
        );
    }
    if (clock)
      drawing +=
        circle(0, -base + width * 0.42, width * 0.3, white, `stroke="${ink}" stroke-width="3"`) +
        fill(
          rect(-1.2, -base + width * 0.2, 2.4, width * 0.24) +
            rect(0, -base + width * 0.41, width * 0.15, 2.4),
          ink,
        );
    drawing +=
      fill(arch(0, 0, width * 0.34, width * 0.6), ink) +
      fill(rect(-half - 5, -height - 5, width + 10, 6), ink);
    if (cap === 'roof')
      return (
        drawing +
        cross(0, -height - width * 0.9, 22) +
        roof(-half - 8, half + 8, -height - 3, width * 0.9, half + 4, random, covering)
      );
    return (
      drawing + dome(0, -height - 5, half * 0.9, { ...covering, form: cap === 'onion' ? 'onion' : 'round' })
    );
  });

interface BasilicaLook extends Covering {
  width?: number;
  height?: number;
  wall?: string;
  /** Draws the wall as rough stone instead of plaster. */
  stones?: boolean;
  porch?: 'none' | 'arches' | 'posts';
  rows?: 1 | 2;
  gable?: boolean;
}

/** A long church without domes under one large roof, as towns built them under Ottoman rule. */
export const basilica = ({
  width = 280,
  height = 96,
  wall = stone,
  stones = true,
  porch = 'none',
  rows = 1,
  gable = false,
  ...covering
}: BasilicaLook = {}): Figure =>
  figure(width + 28, height + width * 0.24 + 26, (random) => {
    const half = width / 2;
    const rise = width * 0.2;
    const apse = width * 0.13;
    let drawing =
      fill(rect(half - 6, -height * 0.72, apse, height * 0.72), shade(wall)) +
      roof(half - 8, half + apse + 4, -height * 0.72, height * 0.2, apse * 0.45, random, covering) +
      cross(gable ? -half + 26 : 0, -height - rise + 2, 26) +
      fill(rect(-half, -height, width, height), wall) +
      (stones
        ? courses(-half, -height, width, height, shade(wall, 0.24), random, { step: 11, stone: 15 })
        : '') +
      fill(rect(half - width * 0.1, -height, width * 0.1, height), shade(wall));
    const count = Math.round(width / 52);
    for (let i = 0; i < rows; i++)
      drawing += windows(
        count,
        -half + 8,
        half - width * 0.1,
        -height * (rows === 2 ? 0.16 + i * 0.44 : 0.36),
        13,
        height * (rows === 2 ? 0.26 : 0.4),
        { round: true, frame: white },
      );
    drawing += roof(
      -half - 14,
      half + 12,
      -height + 2,
      rise,
      gable ? 22 : width * 0.13,
      random,
      covering,
      11,
    );
    if (porch !== 'none') {
      const foot = height * 0.5;
      drawing +=
        fill(rect(-half - 8, -foot, width * 0.9, foot), porch === 'arches' ? wall : ink) +
        (porch === 'arches'
          ? fill(
              openings(Math.round(width / 40), -half - 4, width * 0.4 - 8, (x) =>
                arch(x, 0, 26, foot * 0.82),
              ),
              ink,
            )
          : fill(
              openings(Math.round(width / 34), -half - 8, width * 0.4, (x) => rect(x - 2.5, -foot, 5, foot)),
              woodCut,
            )) +
        roof(-half - 18, width * 0.4 + 4, -foot + 2, 17, 10, random, covering, 12);
    }
    return drawing;
  });

/** A small plain chapel. */
export const chapel = ({ wall = white, ...covering }: Covering & { wall?: string } = {}): Figure =>
  figure(
    96,
    112,
    (random) =>
      cross(0, -82, 26) +
      fill(rect(-36, -54, 72, 54), wall) +
      fill(rect(16, -54, 20, 54), shade(wall)) +
      fill(arch(-8, 0, 20, 36), ink) +
      fill(arch(22, -18, 8, 18), ink) +
      roof(-46, 46, -52, 32, 26, random, covering),
  );

/** The face of a tower clock, close up. */
export const clockFace = (): Figure =>
  figure(
    250,
    330,
    (random) =>
      fill(rect(-120, -290, 240, 290), stone) +
      courses(-120, -290, 200, 290, shade(stone, 0.3), random, { step: 15, stone: 24, most: 0.7 }) +
      fill(rect(84, -290, 36, 290), shade(stone, 0.5)) +
      roof(-136, 136, -288, 40, 44, random) +
      circle(-10, -150, 96, white, `stroke="${ink}" stroke-width="8"`) +
      fill(
        times(12, (i) => {
          const a = (i / 12) * 2 * Math.PI;
          return gouge(-10 + Math.cos(a) * 66, -150 + Math.sin(a) * 66, a, 22, i % 3 ? 3 : 6);
        }).join(''),
        ink,
      ) +
      fill(gouge(-10, -150, -2.1, 50, 7) + gouge(-10, -150, -0.5, 70, 5), red) +
      circle(-10, -150, 8, ink),
  );
