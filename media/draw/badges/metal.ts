import {
  drawCircle,
  clipDrawing,
  circlePath,
  drawStitches,
  fillPath,
  createStitchBorder,
  taperedStroke,
  strokePath,
  formatSvgNumber,
  polygonPath,
  rectPath,
  createArray,
  type Point,
} from '../kit';
import type { Rarity } from '../../mediaItems';

export const badgeInkColor = '#241512';

/** Four tones of the metal from dark to light, and three of the enamel inside the rim. */
export interface BadgeColors {
  metal: readonly [string, string, string, string];
  enamel: string;
  enamelDark: string;
  enamelLight: string;
}

export const badgeColorsByRarity: Record<Rarity, BadgeColors> = {
  common: {
    metal: ['#5A3A24', '#8C5E3A', '#B98252', '#E2B483'],
    enamel: '#5B6B52',
    enamelDark: '#3F4C3A',
    enamelLight: '#7B8C6E',
  },
  uncommon: {
    metal: ['#4B4A2A', '#7E7A42', '#ADA45E', '#DCD596'],
    enamel: '#2F6B45',
    enamelDark: '#1E4A31',
    enamelLight: '#4E9163',
  },
  rare: {
    metal: ['#4E565E', '#88929A', '#BFC6C8', '#F3F4EC'],
    enamel: '#27539B',
    enamelDark: '#173365',
    enamelLight: '#4C7FC9',
  },
  epic: {
    metal: ['#6B4A18', '#A67C2C', '#D3AD4F', '#F8E6A4'],
    enamel: '#6B2C6E',
    enamelDark: '#451A49',
    enamelLight: '#985299',
  },
  legendary: {
    metal: ['#7A4B10', '#B9811F', '#E6B73C', '#FFF0B0'],
    enamel: '#B3261C',
    enamelDark: '#76140F',
    enamelLight: '#DC5A3C',
  },
};

/** Each rarity has an outline of its own, since an outline is recognised before any detail. */
const outlines: Record<Rarity, (angle: number) => number> = {
  common: () => 1,
  uncommon: (a) => 0.955 + 0.07 * Math.abs(Math.cos(a * 6)),
  rare: (a) => 0.9 + 0.13 * Math.pow(Math.abs(Math.cos(a * 4)), 0.6),
  epic: (a) => 0.86 + 0.2 * Math.pow(Math.abs(Math.cos(a * 2)), 1.4),
  legendary: (a) => {
    const ray = ((((a / (2 * Math.PI)) * 16) % 1) + 1) % 1;
    return 0.86 + 0.22 * Math.abs(ray - 0.5) * 2;
  },
};

const radii: Record<Rarity, { outer: number; bowl: number }> = {
  common: { outer: 222, bowl: 190 },
  uncommon: { outer: 222, bowl: 190 },
  rare: { outer: 226, bowl: 184 },
  epic: { outer: 224, bowl: 190 },
  legendary: { outer: 228, bowl: 176 },
};

type Ring = readonly Point[];
const RING_POINTS = 192;

const createRing = (rarity: Rarity, radius: number): Ring =>
  createArray(RING_POINTS, (i) => {
    const angle = (i / RING_POINTS) * 2 * Math.PI;
    const r = outlines[rarity](angle) * radius;
    return [Math.sin(angle) * r, -Math.cos(angle) * r] as const;
  });

/** The index of a tone in `BadgeColors.metal`, for light from about -1.35 to 1.35. */
function getToneIndex(light: number): number {
  if (light > 0.72) return 3;
  if (light > 0.1) return 2;
  return light > -0.55 ? 1 : 0;
}

/** Draws a ring of flat facets. The angle to the light decides which tone of the metal each one has. */
function drawFacets(outer: Ring, inner: Ring, metal: BadgeColors['metal'], slope: 1 | -1, size = 4): string {
  const byTone = ['', '', '', ''];
  for (let i = 0; i < RING_POINTS; i += size) {
    const angle = ((i + size / 2) / RING_POINTS) * 2 * Math.PI - Math.PI / 2;
    const light = Math.cos(angle + 2.2) * slope + 0.35 * Math.cos(3 * angle + 0.6);
    const edge = createArray(size + 1, (k) => (i + k) % RING_POINTS);
    byTone[getToneIndex(light)] += polygonPath([
      ...edge.map((k) => outer[k]!),
      ...edge.reverse().map((k) => inner[k]!),
    ]);
  }
  return byTone
    .map(
      (path, tone) =>
        path && `<path d="${path}" fill="${metal[tone]}" stroke="${metal[tone]}" stroke-width="1"/>`,
    )
    .join('');
}

