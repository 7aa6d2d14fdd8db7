import {
  placeDrawing,
  drawCircle,
  fillPath,
  taperedStroke,
  addPaperGrain,
  mixColors,
  rectPath,
  renderSvg,
  scatterStrokes,
  createRandom,
  hashToSeed,
  outlineDrawing,
  createSvg,
  createArray,
  wobbleEdges,
  cropEdges,
  type Picture,
  type Random,
} from './kit';
import * as animals from './motifs/animals';
import * as churches from './motifs/churches';
import { inkColor, tintWithLight } from './motifs/colors';
import { combineFigures, type FigureDrawing } from './motifs/figure';
import * as fortresses from './motifs/fortresses';
import * as household from './motifs/household';
import * as monuments from './motifs/monuments';
import { drawFir, drawMountain } from './motifs/nature';
import * as plants from './motifs/plants';
import * as treasures from './motifs/treasures';
import * as vessels from './motifs/vessels';

/**
 * A banner of the home screen. The sun stands behind the logo and the dark hills behind the title. Things that belong
 * to a holiday stand on the horizon to the left and right.
 */
export interface BannerLook {
  /** The rings of the sky from the outermost to the innermost, then the sun's rays, then the sun. */
  sky: readonly [
    far: string,
    outer: string,
    middle: string,
    inner: string,
    near: string,
    beams: string,
    sun: string,
  ];
  /** The color of the mountains; `night` is the color of the ground behind the title. */
  hills: string;
  night: string;
  left?: FigureDrawing;
  right?: FigureDrawing;
  /** Draws one of the small things that fall or fly in the sky, centred on the origin. */
  air?: (random: Random) => string;
}

const dawnBanner: BannerLook = {
  sky: ['#B4503E', '#C8623F', '#DC8448', '#EBA95C', '#F3CB82', '#F8E0A6', '#F8E7B4'],
  hills: '#6A3C4C',
  night: '#1F1829',
};

const winterBanner: BannerLook = {
  sky: ['#3B5878', '#4F7390', '#7496AC', '#A3BDC6', '#CFDCD8', '#F0EEDC', '#FBF6E2'],
  hills: '#5E7896',
  night: '#18202F',
};

const springBanner: BannerLook = {
  sky: ['#3F7F86', '#5E9C90', '#8DB996', '#C2D6A0', '#EBE6B0', '#FAF2C4', '#FFF8D8'],
  hills: '#4F7A5E',
  night: '#14231F',
};

const eveningBanner: BannerLook = {
  sky: ['#2B2F5A', '#4A3F72', '#7A5486', '#B06E84', '#E0A082', '#F3CFA0', '#FBE6BC'],
  hills: '#4A3C66',
  night: '#17152A',
};

const snowflake = (random: Random) => {
  const r = 5 + random() * 8;
  return fillPath(createArray(6, (i) => taperedStroke(0, 0, (i * Math.PI) / 3, r, 1.6)).join(''), '#FFFFFF');
};
const martenitsa = () =>
  `<path d="M0 -26Q-10 -10 -12 0M0 -26Q10 -10 12 0" fill="none" stroke="#F7EBCB" stroke-width="3"/>` +
  fillPath('M-20 26L-16 2Q-12 -4 -8 2L-4 26Z', '#C8301F') +
  fillPath('M4 26L8 2Q12 -4 16 2L20 26Z', '#FBF6E6');
const oldLetter = (random: Random) =>
  `<text font-family="Alegreya" font-weight="900" font-size="${34 + Math.round(random() * 26)}" text-anchor="middle" fill="#FFF8D8">${'АБВГДЖЗИѢѪЩЮ'[Math.floor(random() * 12)]}</text>`;
const blossom = (random: Random) =>
  fillPath(
    createArray(5, (i) => taperedStroke(0, 0, i * 1.2566 + random(), 15, 5)).join(''),
    random() < 0.5 ? '#FBE3E0' : '#F6C9A6',
  ) + drawCircle(0, 0, 3, '#E8B53C');
const spark = (random: Random) =>
  fillPath(
    createArray(12, (i) =>
      taperedStroke(Math.cos(i * 0.5236) * 10, Math.sin(i * 0.5236) * 10, i * 0.5236, 20 + random() * 20, 3),
    ).join(''),
    random() < 0.5 ? '#F8E0A6' : '#F0A07A',
  );
