/*
 * Turns the name of an artifact or magic item into a picture, as a portrait or as a tall banner.
 * One table pairs a background with an object, the other holds functions that draw a person or a
 * scene. A portrait looks among the scenes first and then among the objects, which are set in
 * front of rays, while a banner reads the object table alone. For objects and banners, one random
 * source seeded from the name is passed from step to step, so the order of the calls shapes the
 * result.
 */
import type { ItemOf } from '../../items';
import { looks } from '../badges/metal';
import { regions } from '../badges/regions';
import { specials } from '../badges/specials';
import { symbols, type Symbol } from '../badges/symbols';
import { eventDrawing } from '../cards/events';
import {
  at,
  circle,
  fill,
  grain,
  palette,
  rays,
  rect,
  render,
  seeded,
  seedOf,
  svg,
  times,
  tremble,
  type Picture,
} from '../kit';
import { fir } from '../motifs/nature';
import { furCap } from '../people/headgear';
import { heroDrawing } from '../people/heroes';
import { legendDrawing } from '../people/legends';
import { grounds, portrait, type Ground } from '../people/person';
import { lyreAlone } from '../people/things';
import * as arms from './arms';
import * as folk from './folk';
import * as metalwork from './metalwork';
import type { Find } from './metalwork';
import * as wonders from './wonders';
import * as writing from './writing';

const { goldLight, madderDark } = palette;

/** A symbol from a badge, drawn in gold as an object of its own. */
const badgeSymbol =
  (symbol: Symbol, look = looks.legendary, scale = 1.62): Find =>
  () =>
    at(0, 34, scale, symbol(look));
/**
 * Each region entry holds its look first and its symbol second, the reverse of what `badgeSymbol`
 * takes, hence [1] before [0]. The table below calls this while it is being built, so a region
 * name that does not exist throws as soon as the module loads.
 */
const regionSymbol = (name: string): Find => badgeSymbol(regions[name]![1], regions[name]![0]);
const lyre: Find = () => at(0, 0, 1.62, lyreAlone, 8);
const cap: Find = (random) =>
  at(0, 214, 1.56, furCap({ band: palette.forest, sign: true, plume: true })(random));
/**
 * The symbol inside is drawn once, at load, and reused, whereas `badgeSymbol` draws its symbol
 * anew on every call.
 */
const rider: Find = metalwork.medallion(at(0, 16, 0.72, symbols.visit.legendary(looks.legendary)), '#7A1F1A');