/** Draws a path as embossed metal: a dark edge below right, a light edge above left, and the face on top. */
export const drawEmbossedPath = (path: string, { metal }: BadgeColors, width = 7, face = metal[2]) =>
  `<path d="${path}" fill="${badgeInkColor}" stroke="${badgeInkColor}" stroke-width="${width + 6}" stroke-linejoin="round"/>` +
  `<path d="${path}" transform="translate(3.5 4)" fill="${metal[0]}" stroke="${metal[0]}" stroke-width="2"/>` +
  `<path d="${path}" transform="translate(-2.5 -3)" fill="${metal[3]}" stroke="${metal[3]}" stroke-width="2"/>` +
  fillPath(path, face);

export const drawStud = (x: number, y: number, color: string, r = 9.5) =>
  drawCircle(x, y, r + 3.5, badgeInkColor) +
  drawCircle(x, y, r, color) +
  drawCircle(x - r / 3, y - r / 3, r * 0.32, '#FFFFFF');

/** Draws a badge around `drawing`, which stands inside the rim on an embroidered strip. */
export function drawBadge(rarity: Rarity, look: BadgeColors, seed: number, drawing: string): string {
  const { outer, bowl } = radii[rarity];
  const { metal, enamel, enamelDark, enamelLight } = look;
  const edge = createRing(rarity, outer);
  const crest = createRing(rarity, outer - 16);
  const lip = createRing('common', bowl);
  const glass = bowl - 12;
  const r = glass - 3;
  const ornaments: Record<Rarity, () => string> = {
    common: () => rope,
    uncommon: () => rope,
    rare: () => studs(8),
    epic: () => studs(4),
    legendary: () =>
      fillPath(
        createArray(32, (i) => {
          const a = (i / 32) * 2 * Math.PI;
          return taperedStroke(Math.cos(a) * 180, Math.sin(a) * 180, a, i % 2 ? 18 : 38, i % 2 ? 2.6 : 3.6);
        }).join(''),
        metal[0],
      ),
  };
  const rope = fillPath(
    createArray(60, (i) => {
      const a = (i / 60) * 2 * Math.PI;
      return taperedStroke(Math.cos(a) * 191, Math.sin(a) * 191, a + 0.75, 18, 3);
    }).join(''),
    badgeInkColor,
    'opacity=".75"',
  );
  const studs = (count: number) =>
    createArray(count, (i) => {
      const a = (i / count) * 2 * Math.PI - Math.PI / 2;
      return drawStud(Math.cos(a) * 203, Math.sin(a) * 203, enamelLight);
    }).join('');
  const engraved = createArray(48, (i) => {
    const a = (i / 48) * 2 * Math.PI;
    return taperedStroke(Math.cos(a) * 30, 10 + Math.sin(a) * 30, a, 170, 4.6);
  }).join('');
  return (
    `<path d="${polygonPath(edge)}" fill="${badgeInkColor}" stroke="${badgeInkColor}" stroke-width="12" stroke-linejoin="round"/>` +
    drawFacets(edge, crest, metal, 1) +
    drawFacets(crest, lip, metal, -1, rarity === 'legendary' ? 6 : 4) +
    ornaments[rarity]() +
    strokePath(polygonPath(lip), badgeInkColor, 6) +
    drawFacets(lip, createRing('common', bowl - 10), metal, 1) +
    drawCircle(0, 0, glass, enamel, `stroke="${badgeInkColor}" stroke-width="6"`) +
    clipDrawing(
      circlePath(0, 0, r),
      fillPath(engraved, enamelLight, 'opacity=".55"') +
        // the rim throws a shadow from above left
        fillPath(
          `M-200 -200H200V200H-200ZM${formatSvgNumber(-r + 9)} 12a${r} ${r} 0 1 0 ${2 * r} 0a${r} ${r} 0 1 0 ${-2 * r} 0Z`,
          enamelDark,
          'fill-rule="evenodd"',
        ) +
        fillPath(rectPath(-200, 84, 400, 120), enamelDark) +
        drawStitches(createStitchBorder(seed, 39, 3, 2), 8.5, [metal[3], metal[2]], 0, 118, 'cross'),
    ) +
    drawing +
    // a highlight on the enamel
    fillPath(
      `M${formatSvgNumber(-r * 0.86)} -34A${formatSvgNumber(r * 0.92)} ${formatSvgNumber(r * 0.92)} 0 0 1 ${formatSvgNumber(-r * 0.2)} ${formatSvgNumber(-r * 0.9)}A${formatSvgNumber(r * 1.02)} ${formatSvgNumber(r * 1.02)} 0 0 0 ${formatSvgNumber(-r * 0.86)} -34Z`,
      '#FFF8E0',
      'opacity=".75"',
    )
  );
}
