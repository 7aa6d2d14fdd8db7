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
    'rafailov-krast': { nameBg: 'Crucea lui Rafail' },
    'radetzky-korab': { nameBg: 'Nava Radetzky' },
  },
  scenes: {
    'oborishte-scene': { hintBg: '📍 Vizitează locul istoric Oborishte, lângă Panagyurishte' },
    'botev-kozloduy': {
      nameBg: 'Debarcarea la Kozlodui',
      hintBg: '📍 Vizitează muzeul vaporului Radetzky din Kozlodui',
    },
    'zalavyaneto-levski': {
      nameBg: 'Prinderea lui Levski',
      hintBg: '📍 Vizitează hanul din Kakrina, lângă Lovech',
    },
    'batak-scene': { hintBg: '📍 Vizitează biserica istorică Sfânta Nedelia din Batak' },
  },
  creatures: {
    zmeyitsa: { hintBg: '🐉 Vizitează un loc mistic lângă: Pliska sau lacurile Rila' },
    'sura-lamia': { hintBg: '🐍 Vizitează un loc mistic lângă: Nesebăr sau Sozopol' },
    samodiva: { hintBg: '🧚 Vizitează un loc mistic lângă: Mănăstirea Rila, Snejanka sau Perelik' },
    karakondjul: { hintBg: '👹 Vizitează un loc mistic lângă: stâncile de la Belogradcik' },
    lamya: { hintBg: '🐉 Vizitează un loc mistic lângă: Snejanka sau Rupite' },
    talasam: { hintBg: '👻 Vizitează un loc mistic lângă: Etar, Mănăstirea Troian sau Baba Vida' },
    hala: { hintBg: '🌪️ Vizitează un loc mistic lângă: Uzana sau Ledenika' },
    hades: { hintBg: '💀 Vizitează un loc mistic lângă: Perperikon' },
    zmey: { hintBg: '🐉 Vizitează un loc mistic lângă: Perperikon, Caliacra sau Madara' },
    vampir: { nameBg: 'Vampir', hintBg: '🧛 Vizitează un loc mistic lângă: Sozopol' },
    yuda: { hintBg: '🧝 Vizitează un loc mistic lângă: Shiroka Laka' },
    'cherniq-starec': { hintBg: '🖤 Vizitează un loc mistic lângă: Saeva Dupka sau Țareveț' },
    nav: { hintBg: '💨 Vizitează un loc mistic lângă: Caliacra sau zona Ruse' },
    bolyarin: { hintBg: '⚔️ Vizitează Țareveț, în Veliko Târnovo' },
  },
  uniqueRewards: {
    'oganqt-na-shipka': {
      nameBg: 'Focul de la Șipka',
      hintBg:
        '🏆 Vizitează locurile războiului ruso-turc (Plevna + Șipka) și încheie misiunea Răscoalei din aprilie',
    },
    'tarnovska-korona': {
      nameBg: 'Coroana de la Târnovo',
      hintBg: '🏆 Vizitează Țareveț, Pliska și Preslav și încheie misiunea țarilor bulgari',
    },
    'salzata-na-rila': {
      nameBg: 'Lacrima Rilei',
      hintBg:
        '🏆 Vizitează Mănăstirea Rila, piramidele de la Stob și lacurile Rila și încheie misiunea locurilor sfinte',
    },
    'zlatoto-na-trakite': {
      nameBg: 'Aurul tracilor',
      hintBg: '🏆 Vizitează locurile trace (Perperikon, Madara, Tatul) și încheie misiunea moștenirii trace',
    },
    'pazitel-na-balgariq': {
      nameBg: 'Păzitorul Bulgariei',
      hintBg: '🏆 Vizitează 200 de locuri și deblochează toate cele 4 premii unice',
    },
  },
  routeRewards: {
    monasteries: { nameBg: 'Locurile sfinte' },
    'ilinden-preobrazhenie': { nameBg: 'Răscoala de Ilinden' },
    'liberation-war': { nameBg: 'Monumentul Șipka' },
  },
  camera: {
    'rafailov-krast': 'Crucea lui Rafail',
    'coin-tsar-ivan-asen': 'Monedă a lui Ivan Asan II',
    'rev-orajia': 'Arme revoluționare',
    'bust-sevt-iii': 'Bustul lui Seuthes III',
    'paisiy-istoriya': 'Istoria slavo-bulgară',
    'pechat-BRCK': 'Sigiliul Comitetului Revoluționar',
    'znameto-na-shipka': 'Războiul ruso-turc',
  },
};
