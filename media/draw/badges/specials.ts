import {
  archPath,
  placeDrawing,
  drawCircle,
  clipDrawing,
  circlePath,
  fillPath,
  taperedStroke,
  strokePath,
  rectPath,
  createArray,
  drawText,
} from '../kit';
import { badgeInkColor, badgeColorsByRarity, drawEmbossedPath, drawStud, type BadgeColors } from './metal';
import { drawFacetedStar, drawMetalLion, type BadgeSymbol } from './symbols';

const { metal } = badgeColorsByRarity.legendary;
const white = '#FBF3DA';

const drawRibbon = (look: BadgeColors, text: string, y: number, width = 124) =>
  fillPath(
    `M${-width - 26} ${y - 10}H${-width + 20}V${y + 38}H${-width - 26}L${-width - 8} ${y + 14}ZM${width + 26} ${y - 10}H${width - 20}V${y + 38}H${width + 26}L${width + 8} ${y + 14}Z`,
    '#7A1F1A',
    `stroke="${badgeInkColor}" stroke-width="6" stroke-linejoin="round"`,
  ) +
  drawEmbossedPath(
    `M${-width} ${y - 22}Q0 ${y - 6} ${width} ${y - 22}V${y + 24}Q0 ${y + 40} ${-width} ${y + 24}Z`,
    look,
    5,
    look.metal[3],
  ) +
  drawText(0, y + 23, text, { size: 42, color: badgeInkColor, weight: 900, spacing: 0.04 });

const drawLaurels = (look: BadgeColors) =>
  [-1, 1]
    .map((side) =>
      placeDrawing(
        0,
        0,
        [side, 1],
        createArray(9, (i) => {
          const angle = 0.35 + i * 0.26;
          const x = Math.sin(angle) * 118;
          const y = -20 + Math.cos(angle) * 112;
          return placeDrawing(
            x,
            y,
            1,
            drawEmbossedPath(
              'M0 18Q-20 -6 0 -32Q20 -6 0 18Z',
              look,
              2,
              i % 2 ? look.metal[2] : look.metal[3],
            ),
            70 - i * 15,
          );
        }).join(''),
      ),
    )
    .join('');

/** For visiting 200 sites. */
const twoHundredSites: BadgeSymbol = (look) =>
  drawLaurels(look) +
  placeDrawing(0, -18, 0.72, drawFacetedStar(look, 8, 122, 54, 0) + drawStud(0, 0, '#C4301F', 24)) +
  drawRibbon(look, '200', 62, 84);

const fiftyThousand: BadgeSymbol = (look) => {
  const stone = (x: number, y: number, s: number, a: string, b: string, c: string) =>
    placeDrawing(
      x,
      y,
      s,
      drawEmbossedPath('M-60 -90H60L96 -44L0 70L-96 -44Z', look, 7, b) +
        fillPath('M-60 -90H0L-38 -44H-96Z', c) +
        fillPath('M60 -90L38 -44H96Z', a) +
        fillPath('M38 -44H96L0 70Z', a) +
        fillPath('M-38 -44H38L0 -90Z', white) +
        strokePath('M-96 -44H96M-38 -44L0 70L38 -44M-60 -90L-38 -44L0 -90L38 -44L60 -90', badgeInkColor, 4),
    );
  return (
    stone(-72, -30, 0.62, '#1E4A31', '#2F8B55', '#8BD0A0') +
    stone(72, -30, 0.62, '#173365', '#2F62B5', '#9CC0F0') +
    stone(0, -44, 0.92, '#76140F', '#C4301F', '#F0A080') +
    drawRibbon(look, '50 000', 58, 122)
  );
};

