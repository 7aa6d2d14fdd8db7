import type { MediaItemOf } from '../../mediaItems';
import { badgeColorsByRarity } from '../badges/metal';
import { regionBadges } from '../badges/regions';
import { specialBadges } from '../badges/specials';
import { badgeSymbols, type BadgeSymbol } from '../badges/symbols';
import { drawHistoricEvent } from '../cards/events';
import {
  placeDrawing,
  drawCircle,
  fillPath,
  addPaperGrain,
  paletteColors,
  rayStrokes,
  rectPath,
  renderSvg,
  createRandom,
  hashToSeed,
  createSvg,
  createArray,
  wobbleEdges,
  type Picture,
} from '../kit';
import { drawFir } from '../motifs/nature';
import { furCap } from '../people/headgear';
import { drawHeroPortrait } from '../people/heroes';
import { drawCardPortrait } from '../people/legends';
import { portraitBackgrounds, renderPortrait, type PortraitBackground } from '../people/person';
import { lyreDrawing } from '../people/heldObjects';
import * as arms from './arms';
import * as folk from './folk';
import * as metalwork from './metalwork';
import type { ArtifactDrawing } from './metalwork';
import * as wonders from './wonders';
import * as writing from './writing';

const { goldLight, madderDark } = paletteColors;

/** A symbol from a badge, drawn in gold as an object of its own. */
const badgeSymbol =
  (symbol: BadgeSymbol, look = badgeColorsByRarity.legendary, scale = 1.62): ArtifactDrawing =>
  () =>
    placeDrawing(0, 34, scale, symbol(look));
const regionSymbol = (name: string): ArtifactDrawing =>
  badgeSymbol(regionBadges[name]![1], regionBadges[name]![0]);
const lyre: ArtifactDrawing = () => placeDrawing(0, 0, 1.62, lyreDrawing, 8);
const cap: ArtifactDrawing = (random) =>
  placeDrawing(0, 214, 1.56, furCap({ band: paletteColors.forest, sign: true, plume: true })(random));
const rider: ArtifactDrawing = metalwork.enamelMedallion(
  placeDrawing(0, 16, 0.72, badgeSymbols.visit.legendary(badgeColorsByRarity.legendary)),
  '#7A1F1A',
);

