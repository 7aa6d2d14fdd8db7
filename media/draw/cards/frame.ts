import type { CardRarity } from '@/data/cards/cardAttributes';
import { badgeInkColor as black } from '../badges/metal';
import {
  placeDrawing,
  drawCircle,
  clipDrawing,
  drawStitches,
  fillPath,
  createStitchBorder,
  taperedStroke,
  strokePath,
  formatSvgNumber,
  paletteColors,
  polygonPath,
  rectPath,
  createRandom,
  createStitchMotif,
  createArray,
  drawText,
} from '../kit';

const { ink, madder, parchment, parchmentLight, gold } = paletteColors;

export const CARD_WIDTH = 800;
export const CARD_HEIGHT = 1200;

/** All myth cards share the material `tale`. */
export type CardMaterial = CardRarity | 'tale';

/** The colors of a card. Each rarity has a material of its own instead of a tint. */
interface Material {
  cloth: string;
  threads: readonly [string, string, string];
  metal: string;
  shine: string;
  shadow: string;
  panel: string;
  panelCut: string;
  text: string;
  accent: string;
  ribbon: string;
  ribbonCut: string;
  ribbonFold: string;
  name: string;
  spandrel: string;
  stars: number;
  /** Whether the card has a lobed arch and a carved crest. */
  noble: boolean;
}

const paperPanel = { panel: parchment, panelCut: '#DCC998', text: ink, accent: madder };
const redRibbon = { ribbon: madder, ribbonCut: '#B24434', ribbonFold: '#7A1F1A', name: parchmentLight };
const goldRibbon = { ribbonFold: '#7F5A17', name: ink };

const materials: Record<CardMaterial, Material> = {
  common: {
    ...paperPanel,
    ...redRibbon,
    cloth: '#D9C79C',
    threads: ['#6B5344', ink, '#8A6A4A'],
    metal: '#8B6B4E',
    shine: '#B99A74',
    shadow: '#5B4435',
    spandrel: '#6B5344',
    stars: 1,
    noble: false,
  },
  uncommon: {
    ...paperPanel,
    ...redRibbon,
    cloth: '#EADFC0',
    threads: [paletteColors.forest, ink, madder],
    metal: '#9C7A45',
    shine: '#CDB07A',
    shadow: '#64502C',
    spandrel: paletteColors.forest,
    stars: 2,
    noble: false,
  },
  rare: {
    ...paperPanel,
    ...redRibbon,
    cloth: '#F1E6C8',
    threads: ['#2B4379', madder, ink],
    metal: '#A9ADA6',
    shine: '#E4E6DC',
    shadow: '#5F666B',
    spandrel: '#2B4379',
    stars: 3,
    noble: false,
  },
  epic: {
    ...paperPanel,
    ...goldRibbon,
    cloth: '#43203F',
    threads: ['#E7C9A0', '#C9694A', '#B98AB0'],
    metal: gold,
    shine: '#F0DC97',
    shadow: '#7A5B1E',
    ribbon: '#C8A84E',
    ribbonCut: '#DFC474',
    spandrel: '#6A3563',
    stars: 4,
    noble: true,
  },
  legendary: {
    ...goldRibbon,
    cloth: '#231512',
    threads: ['#E0B84C', '#C23B28', '#F4E3B0'],
    metal: '#D2A93F',
    shine: '#FBE9A8',
    shadow: '#7F5A17',
    panel: paletteColors.madderDark,
    panelCut: '#84281F',
    text: '#F6E3A9',
    accent: '#FBE9A8',
    ribbon: '#D2A93F',
    ribbonCut: '#E8C765',
    spandrel: paletteColors.madderDark,
    stars: 5,
    noble: true,
  },
  mythic: {
    cloth: '#D9AE45',
    threads: ['#7A1F1A', '#3B2410', '#F9EDC0'],
    metal: '#F4E3B0',
    shine: '#FFFBEA',
    shadow: '#8A6420',
    panel: '#1B3A3F',
    panelCut: '#28555B',
    text: '#F9EDC0',
    accent: '#F0CC68',
    ribbon: parchmentLight,
    ribbonCut: '#DCC998',
    ribbonFold: '#1B3A3F',
    name: '#7A1F1A',
    spandrel: '#1B3A3F',
    stars: 6,
    noble: true,
  },
  tale: {
    cloth: '#1E2140',
    threads: ['#9FC4C8', '#8E6FB0', '#E8E2C8'],
    metal: '#B4BCC4',
    shine: '#F4F6F0',
    shadow: '#5A6274',
    panel: '#2E2A52',
    panelCut: '#413C6C',
    text: '#E8E2C8',
    accent: '#9FC4C8',
    ribbon: '#B4BCC4',
    ribbonCut: '#D8DDE0',
    ribbonFold: '#5A6274',
    name: '#1E2140',
    spandrel: '#3C3866',
    stars: 3,
    noble: true,
  },
};