const church: BadgeSymbol = (look) =>
  drawEmbossedPath('M-4 -118V-146H-18V-154H-4V-164H4V-154H18V-146H4V-118Z', look, 4, look.metal[3]) +
  drawEmbossedPath('M-46 -66Q-58 -104 0 -124Q58 -104 46 -66Z', look) +
  fillPath('M8 -120Q58 -104 46 -66H20Q32 -96 8 -120Z', look.metal[1]) +
  drawEmbossedPath('M-38 -68H38V-24H-38Z', look, 6, white) +
  drawEmbossedPath('M-100 -22L-84 -44H84L100 -22Z', look, 5, '#9B2D20') +
  drawEmbossedPath('M-92 -22H92V78H-92Z', look, 6, white) +
  fillPath('M20 -68H38V-24H20ZM70 -22H92V78H70Z', '#D8C49A') +
  fillPath(createArray(4, (i) => rectPath(-92, -8 + i * 22, 162, 8)).join(''), '#C4503A') +
  fillPath(archPath(-20, -32, 11, 28) + archPath(0, -32, 11, 28) + archPath(20, -32, 11, 28), badgeInkColor) +
  [-58, 0, 58]
    .map(
      (x) =>
        `${fillPath(archPath(x, 78, 42, 74), white, `stroke="${badgeInkColor}" stroke-width="5"`)}${fillPath(archPath(x, 78, 27, 58), badgeInkColor)}`,
    )
    .join('');

/** The church of Batak, with candles for the people killed there. */
const batakChurch: BadgeSymbol = (look) => {
  const candle = (x: number, height: number) =>
    fillPath(
      `M${x} ${64 - height - 44}Q${x + 17} ${64 - height - 18} ${x + 9} ${64 - height - 4}Q${x} ${64 - height + 4} ${x - 9} ${64 - height - 4}Q${x - 17} ${64 - height - 18} ${x} ${64 - height - 44}Z`,
      '#F8D068',
      `stroke="${badgeInkColor}" stroke-width="5"`,
    ) +
    fillPath(
      `M${x} ${64 - height - 26}Q${x + 7} ${64 - height - 12} ${x} ${64 - height - 4}Q${x - 7} ${64 - height - 12} ${x} ${64 - height - 26}Z`,
      white,
    ) +
    drawEmbossedPath(`M${x - 10} ${64 - height}H${x + 10}V74H${x - 10}Z`, look, 4, '#F1DDAE');
  return (
    drawEmbossedPath('M-4 -116V-140H-14V-148H-4V-158H4V-148H14V-140H4V-116Z', look, 4, look.metal[3]) +
    drawEmbossedPath('M-88 -56L0 -118L88 -56Z', look, 6, '#6E6258') +
    drawEmbossedPath('M-74 -58H74V78H-74Z', look, 6, '#A79B88') +
    fillPath('M46 -58H74V78H46Z', '#7C7264') +
    fillPath(
      createArray(13, (i) =>
        rectPath(-68 + (i % 4) * 30 + (Math.floor(i / 4) % 2) * 10, -42 + Math.floor(i / 4) * 26, 20, 4),
      ).join(''),
      '#7C7264',
    ) +
    fillPath(archPath(0, 78, 60, 96), badgeInkColor) +
    candle(-58, 34) +
    candle(58, 34) +
    candle(0, 58)
  );
};

/** The Shipka monument with a lion over its door. */
const shipkaTower: BadgeSymbol = (look) =>
  drawEmbossedPath('M-50 60L-38 -118H38L50 60Z', look) +
  fillPath('M14 -118H38L50 60H24Z', look.metal[1]) +
  drawEmbossedPath('M-48 -140V-114H48V-140H32V-130H14V-140H-14V-130H-32V-140Z', look, 5, look.metal[3]) +
  fillPath(archPath(-22, -70, 12, 32) + archPath(0, -70, 12, 32) + archPath(22, -70, 12, 32), badgeInkColor) +
  drawEmbossedPath('M-78 58L-70 14H70L78 58Z', look, 6, look.metal[3]) +
  drawEmbossedPath('M-96 78V58H96V78Z', look, 5) +
  fillPath(archPath(0, 58, 26, 38), badgeInkColor) +
  placeDrawing(0, -20, 0.5, drawMetalLion(look)) +
  fillPath(taperedStroke(-38, -96, 1.5, 90, 4), white);

/** The lion that the rebels of 1876 wore on their caps. */
const rebelLion: BadgeSymbol = (look) =>
  placeDrawing(0, -22, 1.16, drawMetalLion(look)) + drawRibbon(look, '1876', 70, 92);

