import { arch, circle, clipped, disc, fill, gouge, n, polygon, rect, times } from '../kit';
import {
  brick,
  copper,
  copperCut,
  cream,
  glow,
  gold,
  goldCut,
  ink,
  paleStone,
  red,
  rose,
  shade,
  slate,
  slateCut,
  stone,
  white,
  wood,
  woodCut,
} from './colours';
import { figure, type Figure } from './figure';
import { courses, cross, dome, drum, openings, roof, windows, type Covering, type DomeLook } from './parts';

/** A gilded or copper covering, where tiles will not do. */
export const coverings = {
  gold: { roof: gold, cut: goldCut },
  copper: { roof: copper, cut: copperCut },
  slate: { roof: slate, cut: slateCut },
  wood: { roof: wood, cut: woodCut },
} satisfies Record<string, Covering>;

const bands = (left: number, right: number, top: number, count: number, step: number, width: number) =>
  times(count, (i) => rect(left, top + i * step, right - left, width)).join('');

interface DomedLook extends Covering {
  domes?: 1 | 3 | 5;
  wall?: string;
  /** Colour of the painted or brick bands round the walls. */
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

/** A bell or clock tower of the Revival: plain below, open arches above, a small cap. */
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
  /** Roughness of the stone; plastered walls have none. */
  stones?: boolean;
  porch?: 'none' | 'arches' | 'posts';
  rows?: 1 | 2;
  gable?: boolean;
}

/** A long church under one great roof, as towns built them when domes were forbidden. */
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

/** A small plain chapel: the least a church can be. */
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

/** A wing of cells: storeys of arcades under one long roof, as round a monastery's yard. */
export const galleries = ({
  width = 330,
  storeys = 3,
  bays = 9,
  storey = 36,
  wall = cream,
  trim = red,
  timber = false,
  lit = 0.3,
  ...covering
}: Covering & {
  width?: number;
  storeys?: number;
  bays?: number;
  storey?: number;
  wall?: string;
  trim?: string;
  /** Wooden posts and rails in place of stone arches. */
  timber?: boolean;
  lit?: number;
} = {}): Figure =>
  figure(width + 18, storeys * storey + 40, (random) => {
    const half = width / 2;
    const bay = width / bays;
    let openingsPath = '';
    let trims = '';
    let lamps = '';
    let floors = '';
    for (let floor = 0; floor < storeys; floor++) {
      const foot = -floor * storey;
      for (let i = 0; i < bays; i++) {
        const x = -half + bay * (i + 0.5);
        if (timber) {
          openingsPath += rect(x - bay * 0.42, foot - storey * 0.86, bay * 0.84, storey * 0.78);
          trims +=
            rect(x - bay * 0.42, foot - storey * 0.34, bay * 0.84, 2.6) +
            times(4, (k) =>
              rect(x - bay * 0.36 + k * bay * 0.22, foot - storey * 0.34, 2, storey * 0.28),
            ).join('');
        } else {
          openingsPath += arch(x, foot - 3, bay * 0.7, storey * 0.78);
          trims += voussoirs(x, foot - 3 - storey * 0.78 + bay * 0.35, bay * 0.35);
        }
        if (random() < lit) lamps += rect(x - bay * 0.13, foot - storey * 0.62, bay * 0.26, storey * 0.26);
      }
      floors += rect(-half, foot - storey - 1, width, 2.2);
    }
    const top = -storeys * storey;
    const chimneys = [-0.3, 0.05, 0.34]
      .map(
        (t) => fill(rect(width * t, top - 36, 8, 16), wall) + fill(rect(width * t - 2, top - 38, 12, 4), ink),
      )
      .join('');
    return (
      fill(rect(-half, top, width, -top), wall) +
      fill(openingsPath, ink) +
      fill(trims, timber ? woodCut : trim) +
      fill(floors, ink) +
      fill(lamps, glow) +
      chimneys +
      roof(-half - 9, half + 9, top, 24, 16, random, covering)
    );
  });

/** Painted stones round the head of an arch. */
function voussoirs(x: number, y: number, radius: number): string {
  const outer = radius + 2.6;
  return [0, 2, 4]
    .map((i) => {
      const a = Math.PI + (i * Math.PI) / 6;
      const b = a + Math.PI / 6;
      return polygon([
        [x + radius * Math.cos(a), y + radius * Math.sin(a)],
        [x + outer * Math.cos(a), y + outer * Math.sin(a)],
        [x + outer * Math.cos(b), y + outer * Math.sin(b)],
        [x + radius * Math.cos(b), y + radius * Math.sin(b)],
      ]);
    })
    .join('');
}