const fallingLeaf = (random: Random) =>
  fillPath(taperedStroke(-12, 0, random() * 3, 26, 8), random() < 0.5 ? '#E39A54' : '#C9583C');

const banners: Readonly<Record<string, BannerLook>> = {
  'karlovo-banner': dawnBanner,
  'nova-godina': {
    ...winterBanner,
    sky: eveningBanner.sky,
    hills: '#3E4470',
    night: '#12142A',
    left: combineFigures([household.christmasTree(), 0]),
    right: combineFigures([household.christmasTree(), 0]),
    air: spark,
  },
  'levski-den': {
    ...winterBanner,
    left: monuments.lionMonument(),
    right: monuments.heroBust('levski'),
    air: snowflake,
  },
  'baba-marta': {
    ...springBanner,
    left: plants.leafyTree({ height: 190, width: 170, leaf: '#E9B7B0', cut: '#FBF0E6' }),
    right: animals.storkNest(110),
    air: martenitsa,
  },
  'treti-mart': { ...dawnBanner, left: monuments.shipkaFreedomTower(), right: treasures.tricolorFlag() },
  'aprilsko-vastanie': {
    ...dawnBanner,
    sky: ['#6E1A16', '#8E2A1E', '#B3452C', '#D9703C', '#F0A860', '#F8D08A', '#FBE6B4'],
    hills: '#5A2A2E',
    night: '#1F1418',
    left: vessels.wheeledCannon(),
    right: treasures.uprisingBanner(),
  },
  gergyovden: {
    ...springBanner,
    left: combineFigures([animals.sheep(), -40], [animals.sheep(), 46, 6, 0.8]),
    right: plants.leafyTree({ height: 200, width: 180 }),
    air: blossom,
  },
  '24-may': {
    ...springBanner,
    sky: ['#2E6F92', '#4F94A8', '#82B8B4', '#B9D6B4', '#E6E8BE', '#F8F3CC', '#FFFBE2'],
    hills: '#3E6A80',
    night: '#13202C',
    left: treasures.slavonicBook({ letter: 'А' }),
    right: treasures.hangingBell(),
    air: oldLetter,
  },
  'botev-den': { ...eveningBanner, left: vessels.radetzkySteamer(), right: monuments.vratsaCross() },
  enyovden: {
    ...springBanner,
    sky: ['#C8803A', '#DA9C48', '#E9BA62', '#F3D486', '#FAE8AC', '#FFF4CC', '#FFFBE4'],
    hills: '#7A7A3E',
    night: '#1E2118',
    left: plants.sunflower(170),
    right: plants.rosebush(),
    air: blossom,
  },
  saedinenie: {
    ...dawnBanner,
    left: combineFigures(
      [treasures.tricolorFlag(['#B3402C', '#F7EBCB', '#3C5F86']), -90],
      [treasures.tricolorFlag(), 90, 4],
    ),
    right: monuments.lionMonument(),
  },
  nezavisimost: {
    ...dawnBanner,
    sky: ['#7A5A24', '#A07830', '#C49A44', '#DFBC66', '#F0D890', '#FAEDB8', '#FFF8D8'],
    hills: '#6E5236',
    night: '#1F1A16',
    left: fortresses.tsarevetsHill(),
    right: churches.longTownChurch({ width: 220, height: 80, gable: true }),
  },
  buditeli: {
    ...eveningBanner,
    sky: ['#4A3A2E', '#6E5236', '#966E3E', '#C0924E', '#DFB870', '#F0D89C', '#FAEBC0'],
    hills: '#5A4438',
    night: '#1C1714',
    left: household.schoolDesk(),
    right: household.candles(),
    air: fallingLeaf,
  },
  koleda: {
    ...winterBanner,
    sky: ['#1D2A4E', '#2A3E68', '#42608A', '#7090AC', '#AFC4CC', '#F0E6C0', '#FFF4D0'],
    hills: '#3E5578',
    night: '#121828',
    left: churches.chapel(),
    right: household.christmasTree(),
    air: snowflake,
  },
};

export const isBannerName = (name: string) => name in banners;

const width = 1200;
const height = 830;
const sunX = 600;
const sunY = 205;

