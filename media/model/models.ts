import { rotateSolid, type SolidModel } from './kit/solid';
import { rafailCrossModel, glagoliticStoneModel } from './things/carvings';
import { costumeModel, volunteerUniformModel } from './things/clothes';
import * as creatures from './things/creatures';
import { orpheusLyreModel, singingLyreModel } from './things/instruments';
import * as likenesses from './things/historicObjects';
import { openBookModel, quillAndInkModel } from './things/flagsAndBooks';
import * as regalia from './things/regalia';
import * as scenes from './things/scenes';
import { crystalsModel, rilaLakeModel } from './things/stones';
import {
  fireAltarModel,
  treasureChestModel,
  khanCupModel,
  rhytonModel,
  thracianTreasureModel,
} from './things/vessels';
import {
  cherryCannonModel,
  crossedWeaponsModel,
  lionShieldModel,
  pistolModel,
  sabreModel,
  swordModel,
} from './things/weapons';

/** Models by file name. Each is turned so that its most recognisable side faces the viewer at first. */
const models: Readonly<Record<string, () => SolidModel>> = {
  'svet-iii': likenesses.seuthesBustModel,
  riton: () => rotateSolid(rhytonModel(), 0, 62),
  'trakiyski-riton': () => rotateSolid(rhytonModel('ram'), 0, 62),
  'ogan-perperikon': fireAltarModel,
  'lira-orfej': orpheusLyreModel,
  'rodopski-kristal': crystalsModel,
  'trakiiski-voin': likenesses.thracianPriestModel,
  'mech-kubrat': () => rotateSolid(swordModel(0.95), 0, 0, -42),
  'chasha-krum': khanCupModel,
  'korona-samoil': regalia.samuilCrownModel,
  'prasten-kaloian': regalia.sealRingModel,
  'skiptar-simeon': () => rotateSolid(regalia.sceptreModel(), 0, 0, -42),
  'medalion-preslav': likenesses.medallionModel,
  glagolica: glagoliticStoneModel,
  'krast-boris': regalia.royalCrossModel,
  'baba-vida-key': () => rotateSolid(regalia.gateKeyModel(), 0, 0, 38),
  'moneta-ivan-asen': likenesses.goldCoinModel,
  'dozezod-slavqnobalgarska': openBookModel,
  'rafailov-krast': rafailCrossModel,
  'nosiq-jeravna': () => costumeModel(),
  'narodna-nosiya-etara': () => costumeModel('indigo', 'forest'),
  'ivan-rilski-ikona': likenesses.rilaIconModel,
  'pistolet-apostola': pistolModel,
  'levski-apostol': likenesses.levskiModel,
  'pechat-na-BRCK': regalia.committeeSealModel,
  shtit: lionShieldModel,
  'oborishte-scena': scenes.oborishteOathModel,
  'scena-botev-kozlodui': scenes.kozloduyLandingModel,
  'zalavqneto-levski': scenes.kakrinaEscapeModel,
  'batak-scene': scenes.batakChurchModel,
  'chereshovo-topche': () => rotateSolid(cherryCannonModel(), 0, 58),
  'samarsko-zname': likenesses.samaraFlagModel,
  'shipka-zname': likenesses.shipkaFlagModel,
  'rev-orajia': crossedWeaponsModel,
  'korab-radecki': scenes.steamshipModel,
  'uniforma-opalchenec': volunteerUniformModel,
  botev: likenesses.botevModel,
  'botev-sabia': () => rotateSolid(sabreModel(1), 0, 0, -48),
  'vazov-pero': quillAndInkModel,

  zmej: creatures.zmeyModel,
  zmejca: creatures.zmeyitsaModel,
  lamia: creatures.lamyaModel,
  'sura-lamia': () => rotateSolid(creatures.greyLamyaModel(), 0, 48),
  samodiva: creatures.samodivaModel,
  karakondjul: creatures.karakondjulModel,
  'bolyarin-carevets': creatures.bolyarinModel,
  talasam: creatures.talasamModel,
  hala: creatures.halaModel,
  hades: creatures.hadesModel,
  vampir: creatures.vampireModel,
  yuda: creatures.yudaModel,
  'cherniq-starec': creatures.blackElderModel,
  nav: creatures.navSpiritModel,
  'orfej-arfa': singingLyreModel,

  'balgarski-care': scenes.regaliaModel,
  'kreposti-balgaria': scenes.fortressModel,
  'sveti-mesta-balgariq': scenes.monasteryModel,
  'ilindensko-preobr-vastanie': scenes.ilindenUprisingModel,
  'rusko-turska-voina': scenes.liberationWarModel,
  'patia-levski': scenes.levskiMilestoneModel,
  'chudesa-balgariq': scenes.naturalWondersModel,
  'balgarsko vazrajdane': scenes.revivalSchoolModel,
  'mistichen-svqt-trakite': scenes.thracianTombModel,
  'chernomorska-odisea': () => rotateSolid(scenes.sailingShipModel(), 0, 32),
  'haiduti-revol-shipka': scenes.shipkaRebelsModel,
  'aprilsko-vastanie': scenes.aprilUprisingModel,

  'paziteliat-na-balgariq': creatures.guardianLionModel,
  'oganiat-na-shipka': scenes.shipkaFlameModel,
  'trakiisko-sakrovishte': thracianTreasureModel,
  'tarnovska korona': regalia.tarnovoCrownModel,
  'salzata-na-rila': rilaLakeModel,
};

export const modelNames = Object.keys(models);

/** Returns a closed treasure chest for a name that has no model yet, for example from a new table. */
export const createNamedModel = (name: string): SolidModel => (models[name] ?? treasureChestModel)();