/** The great cathedral of Sofia: domes upon domes, the highest ones gilded. */
export const cathedral = (): Figure =>
  figure(430, 330, () => {
    const green = coverings.copper;
    const gilt = coverings.gold;
    const wall = white;
    const lunette = (x: number, y: number, r: number, covering: Covering) =>
      fill(`M${n(x - r)} ${n(y)}a${n(r)} ${n(r)} 0 0 1 ${n(2 * r)} 0Z`, wall) +
      fill(
        `M${n(x - r - 5)} ${n(y)}a${n(r + 5)} ${n(r + 5)} 0 0 1 ${n(2 * r + 10)} 0h-5a${n(r)} ${n(r)} 0 0 0 ${n(-2 * r)} 0Z`,
        covering.roof!,
      ) +
      fill(
        openings(3, x - r * 0.7, x + r * 0.7, (wx, i) =>
          arch(wx, y - 2, r * 0.28, i === 1 ? r * 0.74 : r * 0.52),
        ),
        ink,
      );
    return (
      // bell tower behind, gilded
      fill(rect(104, -236, 64, 236), wall) +
      fill(rect(148, -236, 20, 236), shade(wall)) +
      fill(arch(124, -180, 16, 40) + arch(146, -180, 16, 40), ink) +
      drum(136, -236, 50, 22, 3, wall) +
      dome(136, -258, 30, gilt) +
      drum(-30, -188, 104, 52, 6, wall) +
      dome(-30, -240, 58, gilt) +
      fill(rect(-150, -150, 240, 150), wall) +
      dome(-120, -148, 34, green) +
      dome(62, -148, 34, green) +
      lunette(-30, -138, 52, green) +
      fill(rect(-205, -104, 410, 104), wall) +
      dome(-176, -102, 24, green) +
      dome(176, -102, 24, green) +
      fill(rect(150, -104, 55, 104), shade(wall)) +
      fill(bands(-205, 205, -92, 3, 30, 5), rose) +
      lunette(-30, -84, 40, green) +
      lunette(-130, -84, 30, green) +
      lunette(70, -84, 30, green) +
      fill(
        openings(7, -196, 150, (x) => arch(x, 0, 34, 58)),
        ink,
      ) +
      fill(
        openings(7, -196, 150, (x) => arch(x, 0, 14, 34)),
        glow,
      ) +
      fill(rect(-210, -68, 420, 5), ink)
    );
  });

/** The memorial church at the foot of the Shipka pass: gilded onions on a tall tower, walls striped like lace. */
export const memorialChurch = (): Figure =>
  figure(270, 320, (random) => {
    const gilt = { ...coverings.gold, form: 'onion' as const, topColour: gold };
    const wall = '#F0D3B8';
    const band = red;
    const kokoshnik = (x: number, y: number, w: number) =>
      fill(
        `M${n(x - w)} ${n(y)}Q${n(x - w)} ${n(y - w)} ${n(x)} ${n(y - w * 1.7)}Q${n(x + w)} ${n(y - w)} ${n(x + w)} ${n(y)}Z`,
        white,
      ) +
      fill(
        `M${n(x - w * 0.6)} ${n(y)}Q${n(x - w * 0.6)} ${n(y - w * 0.7)} ${n(x)} ${n(y - w * 1.1)}Q${n(x + w * 0.6)} ${n(y - w * 0.7)} ${n(x + w * 0.6)} ${n(y)}Z`,
        band,
      );
    const turret = (x: number, y: number, r: number, h: number) =>
      drum(x, y, r * 1.3, h, 2, wall) + dome(x, y - h, r, gilt);
    return (
      // bell tower with its tent roof, over the door
      turret(18, -120, 21, 44) +
      turret(92, -104, 17, 34) +
      turret(50, -108, 15, 26) +
      fill(rect(-30, -110, 150, 110), wall) +
      fill(bands(-30, 120, -100, 5, 22, 7), band) +
      fill(rect(92, -110, 28, 110), shade(wall)) +
      roof(-36, 128, -108, 22, 16, random, coverings.copper) +
      [4, 40, 76].map((x) => kokoshnik(x, -92, 13)).join('') +
      windows(4, -14, 92, -24, 11, 38, { round: true, frame: white }) +
      dome(-76, -256, 15, gilt) +
      fill('M-104 -176L-80 -258H-72L-48 -176Z', copper) +
      fill(gouge(-80, -246, 1.85, 66, 3) + gouge(-75, -250, 1.6, 68, 3), copperCut) +
      fill(rect(-106, -178, 60, 178), wall) +
      fill(bands(-106, -46, -168, 8, 21, 7), band) +
      fill(rect(-62, -178, 16, 178), shade(wall)) +
      fill(
        openings(2, -102, -62, (x) => arch(x, -124, 13, 40)),
        ink,
      ) +
      kokoshnik(-92, -172, 11) +
      kokoshnik(-64, -172, 11) +
      fill(rect(-122, -52, 92, 52), wall) +
      roof(-128, -24, -50, 30, 40, random, coverings.copper) +
      fill(arch(-76, 0, 30, 42), ink) +
      fill(arch(-76, 0, 14, 28), glow)
    );
  });