/** Objects by the names that tables and files use, each with the background that suits it. */
const objects: Record<string, readonly [ground: Ground, find: Find]> = {
  // magic items
  'lirata-na-orfey': ['plum', lyre],
  'mechut-na-krali-marko': ['ochre', arms.mace],
  'amulet-madarski-konnik': ['sea', rider],
  'chesankov-nozhche': ['forest', arms.garlicKnife],
  'oganyat-na-perperikon': ['night', metalwork.fireBowl],
  'samodivska-riza': ['moss', folk.fairyShirt],
  'zhiva-voda': ['sky', wonders.flask('#4FB8B0', '#BFF0E4', 'life')],
  'martva-voda': ['plum', wonders.flask('#4A4263', '#8C86A8', 'death')],
  'vampirski-kol': ['blood', arms.stake],
  'yudino-ogledalo': ['indigo', wonders.mirror],
  'zduhachov-poyas': ['stone', folk.stormBelt],
  'navyashka-lyulka': ['night', folk.cradle],
  // artifacts
  'unlock-artifact': ['madder', badgeSymbol(symbols.points.epic)],
  'zlaten-riton': ['plum', metalwork.rhyton()],
  'trakiyski-riton': ['sea', metalwork.rhyton('ram')],
  'maskata na sewt III': ['sea', metalwork.mask],
  'dionisii-fire': ['forest', metalwork.fireBowl],
  'orfej-lira': ['indigo', lyre],
  'kristal-rodopski': ['forest', wonders.crystal()],
  'mech-kubrat': ['moss', metalwork.kubratSword],
  'krum-chasa': ['blood', metalwork.cup()],
  'corona-samoil': ['sea', metalwork.greatCrown('#23345A')],
  'kaloqn-ring': ['madder', metalwork.signet],
  'skiptar-simeon-veliki': ['indigo', metalwork.sceptre],
  'zlaten-medalion-preslav': [
    'blood',
    metalwork.medallion(at(0, 4, 0.74, specials['monastery-master']![1](looks.legendary))),
  ],
  glagolitsa: ['forest', writing.letterSlab],
  'krast boris-i': ['indigo', metalwork.pectoralCross],
  'baba-vid-key': ['sky', metalwork.ironKey],
  'coin-tsarevets': ['madder', metalwork.coin()],
  'istoriq-slavianobalgarska': ['ochre', writing.boundBook('ИСТОРИЯ\nСЛАВЯНО-\nБЪЛГАРСКА')],
  'rafailoviq-krast': ['sea', metalwork.carvedCross],
  'nosia-etara': ['wheat', folk.costume()],
  'narodna-nosiya-etara': ['sky', folk.costume({ dress: '#2F4F86', apron: '#3F5A36', belt: '#9B2D20' })],
  'ivan-rilski-ikona': ['indigo', folk.icon()],
  'levski-gun': ['forest', metalwork.revolver],
  'pechat-brck': ['wheat', metalwork.committeeSeal],
  shtit: ['sky', arms.roundShield],
  'chereshovo-topce': ['gold', arms.cherryCannon],
  'samarsko-zname': ['wheat', folk.samaraFlag],
  'shipka-zname': ['indigo', folk.shipkaFlag],
  orajia: ['ochre', metalwork.weapons],
  'parahod-radetski': ['sky', wonders.steamer],
  'uniforma-upalchenec': ['stone', folk.uniformCoat],
  'botev-sabya': ['madder', badgeSymbol(symbols.hero.uncommon, looks.rare)],
  'vazov-pero': ['plum', writing.quillAndInk],
  // rewards of the routes
  'bulgarski-tsare': ['madder', metalwork.greatCrown()],
  'medieval-bulgaria': [
    'moss',
    badgeSymbol(symbols.visit.rare, {
      ...looks.uncommon,
      metal: ['#6E5A3C', '#A88E66', '#D8C49A', '#F4E9CC'],
    }),
  ],
  'svetite-mesta': ['indigo', badgeSymbol(specials['monastery-master']![1])],
  'ilinden-preobrazhenie': ['blood', folk.bell],
  'pametnik-shipka': ['sky', wonders.tower],
  'levski-path': ['forest', writing.secretMap],
  'nature-wonders': ['sea', regionSymbol('pirin')],
  'thracian-heritage': ['ochre', regionSymbol('trakia')],
  'black-sea-odyssey': ['sea', regionSymbol('chernomorie')],
  'heroes-revolution': ['wheat', cap],
  'april-uprising': ['forest', badgeSymbol(specials.revolutionary![1])],
  // the five unique rewards
  'oganqt-na-shipka': ['night', badgeSymbol(regions.strandzha![1], regions.strandzha![0])],
  'pazitel-na-balgariq': ['madder', wonders.guardianLion],
  'tarnowska-korona': ['plum', metalwork.greatCrown('#2F5A3A')],
  'tears-of-rila': ['wheat', wonders.lakeTears],
  'zlatoto-na-trakite': ['sea', badgeSymbol(symbols.points.epic)],
};

/** Artifacts that show a person or a scene instead of an object. */
const scenes: Record<string, () => string> = {
  'levski-apostol': () => heroDrawing('levski'),
  // These entries are functions, so loading the module draws no person or scene; the work is done
  // when `findDrawing` calls one.
  botev: () => heroDrawing('botev'),
  'paisiy-hilendarski': () => heroDrawing('paisiy'),
  'trakijski-voyn': () => legendDrawing('thracian-priest', 5)!,
  'oborishte-scene': () => eventDrawing('oborishte-scene', 5)!,
  'botev-kozloduy': () => eventDrawing('botev-kozloduy', 5)!,
  'zalavyaneto-levski': () => eventDrawing('zalavyaneto-levski', 5)!,
};

