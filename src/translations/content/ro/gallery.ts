import type { NamesOf } from '../names';

export const gallery: NamesOf<'gallery'> = {
  artifacts: {
    'trakijski-jrec': { nameBg: 'Războinic trac' },
    'mech-kubrat': { nameBg: 'Sabia lui Kubrat' },
    'krumova-chasha': { nameBg: 'Cupa lui Krum' },
    'tsar-samuil-korona': { nameBg: 'Coroana lui Samuil' },
    'prasten-kaloyan': { nameBg: 'Inelul lui Ioniță Caloian' },
    'skiptar-simeon': { nameBg: 'Sceptrul lui Simeon' },
    'preslav-zlatna-tsarkva': { nameBg: 'Biserica de aur din Preslav' },
    'krast-boris-i': { nameBg: 'Crucea lui Boris I' },
    'istoriq-slawqnobylgarska': { nameBg: 'Istoria lui Paisie' },
    'rafailov-krast': { nameBg: 'Crucea lui Rafael' },
    'radetzky-korab': { nameBg: 'Nava Radetzky' },
  },
  scenes: {
    'oborishte-scene': { hintBg: '📍 Vizitează locul istoric Oboriște, lângă Panaghiuriște' },
    'botev-kozloduy': {
      nameBg: 'Debarcarea la Kozlodui',
      hintBg: '📍 Vizitează muzeul vaporului Radetzky din Kozlodui',
    },
    'zalavyaneto-levski': {
      nameBg: 'Prinderea lui Levski',
      hintBg: '📍 Vizitează hanul de la Kăkrina, lângă Loveci',
    },
    'batak-scene': { hintBg: '📍 Vizitează biserica istorică Sveta Nedelia din Batak' },
  },
  creatures: {
    vampir: { nameBg: 'Vampir' },
  },
  uniqueRewards: {
    'oganqt-na-shipka': {
      nameBg: 'Focul de la Șipka',
      hintBg:
        '🏆 Vizitează locurile războiului ruso-turc (Plevna + Șipka) și încheie misiunea Răscoalei din Aprilie',
    },
    'tarnovska-korona': {
      nameBg: 'Coroana de la Tărnovo',
      hintBg: '🏆 Vizitează Țarevets, Pliska și Preslav și încheie misiunea țarilor bulgari',
    },
    'salzata-na-rila': {
      nameBg: 'Lacrima Rilei',
      hintBg:
        '🏆 Vizitează Mănăstirea Rila, Piramidele de la Stob și lacurile Rilei și încheie misiunea locurilor sfinte',
    },
    'zlatoto-na-trakite': {
      nameBg: 'Aurul Tracilor',
      hintBg:
        '🏆 Vizitează ambele obiective din Madara și muzeul din Kărdjali și încheie misiunea „Lumea Mistică a Tracilor”',
    },
    'pazitel-na-balgariq': {
      nameBg: 'Gardianul Bulgariei',
      hintBg: '🏆 Vizitează 200 de locuri și deblochează toate cele 4 premii unice',
    },
  },
  routeRewards: {
    monasteries: { nameBg: 'Locurile sfinte' },
    'ilinden-preobrazhenie': { nameBg: 'Răscoala de la Ilinden' },
    'liberation-war': { nameBg: 'Monumentul Șipka' },
  },
  camera: {
    'rafailov-krast': 'Crucea lui Rafael',
    'coin-tsar-ivan-asen': 'Monedă a lui Ioan Asan al II-lea',
    'rev-orajia': 'Arme revoluționare',
    'bust-sevt-iii': 'Bustul lui Seuthes al III-lea',
    'paisiy-istoriya': 'Istoria slavo-bulgară',
    'pechat-BRCK': 'Sigiliul Comitetului Revoluționar',
    'znameto-na-shipka': 'Războiul Ruso-Turc',
  },
};