/** Two bell towers and a dome between, as in Burgas. */
export const twinTowers = ({
  wall = cream,
  stripes = brick,
}: { wall?: string; stripes?: string } = {}): Figure =>
  figure(260, 260, (random) => {
    const tower = (x: number) =>
      fill(rect(x - 26, -176, 52, 176), wall) +
      fill(bands(x - 26, x + 26, -160, 8, 20, 6), stripes) +
      fill(rect(x + 10, -176, 16, 176), shade(wall)) +
      fill(arch(x - 6, -120, 22, 44) + arch(x - 6, -40, 14, 36), ink) +
      fill(rect(x - 30, -180, 60, 6), ink) +
      drum(x, -180, 34, 20, 3, wall) +
      dome(x, -200, 21, coverings.copper);
    return (
      drum(0, -146, 78, 36, 5, wall) +
      dome(0, -182, 46, coverings.copper) +
      fill(rect(-74, -134, 148, 134), wall) +
      fill(bands(-74, 74, -120, 6, 20, 6), stripes) +
      roof(-80, 80, -134, 18, 34, random, coverings.copper) +
      circle(0, -92, 19, white, `stroke="${ink}" stroke-width="4"`) +
      fill(times(6, (i) => gouge(0, -92, (i * Math.PI) / 3, 15, 2)).join(''), ink) +
      tower(-94) +
      tower(94) +
      fill(
        openings(3, -60, 60, (x) => arch(x, 0, 28, 50)),
        ink,
      ) +
      fill(arch(0, 0, 14, 32), glow)
    );
  });

/** The red brick rotunda of Serdica, older than every other wall of the city. */
export const rotunda = (): Figure =>
  figure(230, 210, (random) => {
    const wall = brick;
    const drumAt = (w: number, top: number, foot: number) =>
      fill(rect(-w / 2, top, w, foot - top), wall) +
      courses(-w / 2, top, w * 0.8, foot - top, '#D98A60', random, { step: 7, stone: 10, most: 0.7 }) +
      fill(rect(w * 0.28, top, w * 0.22, foot - top), '#6E2F28');
    return (
      cross(0, -186, 24) +
      drumAt(116, -146, -96) +
      fill(
        openings(4, -52, 52, (x) => arch(x, -106, 12, 30)),
        ink,
      ) +
      `<path d="M-64 -146Q-56 -188 0 -190Q56 -188 64 -146Z" fill="${shade(rose, 0.2)}"/>` +
      fill(times(6, (i) => gouge(-10 + i * 4, -184, 2.5 - i * 0.36, 42, 2)).join(''), '#E9A878') +
      fill(rect(-68, -148, 136, 5), ink) +
      drumAt(206, -92, 0) +
      roof(-108, 108, -90, 18, 46, random) +
      fill(arch(-70, -18, 18, 46) + arch(64, -18, 18, 46), ink) +
      fill(arch(0, 0, 40, 62), '#E9C08E') +
      fill(arch(0, 0, 28, 52), ink)
    );
  });

interface RuinLook {
  wall?: string;
  band?: string;
  /** Whether the dome or vault still stands. */
  crowned?: boolean;
}

