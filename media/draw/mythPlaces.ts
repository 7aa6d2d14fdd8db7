import { CREATURES } from '@/data/myths/creatures';
import { MYSTICAL_PLACES } from '@/data/myths/places';
import type { MediaItemOf } from '../mediaItems';
import { drawCreatureWithoutBackground } from './creatures/creature';
import { mixColors, createRandom, hashToSeed, type Picture } from './kit';
import { renderScene, type SceneCrop } from './landscapes';
import { caveScene } from './landscapes/caveScene';
import { coastScene } from './landscapes/coastScene';
import { gorgeScene } from './landscapes/gorges';
import { hourColors, type HourColors } from './landscapes/hourColors';
import { openLandScene } from './landscapes/openLand';
import type { Scene } from './landscapes/scene';
import { replaceColors } from './motifs/colors';
import { combineFigures, type FigureDrawing } from './motifs/figure';
import * as fortresses from './motifs/fortresses';
import * as houses from './motifs/houses';
import * as rocks from './motifs/rocks';
import * as ruins from './motifs/ruins';
import * as vessels from './motifs/vessels';
import { getSiteMotif } from './siteMotifs';
import { renderStamp, type StampSurroundings } from './stamps';

interface MythMotif {
  figure: FigureDrawing;
  emblem?: FigureDrawing;
  scene: Scene;
  ground?: StampSurroundings;
}

/** Mythical places that have no site, or whose site is a house in a town. */
const ownMotifs: Record<string, MythMotif | undefined> = {
  'karadzhov-kamak': {
    figure: rocks.balancedRock(),
    scene: openLandScene({ behind: 'ridge', trees: 'firs', ground: 'crag', front: 'firs' }),
  },
  'sozopol-apolionia': {
    figure: combineFigures(
      [houses.revivalHouse({ width: 110, floors: 1, wall: '#8A5A3C' }), -110, 0, 0.9],
      [houses.revivalHouse({ width: 120, floors: 1, wall: '#6E4B33' }), 80],
      [houses.stoneRoofCottage({ width: 120 }), 220, 4],
    ),
    scene: coastScene({ form: 'spit', rock: 'dark', boats: [[180, 790, 1.4]] }),
  },
  'maslen-nos': {
    figure: vessels.shipwreck(),
    scene: coastScene({
      form: 'cape',
      rock: 'dark',
      boats: [],
      near: [[vessels.shipwreck(), 330, 760, 1.5]],
      size: 0.4,
    }),
  },
  'tsarevets-taen': {
    figure: fortresses.gatehouse({ wall: '#B99A74' }),
    ground: 'cave',
    scene: caveScene({ tone: 'violet', light: 'lamp', floor: 'stairs', stones: 8, size: 1.1 }),
  },
  'madara-portal': {
    figure: rocks.madaraRiderCliff(),
    emblem: rocks.madaraRider(),
    ground: 'hills',
    scene: openLandScene({ behind: 'none', trees: 'none', ground: 'steppe', front: 'none', size: 1.2 }),
  },
  'gluhite-kamani': {
    figure: rocks.rockWithNiches(),
    scene: openLandScene({ behind: 'ridge', trees: 'leaves', ground: 'steppe', front: 'leaves' }),
  },
  'kromleh-dolni-glavanak': {
    figure: rocks.stoneCircle(),
    scene: openLandScene({ behind: 'hills', trees: 'leaves', ground: 'steppe', front: 'grass', size: 1.1 }),
  },
  vratsata: {
    figure: rocks.narrowGorge({ tone: 'white' }),
    scene: gorgeScene({ rock: 'white', gap: 0.3, floor: 'road', behind: 'ridge', size: 0.8 }),
  },
  'kaleto-mezdra': {
    figure: combineFigures(
      [fortresses.fortressWall(330, { height: 70, ruined: true }), 0],
      [fortresses.fortressTower({ width: 70, height: 130, top: 'ruin' }), -110],
      [fortresses.gatehouse(), 70, 4, 0.6],
    ),
    scene: openLandScene({ behind: 'hills', trees: 'leaves', ground: 'hill', front: 'leaves' }),
  },
  'bozhiya-most': {
    figure: rocks.naturalRockBridge({ tone: 'grey', width: 520, height: 260 }),
    scene: openLandScene({ behind: 'hills', trees: 'leaves', ground: 'lake', front: 'leaves', size: 1.15 }),
  },
  'patriarshia-tarnovo': {
    figure: fortresses.tsarevetsHill(),
    scene: openLandScene({ behind: 'ridge', trees: 'leaves', ground: 'lake', front: 'firs', size: 1.3 }),
  },
  'pliska-proklyatie': {
    figure: ruins.ruinedColonnade({ count: 7, width: 380, height: 170 }),
    scene: openLandScene({ behind: 'plain', trees: 'none', ground: 'dig', front: 'grass', size: 1.1 }),
  },
};