/** Objects by the names that tables and files use, each with the background that suits it. */
const objects: Record<string, readonly [ground: PortraitBackground, find: ArtifactDrawing]> = {
  // magic items
  'lirata-na-orfey': ['plum', lyre],
  'mechut-na-krali-marko': ['ochre', arms.markoMace],
  'amulet-madarski-konnik': ['sea', rider],
  'chesankov-nozhche': ['forest', arms.garlicKnife],
  'oganyat-na-perperikon': ['night', metalwork.fireBowl],
  'samodivska-riza': ['moss', folk.samodivaShirt],
  'zhiva-voda': ['sky', wonders.magicWaterFlask('#4FB8B0', '#BFF0E4', 'life')],
  'martva-voda': ['plum', wonders.magicWaterFlask('#4A4263', '#8C86A8', 'death')],
  'vampirski-kol': ['blood', arms.hawthornStake],
  'yudino-ogledalo': ['indigo', wonders.magicMirror],
  'zduhachov-poyas': ['stone', folk.stormFighterBelt],
  'navyashka-lyulka': ['night', folk.emptyCradle],
  // artifacts
  'unlock-artifact': ['madder', badgeSymbol(badgeSymbols.points.epic)],
  'zlaten-riton': ['plum', metalwork.goldenRhyton()],
  'trakiyski-riton': ['sea', metalwork.goldenRhyton('ram')],
  'maskata na sewt III': ['sea', metalwork.goldenMask],
  'dionisii-fire': ['forest', metalwork.fireBowl],
  'orfej-lira': ['indigo', lyre],
  'kristal-rodopski': ['forest', wonders.rhodopeCrystals()],
  'mech-kubrat': ['moss', metalwork.kubratSword],
  'krum-chasa': ['blood', metalwork.krumCup()],
  'corona-samoil': ['sea', metalwork.royalCrown('#23345A')],
  'kaloqn-ring': ['madder', metalwork.kaloyanSignetRing],
  'skiptar-simeon-veliki': ['indigo', metalwork.simeonSceptre],
  'zlaten-medalion-preslav': [
    'blood',
    metalwork.enamelMedallion(
      placeDrawing(0, 4, 0.74, specialBadges['monastery-master']![1](badgeColorsByRarity.legendary)),
    ),
  ],
  glagolitsa: ['forest', writing.glagoliticSlab],
  'krast boris-i': ['indigo', metalwork.pectoralCross],
  'baba-vid-key': ['sky', metalwork.ironKey],
  'coin-tsarevets': ['madder', metalwork.tsarCoin()],
  'istoriq-slavianobalgarska': ['ochre', writing.boundManuscript('ИСТОРИЯ\nСЛАВЯНО-\nБЪЛГАРСКА')],
  'rafailoviq-krast': ['sea', metalwork.rafailCross],
  'nosia-etara': ['wheat', folk.embroideredCostume()],
  'narodna-nosiya-etara': [
    'sky',
    folk.embroideredCostume({ dress: '#2F4F86', apron: '#3F5A36', belt: '#9B2D20' }),
  ],
  'ivan-rilski-ikona': ['indigo', folk.archedIcon()],
  'levski-gun': ['forest', metalwork.levskiRevolver],
  'pechat-brck': ['wheat', metalwork.committeeSeal],
  shtit: ['sky', arms.lionShield],
  'chereshovo-topce': ['gold', arms.cherryCannon],
  'samarsko-zname': ['wheat', folk.samaraFlag],
  'shipka-zname': ['indigo', folk.shipkaFlag],
  orajia: ['ochre', metalwork.rebelWeapons],
  'parahod-radetski': ['sky', wonders.radetzkyShip],
  'uniforma-upalchenec': ['stone', folk.volunteerUniform],
  'botev-sabya': ['madder', badgeSymbol(badgeSymbols.hero.uncommon, badgeColorsByRarity.rare)],
  'vazov-pero': ['plum', writing.quillAndInk],
  // rewards of the routes
  'bulgarski-tsare': ['madder', metalwork.royalCrown()],
  'medieval-bulgaria': [
    'moss',
    badgeSymbol(badgeSymbols.visit.rare, {
      ...badgeColorsByRarity.uncommon,
      metal: ['#6E5A3C', '#A88E66', '#D8C49A', '#F4E9CC'],
    }),
  ],
  'svetite-mesta': ['indigo', badgeSymbol(specialBadges['monastery-master']![1])],
  'ilinden-preobrazhenie': ['blood', folk.uprisingBell],
  'pametnik-shipka': ['sky', wonders.shipkaTower],
  'levski-path': ['forest', writing.committeeMap],
  'nature-wonders': ['sea', regionSymbol('pirin')],
  'thracian-heritage': ['ochre', regionSymbol('trakia')],
  'black-sea-odyssey': ['sea', regionSymbol('chernomorie')],
  'heroes-revolution': ['wheat', cap],
  'april-uprising': ['forest', badgeSymbol(specialBadges.revolutionary![1])],
  // the five unique rewards
  'oganqt-na-shipka': ['night', badgeSymbol(regionBadges.strandzha![1], regionBadges.strandzha![0])],
  'pazitel-na-balgariq': ['madder', wonders.guardianLion],
  'tarnowska-korona': ['plum', metalwork.royalCrown('#2F5A3A')],
  'tears-of-rila': ['wheat', wonders.rilaLakeTears],
  'zlatoto-na-trakite': ['sea', badgeSymbol(badgeSymbols.points.epic)],
};

