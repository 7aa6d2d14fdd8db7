/** Writes the pictures and sounds that are bundled with the app into assets/. Run it after changing one of them. */
import { mkdir, writeFile } from 'node:fs/promises';
import { basename, dirname } from 'node:path';
import { iconRenderers } from './draw/iconRenderers';
import { renderAdaptiveIcon, renderAppIcon, renderLogo, renderLogoStar } from './draw/interface/logo';
import { renderHomeBanner } from './draw/banners';
import { renderLinkPreview } from './draw/papers';
import { renderParchment } from './draw/interface/renderParchment';
import {
  renderStitchedBand,
  renderCardBackDesign,
  renderInkStrokeEdge,
  heroCardBackDesign,
  renderWoodPanel,
  renderSunburst,
} from './draw/interface/surfaces';
import { renderBadge } from './draw/badges/badge';
import { renderLevelFigure } from './draw/levels';
import { renderLockedCreature, renderLockedHero, renderLockedItem, renderLockedPlace } from './draw/locked';
import { objectRenderers } from './draw/objectRenderers';
import { renderArtifact } from './draw/treasure/artifacts';
import { renderCardBack } from './draw/cards/renderCardBack';
import { renderCreature } from './draw/creatures/creature';
import { renderOnboardingShield } from './draw/shieldAndFlasks';
import { encodePicture, paletteColors, type EncodingOptions, type Picture } from './draw/kit';
import { makeSound } from './sound';

const specialBadge = (name: string) =>
  renderBadge({ kind: 'badge', type: 'special', rarity: 'legendary', name });

const SMALL_PICTURE: EncodingOptions = { width: 360, quality: 74 };
type Entry = readonly [draw: () => Picture, encoding?: EncodingOptions];

const objectPictures = (folder: string, names: readonly string[]): Record<string, Entry> =>
  Object.fromEntries(
    names.map((name) => [`${folder}/${name}.webp`, [objectRenderers[name]!, SMALL_PICTURE]]),
  );

const artifactPictures = (folder: string, names: readonly string[]): Record<string, Entry> =>
  Object.fromEntries(
    names.map((name) => [
      `${folder}/${name}.webp`,
      [() => renderArtifact({ kind: 'artifact', artifact: name, form: 'picture' }), SMALL_PICTURE],
    ]),
  );

const warriorFolder = 'assets/images/level/skins/warrior';

/** The icons of the rewards for a check-in. They are bundled, because a check-in also works offline. */
const rewardIcon = (icon: string) => [iconRenderers[icon]!, { width: 180, quality: 74 }] as const;

