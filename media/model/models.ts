import { turned, type Solid } from './kit/solid';
import { carvedCross, glagolitic } from './things/carvings';
import { costume, uniform } from './things/clothes';
import * as creatures from './things/creatures';
import { lyreOfOrpheus, singingLyre } from './things/instruments';
import * as likenesses from './things/likenesses';
import { openBook, quillAndInk } from './things/paper';
import * as regalia from './things/regalia';
import * as scenes from './things/scenes';
import { crystals, tearOfRila } from './things/stones';
import { altar, chest, khanCup, rhyton, thracianTreasure } from './things/vessels';
import { cherryCannon, crossedArms, lionShield, pistol, sabre, sword } from './things/weapons';

/** Models by file name. Each is turned so that its most recognisable side faces the viewer at first. */
const models: Readonly<Record<string, () => Solid>> = {
  'svet-iii': likenesses.seuthes,
  riton: () => turned(rhyton(), 0, 62),
  'trakiyski-riton': () => turned(rhyton('ram'), 0, 62),
  'ogan-perperikon': altar,
  'lira-orfej': lyreOfOrpheus,
  'rodopski-kristal': crystals,
  'trakiiski-voin': likenesses.priest,
  'mech-kubrat': () => turned(sword(0.95), 0, 0, -42),
  'chasha-krum': khanCup,
  'korona-samoil': regalia.crownOfSamuil,
  'prasten-kaloian': regalia.sealRing,
  'skiptar-simeon': () => turned(regalia.sceptre(), 0, 0, -42),
  'medalion-preslav': likenesses.medallion,
  glagolica: glagolitic,
  'krast-boris': regalia.royalCross,
  'baba-vida-key': () => turned(regalia.gateKey(), 0, 0, 38),
  'moneta-ivan-asen': likenesses.goldCoin,
  'dozezod-slavqnobalgarska': openBook,
  'rafailov-krast': carvedCross,
  'nosiq-jeravna': () => costume(),
  'narodna-nosiya-etara': () => costume('indigo', 'forest'),
  'ivan-rilski-ikona': likenesses.rilaIcon,
  'pistolet-apostola': pistol,
  'levski-apostol': likenesses.levski,
  'pechat-na-BRCK': regalia.committeeSeal,
  shtit: lionShield,
  'oborishte-scena': scenes.oborishte,
  'scena-botev-kozlodui': scenes.kozloduy,
  'zalavqneto-levski': scenes.kakrina,
  'batak-scene': scenes.batak,
  'chereshovo-topche': () => turned(cherryCannon(), 0, 58),
  'samarsko-zname': likenesses.samaraFlag,
  'shipka-zname': likenesses.shipkaFlag,
  'rev-orajia': crossedArms,
  'korab-radecki': scenes.steamship,
  'uniforma-opalchenec': uniform,
  botev: likenesses.botev,
  'botev-sabia': () => turned(sabre(1), 0, 0, -48),
  'vazov-pero': quillAndInk,

  zmej: creatures.zmey,
  zmejca: creatures.zmeyitsa,
  lamia: creatures.lamya,
  'sura-lamia': () => turned(creatures.greyLamya(), 0, 48),
  samodiva: creatures.samodiva,
  karakondjul: creatures.karakondjul,
  'bolyarin-carevets': creatures.bolyarin,
  talasam: creatures.talasam,
  hala: creatures.hala,
  hades: creatures.hades,
  vampir: creatures.vampir,
  yuda: creatures.yuda,
  'cherniq-starec': creatures.blackElder,
  nav: creatures.nav,
  'orfej-arfa': singingLyre,

  'balgarski-care': scenes.regalia,
  'kreposti-balgaria': scenes.fortress,
  'sveti-mesta-balgariq': scenes.monastery,
  'ilindensko-preobr-vastanie': scenes.ilinden,
  'rusko-turska-voina': scenes.liberationWar,
  'patia-levski': scenes.levskiRoad,
  'chudesa-balgariq': scenes.wonders,
  'balgarsko vazrajdane': scenes.revival,
  'mistichen-svqt-trakite': scenes.thracianTomb,
  'chernomorska-odisea': () => turned(scenes.seaOdyssey(), 0, 32),
  'haiduti-revol-shipka': scenes.haiduts,
  'aprilsko-vastanie': scenes.aprilRising,

  'paziteliat-na-balgariq': creatures.guardian,
  'oganiat-na-shipka': scenes.eternalFlame,
  'trakiisko-sakrovishte': thracianTreasure,
  'tarnovska korona': regalia.crownOfTarnovo,
  'salzata-na-rila': tearOfRila,
};

export const modelNames = Object.keys(models);

/** A name without a model of its own, for example from a new table, gives a closed chest. */
export const solidOf = (name: string): Solid => (models[name] ?? chest)();