/** Seeds of border patterns that differ clearly and leave some cloth visible. */
const borderSeeds = [23, 6, 33, 5, 35, 52, 36, 29, 46, 55, 61, 2, 38, 26, 21, 8, 41, 59, 48, 64];

/** All cards of a series share one border pattern. */
export const getBorderPatternSeed = (series: number) => borderSeeds[series % borderSeeds.length]!;

const drawPlate = (inset: number, radius: number, color: string) =>
  `<rect x="${inset}" y="${inset}" width="${CARD_WIDTH - 2 * inset}" height="${CARD_HEIGHT - 2 * inset}" rx="${radius}" fill="${color}"/>`;

/** Draws a metal bar along a path, with an ink outline and a highlight. */
const drawMetalBar = (path: string, { metal, shine }: Material, size: number) =>
  strokePath(path, ink, size + 7, 'stroke-linejoin="round"') +
  strokePath(path, metal, size, 'stroke-linejoin="round"') +
  strokePath(path, shine, size * 0.28, 'stroke-linejoin="round" transform="translate(-1.2 -1.2)"');

const drawStar = (outer: number, inner: number, color: string) =>
  fillPath(
    polygonPath(
      createArray(16, (i) => {
        const angle = (i / 8) * Math.PI;
        const r = i % 2 ? inner : outer;
        return [Math.sin(angle) * r, -Math.cos(angle) * r] as const;
      }),
    ),
    color,
  );

const drawRosette = (x: number, y: number, scale: number, { shine }: Material) =>
  placeDrawing(
    x,
    y,
    scale,
    drawStar(20, 11, ink) + drawStar(15.5, 7.5, shine) + drawCircle(0, 0, 4.6, madder),
  );

/** Draws an embroidered border with another motif in the corners. */
function drawBorder(seed: number, { cloth, threads }: Material): string {
  const inset = 68;
  const long = createStitchBorder(seed, 127, 4);
  const short = createStitchBorder(seed, 77, 4);
  const corner = createStitchMotif(seed + 3, 4, 3);
  const sides = [inset, CARD_HEIGHT - inset]
    .map((y) => drawStitches(short, 8, threads, CARD_WIDTH / 2, y, 'cross'))
    .join('');
  const uprights = [inset, CARD_WIDTH - inset]
    .map((x) => placeDrawing(x, CARD_HEIGHT / 2, 1, drawStitches(long, 8, threads, 0, 0, 'cross'), 90))
    .join('');
  const corners = [inset, CARD_WIDTH - inset]
    .flatMap((x) =>
      [inset, CARD_HEIGHT - inset].map(
        (y) =>
          fillPath(rectPath(x - 42, y - 42, 84, 84), cloth) + drawStitches(corner, 8, threads, x, y, 'cross'),
      ),
    )
    .join('');
  return sides + uprights + corners;
}

const frameLeft = 118;
const frameRight = CARD_WIDTH - frameLeft;
const frameTop = 118;
const frameFoot = CARD_HEIGHT - 118;
const frameMiddle = CARD_WIDTH / 2;
/** Where the picture ends and the panel with the texts begins. */
const panelTop = 806;

const windowPaths = {
  noble: `M${frameLeft} ${panelTop}V300Q${frameLeft} 232 ${frameLeft + 58} 218Q${frameLeft + 66} 150 ${frameLeft + 150} 150Q${frameMiddle - 80} 118 ${frameMiddle} 118Q${frameMiddle + 80} 118 ${frameRight - 150} 150Q${frameRight - 66} 150 ${frameRight - 58} 218Q${frameRight} 232 ${frameRight} 300V${panelTop}Z`,
  plain: `M${frameLeft} ${panelTop}V210Q${frameLeft} 196 ${frameLeft + 14} 196H${frameLeft + 70}C${frameLeft + 150} 196 ${frameLeft + 140} 118 ${frameMiddle} 118C${frameRight - 140} 118 ${frameRight - 150} 196 ${frameRight - 70} 196H${frameRight - 14}Q${frameRight} 196 ${frameRight} 210V${panelTop}Z`,
};