/** The picture of an artifact in front of rays, about the origin. */
export function findDrawing(name: string): string {
  // Scenes win: a name put in both tables would show its scene and leave its object unused. A
  // scene is returned as it comes, without the ground and rays that `onRays` adds.
  const picture = scenes[name];
  if (picture) return picture();
  const known = objects[name];
  // A misspelt name stops here with an error that quotes it, instead of passing an empty drawing
  // on to the portrait.
  if (!known) throw new Error(`Nobody has dug up ${name} yet`);
  const [ground, find] = known;
  return onRays(ground, find, seedOf(name));
}

/**
 * Draws around the origin, on a background from -420 to 420 across and from -470 to 430 down. The
 * rays are handed the random source before the object, so a change to how many numbers they take
 * also changes the random details of the object.
 */
export function onRays(ground: Ground, find: Find, seed: number): string {
  const random = seeded(seed);
  const [colour, cut] = grounds[ground];
  return (
    fill(rect(-420, -470, 840, 900), colour) + fill(rays(0, 0, 150, 500, 72, 6.5, random), cut) + find(random)
  );
}

/** A magic item in its banner: glowing above a stone in a dark forest. */
function drawBanner(name: string): Picture {
  // The name must be a key of `objects`. Scene names have no entry there, and taking apart a
  // missing one throws a TypeError without the clear message of `findDrawing`.
  const [ground, find] = objects[name]!;
  const random = seeded(seedOf(name) + 1);
  const [colour, cut] = grounds[ground];
  // Shared by the front firs and the front hill, so that they merge into one silhouette.
  const dark = '#17141C';
  // Plants one fir per x in `places`, with its size picked between `low` and `high`: from 150 to
  // 330, a random value of 0.5 gives 240. The size takes its number before the fir draws its own.
  const trees = (
    places: readonly number[],
    foot: number,
    low: number,
    high: number,
    leaf: string,
    light: string,
  ) => places.map((x) => at(x, foot, 1, fir(low + random() * (high - low), leaf, light, random))).join('');
  // Later pieces cover earlier ones, so the order runs from back to front. The disc of 262 over
  // the one of 286 leaves a ring 24 wide. Both rows of firs stand lower than the top edge of the
  // hill drawn after them, which hides their feet. The front row skips the stretch from 190 to 730
  // to keep the stone and the item in view. The sparks are scattered by remainders, not by chance:
  // number 5 lands at x = 150 + 685 % 600 = 235 and y = 260 + 445 = 705.
  const drawing =
    fill(rect(0, 0, 900, 1350), colour) +
    fill(rays(450, 430, 190, 960, 96, 8, random), cut) +
    circle(450, 430, 286, cut) +
    circle(450, 430, 262, colour) +
    fill(rays(450, 430, 120, 262, 40, 7, random), cut) +
    trees(
      times(14, (i) => i * 69),
      1000,
      150,
      330,
      '#2A2530',
      '#5A5060',
    ) +
    fill('M0 960Q240 930 450 946T900 950V1350H0Z', '#2A2530') +
    `<path d="M250 1110L290 800L350 770H560L616 806L660 1110Z" fill="#6E6258" stroke="${palette.ink}" stroke-width="9" stroke-linejoin="round"/>` +
    fill('M520 770H560L616 806L660 1110H560Q580 900 520 770Z', '#4A423C') +
    fill('M290 800L350 770H560L616 806Q450 836 290 800Z', '#A99A86') +
    at(450, 560, 1.12, find(random)) +
    trees([-10, 90, 190, 730, 820, 920], 1210, 330, 560, dark, madderDark) +
    fill('M0 1120Q300 1090 450 1100T900 1104V1350H0Z', dark) +
    fill(
      times(
        20,
        (i) => `M${150 + ((i * 137) % 600)} ${260 + ((i * 89) % 560)}m-5 0a5 5 0 1 0 10 0a5 5 0 1 0 -10 0Z`,
      ).join(''),
      goldLight,
    );
  return grain(tremble(render(svg(900, 1350, drawing)), { scale: 6, frequency: 0.024 }));
}

/**
 * Any form other than 'banner' becomes a portrait. `findDrawing` gives only markup, which
 * `portrait` turns into a picture, while `drawBanner` renders its own.
 */
export const artifact = ({ artifact: name, form }: ItemOf<'artifact'>): Picture =>
  form === 'banner' ? drawBanner(name) : portrait(findDrawing(name));