/** Artifacts that show a person or a scene instead of an object. */
const scenes: Record<string, () => string> = {
  'levski-apostol': () => drawHeroPortrait('levski'),
  botev: () => drawHeroPortrait('botev'),
  'paisiy-hilendarski': () => drawHeroPortrait('paisiy'),
  'trakijski-voyn': () => drawCardPortrait('thracian-priest', 5)!,
  'oborishte-scene': () => drawHistoricEvent('oborishte-scene', 5)!,
  'botev-kozloduy': () => drawHistoricEvent('botev-kozloduy', 5)!,
  'zalavyaneto-levski': () => drawHistoricEvent('zalavyaneto-levski', 5)!,
};

/** The picture of an artifact in front of rays, about the origin. */
export function drawArtifact(name: string): string {
  const picture = scenes[name];
  if (picture) return picture();
  const known = objects[name];
  if (!known) throw new Error(`Nobody has dug up ${name} yet`);
  const [ground, find] = known;
  return drawArtifactOnRays(ground, find, hashToSeed(name));
}

export function drawArtifactOnRays(ground: PortraitBackground, find: ArtifactDrawing, seed: number): string {
  const random = createRandom(seed);
  const [color, cut] = portraitBackgrounds[ground];
  return (
    fillPath(rectPath(-420, -470, 840, 900), color) +
    fillPath(rayStrokes(0, 0, 150, 500, 72, 6.5, random), cut) +
    find(random)
  );
}

/** A magic item in its banner: glowing above a stone in a dark forest. */
function drawBanner(name: string): Picture {
  const [ground, find] = objects[name]!;
  const random = createRandom(hashToSeed(name) + 1);
  const [color, cut] = portraitBackgrounds[ground];
  const dark = '#17141C';
  const trees = (
    places: readonly number[],
    foot: number,
    low: number,
    high: number,
    leaf: string,
    light: string,
  ) =>
    places
      .map((x) => placeDrawing(x, foot, 1, drawFir(low + random() * (high - low), leaf, light, random)))
      .join('');
  const drawing =
    fillPath(rectPath(0, 0, 900, 1350), color) +
    fillPath(rayStrokes(450, 430, 190, 960, 96, 8, random), cut) +
    drawCircle(450, 430, 286, cut) +
    drawCircle(450, 430, 262, color) +
    fillPath(rayStrokes(450, 430, 120, 262, 40, 7, random), cut) +
    trees(
      createArray(14, (i) => i * 69),
      1000,
      150,
      330,
      '#2A2530',
      '#5A5060',
    ) +
    fillPath('M0 960Q240 930 450 946T900 950V1350H0Z', '#2A2530') +
    `<path d="M250 1110L290 800L350 770H560L616 806L660 1110Z" fill="#6E6258" stroke="${paletteColors.ink}" stroke-width="9" stroke-linejoin="round"/>` +
    fillPath('M520 770H560L616 806L660 1110H560Q580 900 520 770Z', '#4A423C') +
    fillPath('M290 800L350 770H560L616 806Q450 836 290 800Z', '#A99A86') +
    placeDrawing(450, 560, 1.12, find(random)) +
    trees([-10, 90, 190, 730, 820, 920], 1210, 330, 560, dark, madderDark) +
    fillPath('M0 1120Q300 1090 450 1100T900 1104V1350H0Z', dark) +
    fillPath(
      createArray(
        20,
        (i) => `M${150 + ((i * 137) % 600)} ${260 + ((i * 89) % 560)}m-5 0a5 5 0 1 0 10 0a5 5 0 1 0 -10 0Z`,
      ).join(''),
      goldLight,
    );
  return addPaperGrain(wobbleEdges(renderSvg(createSvg(900, 1350, drawing)), { scale: 6, frequency: 0.024 }));
}

export const renderArtifact = ({ artifact: name, form }: MediaItemOf<'artifact'>): Picture =>
  form === 'banner' ? drawBanner(name) : renderPortrait(drawArtifact(name));