const getMythicalPlace = (slug: string) =>
  MYSTICAL_PLACES.find((place) => place.slug === slug) ?? MYSTICAL_PLACES[0]!;

function getMythMotif(slug: string): MythMotif {
  const own = ownMotifs[slug];
  if (own) return own;
  const { figure, emblem, scene, stamp } = getSiteMotif(getMythicalPlace(slug).ntoId);
  return { figure, emblem, scene, ground: stamp[0] };
}

/** Draws the creature of a place for the night sky, in the few colors of the night. */
function drawApparition(slug: string): string {
  const { sky } = hourColors.legend;
  const [, dark, , pale] = sky;
  const lightness = (color: string) => {
    const [r, g, b] = [1, 3, 5].map((i) => parseInt(color.slice(i, i + 2), 16));
    return (0.3 * r! + 0.59 * g! + 0.11 * b!) / 255;
  };
  return replaceColors(drawCreatureWithoutBackground(slug), (color) =>
    mixColors(dark!, mixColors(pale!, '#F3E6C2', 0.35), lightness(color) * 0.95),
  );
}

/** Pages show the upper 71 % of a banner. The myths tab shows the picture as a square. */
const frames: Record<'picture' | 'banner', SceneCrop> = {
  picture: [150, 0, 900, 900],
  banner: [200, 40, 800, 1180],
};

/** Places drawn without the traveller. He would stand so close to the edge that a narrow picture cuts him off. */
const withoutTraveller = new Set(['prohodna', 'rupite-vanga', 'shiroka-laka']);

const stampGrounds: Partial<Record<StampSurroundings, StampSurroundings>> = {
  rays: 'night',
  summit: 'night',
  field: 'night',
  street: 'night',
};

/** Draws a mythical place by night, as a part of other pictures. */
export function drawMythicalPlace(slug: string): string {
  const { scene, figure } = getMythMotif(slug);
  const hour = { ...hourColors.legend, apparition: drawApparition(getMythicalPlace(slug).creatureSlug) };
  return scene({ hour, random: createRandom(hashToSeed(slug)), subject: figure });
}

/** Pictures and stamps of mythical places show the real site of the myth by night. */
export const mythPlaceRenderers = {
  mythPlace: ({ place, form }: MediaItemOf<'mythPlace'>): Picture => {
    const { scene, figure } = getMythMotif(place);
    const hour: HourColors = {
      ...hourColors.legend,
      apparition: drawApparition(getMythicalPlace(place).creatureSlug),
      hidesTraveller: withoutTraveller.has(place),
    };
    return renderScene(scene, figure, hour, hashToSeed(place), frames[form]);
  },
  mythStamp: ({ place: slug }: MediaItemOf<'mythStamp'>): Picture => {
    const place = getMythicalPlace(slug);
    const { figure, emblem = figure, ground = 'night' } = getMythMotif(slug);
    const creature = CREATURES.find((known) => known.slug === place.creatureSlug);
    return renderStamp({
      title: place.nameBg.toUpperCase(),
      place: `${creature?.nameBg.replace(/ \(.*/, '') ?? 'Легенда'} · ${place.region}`.toUpperCase(),
      figure: emblem,
      ground: stampGrounds[ground] ?? ground,
      ink: 'plum',
      outline: 'star',
      seed: hashToSeed(slug) % 997,
    });
  },
};