const darkEnamel: BadgeColors = { metal, enamel: '#3A2A2E', enamelDark: '#231719', enamelLight: '#5C464B' };
const violetEnamel: BadgeColors = { metal, enamel: '#4B2E7A', enamelDark: '#2E1850', enamelLight: '#7350A8' };
const blueEnamel: BadgeColors = { metal, enamel: '#2B6E9A', enamelDark: '#174A6C', enamelLight: '#559BC6' };
const greenEnamel: BadgeColors = { metal, enamel: '#2F5A3A', enamelDark: '#1D3D27', enamelLight: '#4E8058' };

/** Badges with a picture of their own, by name. */
export const specialBadges: Record<string, readonly [look: BadgeColors, symbol: BadgeSymbol]> = {
  'site-batak': [darkEnamel, batakChurch],
  'monastery-master': [violetEnamel, church],
  'v-200': [badgeColorsByRarity.legendary, twoHundredSites],
  'p-50000': [{ metal, enamel: '#1E2A55', enamelDark: '#111A38', enamelLight: '#3E4F8C' }, fiftyThousand],
  'site-shipka': [blueEnamel, shipkaTower],
  revolutionary: [greenEnamel, rebelLion],
};

const medals = {
  bronze: { metal: ['#5B2F14', '#9A5A28', '#CD8A4A', '#F3C793'], cloth: ['#2F6B45', '#F4E9CC'] },
  silver: { metal: ['#4E565E', '#8E989F', '#C6CCCE', '#FBFBF4'], cloth: ['#27539B', '#F4E9CC'] },
  gold: { metal: ['#7A4B10', '#BF8A20', '#EDC04A', '#FFF3B8'], cloth: ['#B3261C', '#F4E9CC'] },
} as const;

const numerals = { bronze: 'III', silver: 'II', gold: 'I' };

/** Draws a medal on its ribbon, centred on the origin and 600 high. */
export function drawMedal(tier: keyof typeof medals): string {
  const { metal: tones, cloth } = medals[tier];
  const look: BadgeColors = {
    metal: tones,
    enamel: cloth[0],
    enamelDark: badgeInkColor,
    enamelLight: tones[3],
  };
  const band = (side: number) => {
    const strip = `M${side * 26} 10L${side * 150} -270H${side * 40}L${side * -40} -20Z`;
    return (
      `<path d="${strip}" fill="${cloth[0]}" stroke="${badgeInkColor}" stroke-width="8" stroke-linejoin="round"/>` +
      clipDrawing(
        strip,
        strokePath(`M${side * -6} -4L${side * 96} -280`, cloth[1], 22) +
          fillPath(
            createArray(18, (i) => taperedStroke(side * (96 - i * 6) - 50, -262 + i * 15, 0, 100, 2)).join(
              '',
            ),
            badgeInkColor,
            'opacity=".28"',
          ),
      )
    );
  };
  const rim = createArray(40, (i) => {
    const a = (i / 40) * 2 * Math.PI;
    return circlePath(Math.cos(a) * 151, 96 + Math.sin(a) * 151, 5.5);
  }).join('');
  return (
    band(1) +
    band(-1) +
    drawEmbossedPath(circlePath(0, -62, 25), look, 5) +
    drawCircle(0, -62, 11, badgeInkColor) +
    drawEmbossedPath(circlePath(0, 96, 172), look, 8) +
    fillPath('M120 -26A172 172 0 0 1 -60 257Q150 220 120 -26Z', tones[1]) +
    fillPath(rim, tones[0]) +
    drawCircle(0, 96, 138, tones[1], `stroke="${badgeInkColor}" stroke-width="6"`) +
    fillPath(
      createArray(60, (i) =>
        taperedStroke(Math.cos(i * 0.1047) * 60, 96 + Math.sin(i * 0.1047) * 60, i * 0.1047, 78, 4),
      ).join(''),
      tones[2],
    ) +
    placeDrawing(0, 104, 1.02, drawLaurels(look)) +
    placeDrawing(4, 96, 0.86, drawMetalLion(look)) +
    drawEmbossedPath('M-46 214H46V254H-46Z', look, 5, cloth[0]) +
    drawText(0, 246, numerals[tier], { size: 38, color: cloth[1], weight: 900 }) +
    fillPath('M-128 50A138 138 0 0 1 -30 -34A150 150 0 0 0 -128 50Z', '#FFFDF0', 'opacity=".8"')
  );
}

export type MedalTier = keyof typeof medals;
