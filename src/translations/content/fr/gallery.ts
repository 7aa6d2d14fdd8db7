import type { NamesOf } from '../names';

export const gallery: NamesOf<'gallery'> = {
  artifacts: {
    'trakijski-jrec': { nameBg: 'Guerrier thrace' },
    'mech-kubrat': { nameBg: 'L’épée de Koubrat' },
    'krumova-chasha': { nameBg: 'La coupe de Kroum' },
    'tsar-samuil-korona': { nameBg: 'La couronne de Samuel' },
    'prasten-kaloyan': { nameBg: 'L’anneau de Kaloyan' },
    'skiptar-simeon': { nameBg: 'Le sceptre de Siméon' },
    'preslav-zlatna-tsarkva': { nameBg: 'L’Église dorée de Preslav' },
    'krast-boris-i': { nameBg: 'Croix de Boris Ier' },
    'istoriq-slawqnobylgarska': { nameBg: 'L’Histoire de Paissius' },
    'rafailov-krast': { nameBg: 'La Croix de Raphaël' },
    'radetzky-korab': { nameBg: 'Le navire Radetzky' },
  },
  scenes: {
    'oborishte-scene': { hintBg: '📍 Visite le site historique d’Oborichté, près de Panaguiourichté' },
    'botev-kozloduy': {
      nameBg: 'Le débarquement de Kozlodouï',
      hintBg: '📍 Visite le musée du vapeur Radetzky à Kozlodouï',
    },
    'zalavyaneto-levski': {
      nameBg: 'La capture de Levski',
      hintBg: '📍 Visite l’auberge de Kakrina, près de Lovetch',
    },
    'batak-scene': { hintBg: '📍 Visite l’église historique Sveta Nédélia à Batak' },
  },
  creatures: {
    vampir: { nameBg: 'Vampire' },
  },
  uniqueRewards: {
    'oganqt-na-shipka': {
      nameBg: 'Le Feu de Chipka',
      hintBg:
        '🏆 Visite les lieux de la guerre russo-turque (Pleven + Chipka) et termine la mission de l’Insurrection d’Avril',
    },
    'tarnovska-korona': {
      nameBg: 'La couronne de Tarnovo',
      hintBg: '🏆 Visite Tsarevets, Pliska et Preslav et termine la mission des tsars bulgares',
    },
    'salzata-na-rila': {
      nameBg: 'La Larme de Rila',
      hintBg:
        '🏆 Visite le monastère de Rila, les pyramides de Stob et les lacs de Rila et termine la mission des lieux saints',
    },
    'zlatoto-na-trakite': {
      nameBg: "L'Or des Thraces",
      hintBg:
        '🏆 Visite les deux sites de Madara et le musée de Kardjali et termine la mission « Le Monde Mystique des Thraces »',
    },
    'pazitel-na-balgariq': {
      nameBg: 'Gardien de la Bulgarie',
      hintBg: '🏆 Visite 200 lieux et débloque les 4 récompenses uniques',
    },
  },
  routeRewards: {
    monasteries: { nameBg: 'Les lieux saints' },
    'ilinden-preobrazhenie': { nameBg: 'L’insurrection d’Ilinden' },
    'liberation-war': { nameBg: 'Le monument de Chipka' },
  },
  camera: {
    'rafailov-krast': 'La Croix de Raphaël',
    'coin-tsar-ivan-asen': 'Monnaie d’Ivan Assen II',
    'rev-orajia': 'Armes révolutionnaires',
    'bust-sevt-iii': 'Buste de Seuthès III',
    'paisiy-istoriya': 'Histoire slavobulgare',
    'pechat-BRCK': 'Sceau du Comité révolutionnaire',
    'znameto-na-shipka': 'Guerre russo-turque',
  },
};
