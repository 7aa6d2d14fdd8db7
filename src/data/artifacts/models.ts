import { getOwnEntry } from '../getOwnEntry';

/** How the AR views show a model. */
export interface ARConfig {
  /** In metres, as `distance`. */
  height: number;
  distance: number;
  /** In radians per second. */
  rotateSpeed: number;
  /** The model stands on the ground. By default it floats. */
  groundLevel: boolean;
}

/** A model that AR places at a geographic position. */
export interface GeoARModel {
  modelPath: string;
  scale: readonly [x: number, y: number, z: number];
}

/**
 * The models in the order of the gallery. Next to each file there is a detailed version in the folder "high", and a
 * small one in "low".
 */
export const ARTIFACT_MODELS: Readonly<Record<string, string>> = {
  'bust-sevt-iii': 'assets/images/artifacts/svet-iii.glb',
  'zlaten-riton': 'assets/images/artifacts/riton.glb',
  'dionisii-fire': 'assets/images/artifacts/ogan-perperikon.glb',
  'orfej-lira': 'assets/images/artifacts/lira-orfej.glb',
  'rodopski-kristal': 'assets/images/artifacts/rodopski-kristal.glb',
  'trakijski-jrec': 'assets/images/artifacts/trakiiski-voin.glb',
  'mech-kubrat': 'assets/images/artifacts/mech-kubrat.glb',
  'krumova-chasha': 'assets/images/artifacts/chasha-krum.glb',
  'tsar-samuil-korona': 'assets/images/artifacts/korona-samoil.glb',
  'prasten-kaloyan': 'assets/images/artifacts/prasten-kaloian.glb',
  'skiptar-simeon': 'assets/images/artifacts/skiptar-simeon.glb',
  'preslav-zlatna-tsarkva': 'assets/images/artifacts/medalion-preslav.glb',
  glagolitsa: 'assets/images/artifacts/glagolica.glb',
  'krast-boris-i': 'assets/images/artifacts/krast-boris.glb',
  'baba-vida-kluch': 'assets/images/artifacts/baba-vida-key.glb',
  'coin-tsar-ivan-asen': 'assets/images/artifacts/moneta-ivan-asen.glb',
  'istoriq-slawqnobylgarska': 'assets/images/artifacts/dozezod-slavqnobalgarska.glb',
  'rafailov-krast': 'assets/images/artifacts/rafailov-krast.glb',
  'narodna-nosiya': 'assets/images/artifacts/nosiq-jeravna.glb',
  'ivan-rilski-ikona': 'assets/images/artifacts/ivan-rilski-ikona.glb',
  'levski-pistolet': 'assets/images/artifacts/pistolet-apostola.glb',
  'levski-apostol': 'assets/images/artifacts/levski-apostol.glb',
  'pechat-BRCK': 'assets/images/artifacts/pechat-na-BRCK.glb',
  shtit: 'assets/images/artifacts/shtit.glb',
  'oborishte-scene': 'assets/images/artifacts/oborishte-scena.glb',
  'botev-kozloduy': 'assets/images/artifacts/scena-botev-kozlodui.glb',
  'zalavyaneto-levski': 'assets/images/artifacts/zalavqneto-levski.glb',
  'batak-scene': 'assets/images/artifacts/batak-scene.gltf',
  'chereshova-topka': 'assets/images/artifacts/chereshovo-topche.glb',
  'samarsko-zname': 'assets/images/artifacts/samarsko-zname.glb',
  'rev-orajia': 'assets/images/artifacts/rev-orajia.glb',
  'radetzky-korab': 'assets/images/artifacts/korab-radecki.glb',
  'uniforma-opalchenec': 'assets/images/artifacts/uniforma-opalchenec.glb',
  botev: 'assets/images/artifacts/botev.glb',
  'botev-sabya': 'assets/images/artifacts/botev-sabia.glb',
  'vazov-pero': 'assets/images/artifacts/vazov-pero.glb',
};

/** Models without a version in the folder "low". */
const NO_LOW_VARIANT_SLUGS: ReadonlySet<string> = new Set([
  'coin-tsar-ivan-asen',
  'ivan-rilski-ikona',
  'shtit',
  'zalavyaneto-levski',
  'batak-scene',
]);

export const UNIQUE_REWARD_MODELS: Readonly<Record<string, string>> = {
  'pazitel-na-balgariq': 'assets/images/Nagradi/UNIQUE/paziteliat-na-balgariq.glb',
  'oganqt-na-shipka': 'assets/images/Nagradi/UNIQUE/oganiat-na-shipka.glb',
  'zlatoto-na-trakite': 'assets/images/Nagradi/UNIQUE/trakiisko-sakrovishte.glb',
  'tarnovska-korona': 'assets/images/Nagradi/UNIQUE/tarnovska korona.glb',
  'salzata-na-rila': 'assets/images/Nagradi/UNIQUE/salzata-na-rila.glb',
};