/** A medieval church without its roof, built in layers of brick and stone with rows of blind arches. */
export const openChurch = ({ wall = stone, band = brick, crowned = false }: RuinLook = {}): Figure =>
  figure(250, 190, (random) => {
    const broken: [number, number][] = [
      [-118, 0],
      [-118, -104],
      [-96, -122],
      [-74, -108],
      [-44, -128],
      [-10, -118],
      [18, -134],
      [52, -112],
      [86, -120],
      [112, -84],
      [118, 0],
    ];
    const id = polygon(broken);
    return (
      (crowned
        ? drum(0, -116, 60, 44, 4, wall) + fill('M-34 -158Q-24 -186 4 -186Q30 -184 34 -158Z', brick)
        : fill('M58 -110L64 -168L82 -176L96 -160L100 -100Z', wall) +
          fill('M84 -174L96 -160L100 -100L86 -100Z', shade(wall)) +
          fill(arch(76, -120, 12, 28), ink)) +
      fill(id, wall) +
      fill(bands(-118, 114, -96, 7, 15, 5), band) +
      fill(
        openings(7, -112, 90, (x) => arch(x, -58, 22, 40)),
        shade(wall, 0.5),
      ) +
      fill(
        openings(3, -84, 60, (x) => arch(x, -60, 10, 28)),
        ink,
      ) +
      fill(
        polygon([
          [92, 0],
          [90, -112],
          [112, -84],
          [118, 0],
        ]),
        shade(wall),
      ) +
      fill(arch(-52, 0, 30, 46) + arch(28, 0, 30, 46), ink) +
      courses(-110, -50, 190, 44, shade(wall, 0.3), random, { most: 0.35 })
    );
  });

/** The tall brick shell of Perushtitsa: great arches held up by nothing. */
export const redChurch = (): Figure =>
  figure(270, 230, (random) => {
    const wall = brick;
    const mass = polygon([
      [-130, 0],
      [-130, -70],
      [-112, -96],
      [-96, -92],
      [-84, -150],
      [-62, -178],
      [-50, -214],
      [-20, -222],
      [4, -196],
      [12, -150],
      [44, -142],
      [62, -178],
      [86, -170],
      [96, -110],
      [116, -96],
      [130, -50],
      [130, 0],
    ]);
    return (
      fill(mass, wall) +
      clipped(mass, courses(-124, -200, 240, 200, '#D98A60', random, { step: 8, stone: 13, most: 0.5 })) +
      fill(
        polygon([
          [-4, 0],
          [2, -190],
          [12, -150],
          [44, -142],
          [40, 0],
        ]),
        '#6E2F28',
      ) +
      fill(
        polygon([
          [96, 0],
          [92, -140],
          [96, -110],
          [116, -96],
          [130, -50],
          [130, 0],
        ]),
        '#6E2F28',
      ) +
      fill(arch(-46, 0, 76, 132), '#F0C890') +
      fill(arch(-46, 0, 60, 118), ink) +
      fill(arch(-46, 0, 40, 74), '#E9C08E') +
      fill(arch(70, 0, 42, 92), '#F0C890') +
      fill(arch(70, 0, 30, 80), ink) +
      fill(arch(-30, -156, 20, 30) + arch(-108, -36, 14, 34), ink)
    );
  });

/** A church drowned by a lake: roofless walls standing in water. */
export const sunkenChurch = (): Figure =>
  figure(260, 170, (random) => {
    const wall = paleStone;
    return (
      fill(
        'M-112 0V-92L-90 -96L-78 -132L-60 -152L-40 -128L-30 -98L40 -104L70 -96L104 -100L112 -86V0Z',
        wall,
      ) +
      courses(-108, -90, 200, 88, shade(wall, 0.28), random, { step: 11, stone: 14, most: 0.5 }) +
      fill('M76 0V-97L104 -100L112 -86V0Z', shade(wall)) +
      fill(disc(-60, -112, 9), ink) +
      fill(openings(4, -20, 76, (x) => arch(x, -32, 17, 44)) + arch(-62, 6, 32, 66), ink) +
      fill(
        openings(4, -20, 76, (x) => arch(x, -32, 8, 30)),
        '#9CC4BC',
      )
    );
  });

/** The cube of Zemen under its small blind dome. */
export const cubeChurch = (): Figure =>
  figure(
    170,
    200,
    (random) =>
      drum(0, -124, 48, 34, 3, paleStone) +
      dome(0, -158, 28) +
      fill(rect(-68, -120, 136, 120), paleStone) +
      courses(-68, -120, 116, 120, shade(paleStone, 0.26), random, { step: 12, stone: 16 }) +
      fill(rect(40, -120, 28, 120), shade(paleStone)) +
      roof(-76, 76, -118, 18, 34, random) +
      fill(
        openings(3, -62, 46, (x, i) => arch(x, 0, 28, i === 1 ? 88 : 74)),
        shade(paleStone, 0.22),
      ) +
      fill(arch(-8, 0, 18, 40) + arch(-44, -34, 9, 24) + arch(28, -34, 9, 24), ink),
  );