function renderWithLook({ sky, hills, night, left, right, air }: BannerLook, seed: number): Picture {
  const random = createRandom(seed);
  const [ground, ...rings] = sky;
  const [beams, sun] = rings.splice(4) as [string, string];
  let drawing = fillPath(rectPath(0, 0, width, height), ground);
  [560, 410, 290, 190].forEach((radius, i) => {
    const frayed = createArray(120, (k) => {
      const angle = (k / 120) * 2 * Math.PI + random() * 0.04;
      return taperedStroke(
        sunX + Math.cos(angle) * (radius - 30),
        sunY + Math.sin(angle) * (radius - 30),
        angle,
        50 + random() * 90,
        5 + random() * 3,
      );
    }).join('');
    drawing += drawCircle(sunX, sunY, radius, rings[i]!) + fillPath(frayed, rings[i]!);
  });
  drawing += fillPath(
    createArray(110, (i) => {
      const angle = (i / 110) * 2 * Math.PI + random() * 0.02;
      const start = 130 + random() * 230;
      return taperedStroke(
        sunX + Math.cos(angle) * start,
        sunY + Math.sin(angle) * start,
        angle,
        (900 - start) * (0.45 + random() * 0.55),
        4.5 * (0.6 + random() * 0.8),
      );
    }).join(''),
    beams,
  );
  drawing += drawCircle(sunX, sunY, 122, sun);
  const far = { lit: hills, shade: mixColors(hills, night, 0.45), cut: mixColors(hills, beams, 0.3) };
  const near = {
    lit: mixColors(hills, night, 0.6),
    shade: mixColors(hills, night, 0.86),
    cut: mixColors(hills, night, 0.3),
  };
  for (const [x, w, h] of [
    [60, 560, 330],
    [1140, 600, 350],
    [330, 400, 196],
    [880, 420, 206],
  ] as const)
    drawing += drawMountain(x, 450, w, left ? h * 0.72 : h, far, random);
  for (const [x, w, h] of [
    [600, 620, 196],
    [230, 600, 172],
    [980, 600, 166],
  ] as const)
    drawing += drawMountain(x, 470, w, left ? h * 0.8 : h, near, random);
  if (air)
    for (let i = 0; i < 26; i++) {
      const x = random() * width;
      const y = random() * 300;
      if (Math.hypot(x - sunX, y - sunY) > 190) drawing += placeDrawing(x, y, 1.5, air(random));
    }
  drawing += fillPath('M-10 330Q300 300 600 318T1210 322V840H-10Z', mixColors(night, hills, 0.12));
  for (let i = 0; i < 130; i++) {
    const x = random() * 1240 - 20;
    drawing += placeDrawing(
      x,
      352 + random() * 26 - Math.cos((x - 600) / 300) * 14,
      1,
      drawFir(30 + random() * 24, mixColors(night, hills, 0.12), mixColors(night, hills, 0.5), random),
    );
  }
  for (const [part, x] of [
    [left, 190],
    [right, 1010],
  ] as const) {
    if (!part) continue;
    const scale = Math.min(300 / part.width, 230 / part.height);
    drawing += placeDrawing(
      x,
      366,
      scale,
      outlineDrawing(tintWithLight(part.draw(random), '#F6E3CC'), inkColor, inkColor, 0, 5 / scale),
    );
  }
  drawing +=
    fillPath('M-10 350Q600 334 1210 350V840H-10Z', night) +
    fillPath(
      scatterStrokes(110, [0, 366, width, 796], [-0.08, 0.08], [40, 130], 2.4, random),
      mixColors(night, hills, 0.2),
    );
  for (const [x, h] of [
    [20, 430],
    [92, 320],
    [1184, 450],
    [1108, 330],
    [1046, 230],
    [158, 226],
  ] as const)
    drawing += placeDrawing(
      x,
      800,
      1,
      drawFir(left ? h * 0.72 : h, mixColors(night, '#000000', 0.4), mixColors(night, hills, 0.7), random),
    );
  return cropEdges(
    addPaperGrain(
      wobbleEdges(renderSvg(createSvg(width, height, drawing)), { scale: 6, frequency: 0.022, seed: 6 }),
    ),
    0.0125,
  );
}

export const renderHomeBanner = () => renderWithLook(dawnBanner, 14);

export const renderBanner = (name: string) => renderWithLook(banners[name] ?? dawnBanner, hashToSeed(name));