/** Breaks a long name into two lines of similar length, if possible not inside quotation marks. */
function breakIntoLines(name: string): string[] {
  if (name.length <= 21) return [name];
  const parts = name.split(' ');
  const pairs = createArray(parts.length - 1, (i) => [
    parts.slice(0, i + 1).join(' '),
    parts.slice(i + 1).join(' '),
  ]);
  const whole = pairs.filter(([first]) => !first!.includes('„') || first!.includes('"'));
  const longest = (pair: readonly string[]) => Math.max(...pair.map((part) => part.length));
  return (whole.length ? whole : pairs).sort((a, b) => longest(a) - longest(b))[0] ?? [name];
}

/** The width of a line at font size 1. Ж, Ш, Щ and Ю are half as wide again as other capitals. */
function measureText(row: string): number {
  let width = 0;
  for (const letter of row) {
    if (letter === ' ') width += 0.24;
    else if (/[ЖШЩЮ]/.test(letter)) width += 1.1;
    else if (/[МФ]/.test(letter)) width += 0.86;
    else width += 0.72;
  }
  return width;
}

function drawRibbon(name: string, material: Material, random: () => number): string {
  const { ribbon: cloth, ribbonCut, ribbonFold, noble } = material;
  const half = noble ? 330 : 306;
  const rows = breakIntoLines(name.toUpperCase());
  const h = rows.length > 1 ? 122 : 96;
  const y = panelTop - 12 - (rows.length > 1 ? 18 : 0);
  const fold = (side: 1 | -1) =>
    placeDrawing(
      frameMiddle,
      y,
      [side, 1],
      `<path d="M${half - 46} 22H${half + 26}L${half + 6} ${22 + h / 2}L${half + 26} ${22 + h}H${half - 46}Z" fill="${ribbonFold}" stroke="${ink}" stroke-width="7" stroke-linejoin="round"/>` +
        fillPath(`M${half - 46} ${h}L${half - 14} ${h}L${half - 46} ${h + 22}Z`, ink),
    );
  const size = Math.min(rows.length > 1 ? 46 : 60, ...rows.map((row) => (2 * half - 80) / measureText(row)));
  const text = rows
    .map((row, i) => {
      const base = y + h / 2 + size * 0.33 + (i - (rows.length - 1) / 2) * size * 1.06;
      const id = `name${i}`;
      return (
        `<defs><path id="${id}" d="M${frameMiddle - half + 20} ${formatSvgNumber(base)}Q${frameMiddle} ${formatSvgNumber(base - 16)} ${frameMiddle + half - 20} ${formatSvgNumber(base)}"/></defs>` +
        `<text font-family="Alegreya" font-weight="900" font-size="${formatSvgNumber(size)}" letter-spacing="${formatSvgNumber(size * 0.035)}" text-anchor="middle" fill="${material.name}"><textPath href="#${id}" startOffset="50%">${row}</textPath></text>`
      );
    })
    .join('');
  return (
    fold(1) +
    fold(-1) +
    `<path d="M${frameMiddle - half + 14} ${y}Q${frameMiddle} ${y - 16} ${frameMiddle + half - 14} ${y}V${y + h}Q${frameMiddle} ${y + h - 16} ${frameMiddle - half + 14} ${y + h}Z" fill="${cloth}" stroke="${ink}" stroke-width="8" stroke-linejoin="round"/>` +
    fillPath(
      createArray(22, () =>
        taperedStroke(
          frameMiddle - half + 40 + random() * (2 * half - 150),
          y + 8 + random() * (h - 22),
          -0.01,
          40 + random() * 60,
          2,
        ),
      ).join(''),
      ribbonCut,
    ) +
    text
  );
}

/** Draws the title below the ribbon, in two lines if it is long. */
function drawTitle(text: string, y: number, color: string): string {
  const rows = text.length > 34 ? breakIntoLines(text) : [text];
  const size = Math.min(36, ...rows.map((row) => 520 / (row.length * 0.46)));
  return rows
    .map((row, i) =>
      drawText(frameMiddle, y + (i - (rows.length - 1)) * size * 1.08 + (rows.length - 1) * 14, row, {
        size,
        color,
        weight: 700,
        italic: true,
      }),
    )
    .join('');
}