/** The round golden church of Preslav: a ring of niches and columns about an open middle. */
export const roundChurch = (): Figure =>
  figure(280, 170, (random) => {
    const wall = white;
    const pillars = (count: number, radius: number, foot: number, height: number, width: number) =>
      times(count, (i) => {
        const x = Math.sin(((i + 0.5) / count - 0.5) * Math.PI) * radius;
        return (
          fill(rect(x - width / 2, foot - height, width, height), wall) +
          fill(rect(x + width * 0.1, foot - height, width * 0.4, height), shade(wall)) +
          fill(rect(x - width * 0.8, foot - height - 5, width * 1.6, 6), gold)
        );
      }).join('');
    return (
      fill('M-104 -54Q0 -96 104 -54V-20H-104Z', shade(wall, 0.45)) +
      pillars(8, 92, -40, 84, 9) +
      fill('M-100 -130Q0 -152 100 -130V-120Q0 -142 -100 -120Z', gold) +
      fill(
        'M-132 0V-44Q-120 -62 -100 -56Q-78 -70 -52 -60Q-28 -74 0 -64Q28 -74 52 -60Q78 -70 100 -56Q120 -62 132 -44V0Z',
        wall,
      ) +
      courses(-126, -44, 220, 40, shade(wall, 0.3), random, { step: 9, stone: 13, most: 0.5 }) +
      fill(
        openings(6, -126, 126, (x) => arch(x, 0, 24, 36)),
        ink,
      ) +
      fill(rect(-136, -4, 272, 6), ink)
    );
  });

/** The memorial church of Pleven: a striped cube of brick and stone with a low dome between four small ones. */
export const mausoleum = (): Figure =>
  figure(210, 230, (random) => {
    const wall = cream;
    return (
      drum(-60, -126, 26, 22, 2, wall) +
      dome(-60, -148, 16, coverings.copper) +
      drum(60, -126, 26, 22, 2, wall) +
      dome(60, -148, 16, coverings.copper) +
      drum(0, -130, 84, 34, 6, wall) +
      dome(0, -164, 50, coverings.copper) +
      fill(rect(-88, -126, 176, 126), wall) +
      fill(bands(-88, 88, -118, 8, 15, 6), brick) +
      fill(rect(58, -126, 30, 126), shade(wall)) +
      fill('M-54 -126a48 48 0 0 1 96 0Z', wall) +
      fill(
        openings(3, -44, 32, (x, i) => arch(x, -122, 15, i === 1 ? 36 : 24)),
        ink,
      ) +
      roof(-94, 94, -124, 8, 6, random, coverings.copper) +
      fill(
        openings(3, -66, 54, (x) => arch(x, 0, 34, 74)),
        wall,
      ) +
      fill(
        openings(3, -66, 54, (x) => arch(x, 0, 25, 66)),
        ink,
      ) +
      fill(arch(-6, 0, 12, 34), glow)
    );
  });

/** A round-arched brick basilica without a bell tower: Saint Sofia, which named a capital. */
export const brickBasilica = (): Figure =>
  figure(320, 190, (random) => {
    const wall = brick;
    const gable = (x: number, w: number, h: number, peak: number) =>
      fill(
        polygon([
          [x - w / 2, 0],
          [x - w / 2, -h],
          [x, -h - peak],
          [x + w / 2, -h],
          [x + w / 2, 0],
        ]),
        wall,
      ) +
      courses(x - w / 2, -h, w, h, '#D98A60', random, { step: 7, stone: 12, most: 0.6 }) +
      fill(
        polygon([
          [x - w / 2 - 7, -h + 3],
          [x, -h - peak - 6],
          [x + w / 2 + 7, -h + 3],
          [x + w / 2 + 7, -h - 4],
          [x, -h - peak - 14],
          [x - w / 2 - 7, -h - 4],
        ]),
        ink,
      );
    return (
      fill(rect(20, -112, 130, 112), '#6E2F28') +
      roof(-30, 158, -112, 46, 24, random, {}, 10) +
      windows(5, 56, 148, -58, 10, 32, { round: true }) +
      cross(-56, -168, 24) +
      gable(-56, 150, 112, 44) +
      fill(arch(-56, -112, 26, 30), ink) +
      fill(arch(-56, 0, 46, 78), '#E9C08E') +
      fill(arch(-56, 0, 34, 66) + arch(-106, 0, 24, 48) + arch(-6, 0, 24, 48), ink)
    );
  });

/** The face of a tower clock, seen from close by. */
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