const pictures: Record<string, Entry> = {
  'assets/icon.png': [() => renderAppIcon(1024)],
  'assets/splash-icon.png': [renderLogo],
  'assets/images/adaptive-icon.png': [() => renderAdaptiveIcon(1024)],
  // Phones replace the colors of a notification icon, so only its outline matters.
  'assets/images/notification.png': [() => renderLogoStar(96, '#FFFFFF')],
  'assets/images/favicon.png': [renderLogo, { width: 64 }],
  // Not a WebP: some messengers do not show those.
  'public/preview.png': [renderLinkPreview],
  'assets/images/logo.webp': [renderLogo, { quality: 60 }],
  'assets/images/parchment.webp': [renderParchment, { quality: 50 }],
  'assets/images/band.webp': [
    () => renderStitchedBand([paletteColors.gold, paletteColors.madderLight, paletteColors.parchment]),
    { quality: 90 },
  ],
  'assets/images/cut-edge.webp': [renderInkStrokeEdge, { width: 800 }],
  'assets/images/rays.webp': [() => renderSunburst('#D2B778'), { width: 800 }],
  'assets/images/rays-dark.webp': [() => renderSunburst('#6E4B2C'), { width: 800 }],
  'assets/images/panel.webp': [renderWoodPanel, { width: 720, quality: 60 }],
  'assets/images/card-back.webp': [
    () => renderCardBackDesign(heroCardBackDesign),
    { width: 500, quality: 76 },
  ],
  'assets/images/home-banner.webp': [renderHomeBanner, { width: 1080, quality: 72 }],
  'assets/images/star.webp': [() => renderLogoStar(168, paletteColors.madder), { quality: 90 }],
  'assets/images/badges/batak-massacre.webp': [() => specialBadge('site-batak'), { width: 400 }],
  'assets/images/badges/badge-monastery-master.webp': [
    () => specialBadge('monastery-master'),
    { width: 400 },
  ],
  'assets/images/badges/badge-full-set-200.webp': [() => specialBadge('v-200'), { width: 400 }],
  'assets/images/badges/badge-points-50000.webp': [() => specialBadge('p-50000'), { width: 400 }],
  'assets/images/onboarding-shield.webp': [renderOnboardingShield, { width: 560, quality: 78 }],
  'assets/images/cards/card-back.webp': [
    () => renderCardBack({ kind: 'cardBack', series: 'heroes' }),
    { width: 400, quality: 70 },
  ],
  'assets/images/heroes/hero-silhouette.webp': [renderLockedHero, SMALL_PICTURE],
  'assets/images/myths/locked-creature.webp': [renderLockedCreature, SMALL_PICTURE],
  'assets/images/myths/locked-item.webp': [renderLockedItem, SMALL_PICTURE],
  'assets/images/myths/locked-mirror.webp': [renderLockedPlace, SMALL_PICTURE],
  ...objectPictures('assets/images', ['hotel-icon', 'restaurant-icon', 'wine-icon']),
  'assets/images/hotel-stamp.webp': [
    objectRenderers['hotel-stamp']!,
    { width: 440, quality: 40, alphaQuality: 30 },
  ],
  'assets/images/restaurant-stamp.webp': [
    objectRenderers['restaurant-stamp']!,
    { width: 440, quality: 40, alphaQuality: 30 },
  ],
  'assets/images/country-map.webp': [objectRenderers['country-map']!, { width: 1080, quality: 74 }],
  'assets/images/summits.webp': [objectRenderers.summits!, { width: 1080, quality: 70 }],
  'assets/images/shop/booster-x2-reveal.webp': [
    objectRenderers['booster-x2-reveal']!,
    { width: 720, quality: 76 },
  ],
  'assets/images/walker.webp': [objectRenderers.walker!],
  ...objectPictures('assets/images/shop', ['booster-x2']),
  ...artifactPictures('assets/images/artifacts', [
    'levski-apostol',
    'trakijski-voyn',
    'bulgarski-tsare',
    'medieval-bulgaria',
    'svetite-mesta',
    'ilinden-preobrazhenie',
    'pametnik-shipka',
    'levski-path',
    'nature-wonders',
    'paisiy-hilendarski',
    'thracian-heritage',
    'black-sea-odyssey',
    'heroes-revolution',
  ]),
  ...artifactPictures('assets/images/Nagradi/UNIQUE-AR', [
    'oganqt-na-shipka',
    'pazitel-na-balgariq',
    'tarnowska-korona',
    'tears-of-rila',
    'zlatoto-na-trakite',
  ]),
  ...Object.fromEntries(
    ['nav', 'cherniq-starec'].flatMap((slug) => {
      const folder = `assets/images/myths/monster/${slug}`;
      const banner = slug === 'nav' ? 'nav-banner' : slug;
      return [
        [
          `${folder}/${slug}-glavna.webp`,
          [() => renderCreature({ kind: 'creature', creature: slug, form: 'portrait' }), SMALL_PICTURE],
        ],
        [
          `${folder}/${banner}.webp`,
          [
            () => renderCreature({ kind: 'creature', creature: slug, form: 'banner' }),
            { width: 720, quality: 68 },
          ],
        ],
      ];
    }),
  ),
  [`${warriorFolder}/preview.webp`]: [() => renderLevelFigure(9, 'warrior'), { width: 440 }],
  ...Object.fromEntries(
    [1, 2, 3, 4, 5, 6, 7, 8, 9].map((level) => [
      `${warriorFolder}/level-${level}.webp`,
      [() => renderLevelFigure(level, 'warrior'), { width: 480 }],
    ]),
  ),
  'assets/images/rewards/artifact.webp': rewardIcon('ar-nagradi'),
  'assets/images/rewards/hero.webp': rewardIcon('geroj'),
  'assets/images/rewards/card.webp': rewardIcon('karti na geroite'),
  'assets/images/rewards/badge.webp': rewardIcon('znachki'),
  'assets/images/rewards/poem.webp': rewardIcon('poeziq'),
  'assets/images/rewards/song.webp': rewardIcon('pesen'),
  'assets/images/rewards/mission.webp': rewardIcon('misii'),
};

/** Bundled, because the slot machine also works offline. */
const sounds = ['assets/audio/slot-reveal.mp3'];

async function write(): Promise<void> {
  const filters = process.argv.slice(2);
  const files: [path: string, make: () => Promise<Buffer>][] = [
    ...Object.entries(pictures).map(([path, [draw, encoding]]): (typeof files)[number] => [
      path,
      () => encodePicture(draw(), path.endsWith('.png') ? 'png' : 'webp', encoding),
    ]),
    ...sounds.map((path): (typeof files)[number] => [
      path,
      () => makeSound({ kind: 'sound', table: '', key: '', name: basename(path, '.mp3') }),
    ]),
  ];
  for (const [path, make] of files) {
    if (filters.length && !filters.some((filter) => path.includes(filter))) continue;
    const body = await make();
    await mkdir(dirname(path), { recursive: true });
    await writeFile(path, body);
    console.log(`${path} ${Math.round(body.length / 1024)} KB`);
  }
}

void write();