function drawCrest(material: Material, mythic: boolean): string {
  const { metal, shine, shadow } = material;
  const leaves = createArray(9, (i) => {
    const small = i % 2 === 1;
    const [a, b, c, d] = small ? [20, 16, 62, 82] : [25, 20, 74, 98];
    return placeDrawing(
      0,
      36,
      1,
      `<path d="M0 -20C${a} ${small ? -36 : -44} ${b} ${-c} 0 ${-d}C${-b} ${-c} ${-a} ${small ? -36 : -44} 0 -20Z" fill="${small ? shine : metal}" stroke="${ink}" stroke-width="6.5" stroke-linejoin="round"/>` +
        fillPath(taperedStroke(0, -c, Math.PI / 2, 30, 2), shadow),
      (i - 4) * 21,
    );
  }).join('');
  return placeDrawing(
    frameMiddle,
    92,
    1,
    leaves +
      `<path d="M-38 34A38 38 0 0 1 38 34Z" fill="${metal}" stroke="${ink}" stroke-width="7"/>` +
      drawCircle(0, 16, 15, ink) +
      drawCircle(0, 16, 11, mythic ? '#2F8B7A' : '#C4301F') +
      fillPath(taperedStroke(-7, 11, -0.5, 12, 2.6), '#F6E3C6'),
  );
}

export interface CardFace {
  rarity: CardMaterial;
  name: string;
  title: string;
  /** One short line: years, an era or a region. */
  smallText: string;
  /** Centred on the origin. The window shows about 564 by 690 of it. */
  picture: string;
  seed: number;
}

export function drawCardFace({ rarity, name, title, smallText, picture, seed }: CardFace): string {
  const material = materials[rarity];
  const { metal, shadow, cloth, noble, shine } = material;
  const random = createRandom(seed);
  const opening = windowPaths[noble ? 'noble' : 'plain'];
  const carving = [1, -1]
    .map((side) =>
      placeDrawing(
        frameMiddle,
        0,
        [side, 1],
        fillPath(
          createArray(9, (i) => taperedStroke(276, 124, 2.62 - i * 0.16, 60 + (i % 2) * 22, 5)).join(''),
          noble ? metal : shine,
        ) + (noble ? '' : drawCircle(262, 138, 11, shine, `stroke="${ink}" stroke-width="4"`)),
      ),
    )
    .join('');
  const grooves = createArray(46, () =>
    taperedStroke(
      frameLeft + random() * 520,
      panelTop + 20 + random() * 240,
      (random() - 0.5) * 0.08,
      40 + random() * 80,
      1.7,
    ),
  ).join('');
  const stones = noble
    ? drawCrest(material, rarity === 'mythic') +
      [frameLeft, frameRight]
        .flatMap((x) => [frameTop, frameFoot].map((y) => drawRosette(x, y, 1.55, material)))
        .join('')
    : placeDrawing(
        frameMiddle,
        112,
        1,
        `<path d="M0 -34L34 0L0 34L-34 0Z" fill="${shine}" stroke="${black}" stroke-width="7"/>` +
          fillPath('M0 -20L20 0L0 20L-20 0Z', material.spandrel) +
          fillPath(taperedStroke(-10, -1, -0.8, 14, 2.6), '#E8F0F4'),
      );
  return (
    drawPlate(6, 40, ink) +
    drawPlate(14, 34, metal) +
    drawPlate(18, 31, shadow) +
    drawPlate(24, 27, cloth) +
    drawBorder(seed, material) +
    fillPath(rectPath(frameLeft, panelTop, frameRight - frameLeft, frameFoot - panelTop), material.panel) +
    fillPath(grooves, material.panelCut) +
    fillPath(rectPath(frameLeft, frameTop, frameRight - frameLeft, panelTop - frameTop), material.spandrel) +
    carving +
    clipDrawing(opening, placeDrawing(frameMiddle, 462, 1, picture)) +
    drawMetalBar(opening, material, noble ? 11 : 8) +
    drawMetalBar(
      `M${frameLeft} ${frameTop}H${frameRight}V${frameFoot}H${frameLeft}Z`,
      material,
      noble ? 9 : 6,
    ) +
    drawRibbon(name, material, random) +
    drawTitle(title, panelTop + 144, material.text) +
    drawText(frameMiddle, panelTop + 190, smallText, {
      size: 30,
      color: material.accent,
      weight: 700,
      spacing: 0.14,
    }) +
    createArray(material.stars, (i) =>
      drawRosette(frameMiddle + (i - (material.stars - 1) / 2) * 52, panelTop + 236, 1.15, material),
    ).join('') +
    stones
  );
}