/** By route id, in the order of the gallery. */
export const ROUTE_REWARD_MODELS: Readonly<Record<string, string>> = {
  'bulgarian-tsars': 'assets/images/Nagradi/missions/balgarski-care.glb',
  'medieval-bulgaria': 'assets/images/Nagradi/missions/kreposti-balgaria.glb',
  monasteries: 'assets/images/Nagradi/missions/sveti-mesta-balgariq.glb',
  'ilinden-preobrazhenie': 'assets/images/Nagradi/missions/ilindensko-preobr-vastanie.glb',
  'liberation-war': 'assets/images/Nagradi/missions/rusko-turska-voina.glb',
  'levski-path': 'assets/images/Nagradi/missions/patia-levski.glb',
  'nature-wonders': 'assets/images/Nagradi/missions/chudesa-balgariq.glb',
  revival: 'assets/images/Nagradi/missions/balgarsko vazrajdane.glb',
  'thracian-heritage': 'assets/images/Nagradi/missions/mistichen-svqt-trakite.glb',
  'black-sea-odyssey': 'assets/images/Nagradi/missions/chernomorska-odisea.glb',
  'heroes-revolution': 'assets/images/Nagradi/missions/haiduti-revol-shipka.glb',
  'april-uprising': 'assets/images/Nagradi/missions/aprilsko-vastanie.glb',
};

export const CREATURE_AR_MODELS: Readonly<Record<string, string>> = {
  zmeyitsa: 'assets/images/artifacts/zmejca.glb',
  'sura-lamia': 'assets/images/artifacts/sura-lamia.glb',
  samodiva: 'assets/images/artifacts/samodiva.glb',
  karakondjul: 'assets/images/artifacts/karakondjul.glb',
  lamya: 'assets/images/artifacts/lamia.glb',
  talasam: 'assets/images/artifacts/bolyarin-carevets.glb',
  hala: 'assets/images/artifacts/hala.glb',
  hades: 'assets/3d/myths/hades.glb',
  zmey: 'assets/images/artifacts/zmej.glb',
  bolyarin: 'assets/images/artifacts/bolyarin-carevets.glb',
  vampir: 'assets/3d/myths/vampir.glb',
  yuda: 'assets/3d/myths/yuda.glb',
};

export const ITEM_AR_MODELS: Readonly<Record<string, string>> = {
  'lirata-na-orfey': 'assets/images/artifacts/myths/orfej-arfa.glb',
};

export const NTO_GEO_AR_MODELS: Readonly<Record<string, GeoARModel>> = {
  zmey: { modelPath: 'assets/images/artifacts/zmej.glb', scale: [5, 5, 5] },
  zmejca: { modelPath: 'assets/images/artifacts/zmejca.glb', scale: [13, 13, 13] },
};

export const DEFAULT_AR_CONFIG: ARConfig = { height: 1, distance: 3, rotateSpeed: 0.3, groundLevel: false };

/** Models with a size of their own: creatures and the five unique rewards. */
export const ARTIFACT_AR_CONFIG: Readonly<Record<string, ARConfig>> = {
  lamya: { height: 26, distance: 70, rotateSpeed: 0.1, groundLevel: true },
  lamia: { height: 26, distance: 70, rotateSpeed: 0.1, groundLevel: true },
  'sura-lamia': { height: 1.8, distance: 6, rotateSpeed: 0.12, groundLevel: true },
  karakondjul: { height: 2.3, distance: 8, rotateSpeed: 0.12, groundLevel: true },
  hala: { height: 22, distance: 65, rotateSpeed: 0.1, groundLevel: true },
  talasam: { height: 1.3, distance: 5, rotateSpeed: 0.15, groundLevel: true },
  zmejca: { height: 24, distance: 65, rotateSpeed: 0.1, groundLevel: true },
  zmeyitsa: { height: 24, distance: 65, rotateSpeed: 0.1, groundLevel: true },
  'hades-orfej': { height: 2.6, distance: 5, rotateSpeed: 0.12, groundLevel: true },
  hades: { height: 2.6, distance: 5, rotateSpeed: 0.12, groundLevel: true },
  zmey: { height: 20, distance: 55, rotateSpeed: 0.1, groundLevel: true },
  samodiva: { height: 1.75, distance: 5, rotateSpeed: 0.15, groundLevel: true },
  vampir: { height: 1.85, distance: 5, rotateSpeed: 0.15, groundLevel: true },
  yuda: { height: 1.7, distance: 5, rotateSpeed: 0.15, groundLevel: true },
  bolyarin: { height: 2, distance: 6, rotateSpeed: 0.12, groundLevel: true },
  'pazitel-na-balgariq': { height: 40, distance: 150, rotateSpeed: 0.1, groundLevel: true },
  'oganqt-na-shipka': { height: 40, distance: 150, rotateSpeed: 0.1, groundLevel: true },
  'zlatoto-na-trakite': { height: 40, distance: 150, rotateSpeed: 0.1, groundLevel: true },
  'tarnovska-korona': { height: 40, distance: 150, rotateSpeed: 0.1, groundLevel: true },
  'salzata-na-rila-unique': { height: 40, distance: 150, rotateSpeed: 0.1, groundLevel: true },
};

const inFolder = (path: string, folder: 'low' | 'high') =>
  path.replace('/artifacts/', `/artifacts/${folder}/`);

/** The path of the smaller model file, for the AR camera view. */
export function getSmallModelPath(slug: string): string | undefined {
  const path = getOwnEntry(ARTIFACT_MODELS, slug);
  return path && !NO_LOW_VARIANT_SLUGS.has(slug) ? inFolder(path, 'low') : path;
}

/** The detailed version of a model, for the gallery. */
export function getDetailedModelPath(slug: string): string | undefined {
  const path = getOwnEntry(ARTIFACT_MODELS, slug);
  return path && inFolder(path, 'high');
}

export const getARConfig = (slug: string): ARConfig =>
  getOwnEntry(ARTIFACT_AR_CONFIG, slug) ?? DEFAULT_AR_CONFIG;
