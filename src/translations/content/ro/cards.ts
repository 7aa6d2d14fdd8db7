import type { NamesOf } from '../names';

export const cards: NamesOf<'cards'> = {
  cards: {
    kubrat: { nameBg: 'Hanul Kubrat' },
    tervel: { nameBg: 'Hanul Tervel' },
    omurtag: { nameBg: 'Hanul Omurtag' },
    'boris-pokrastitel': { nameBg: 'Cneazul Boris I' },
    'patriarch-evtimiy': { nameBg: 'Patriarhul Eftimie' },
    'bonus-kaloyan': { nameBg: 'Bătălia de la Adrianopol' },
    'bonus-rayna': { nameBg: 'Steagul de la Samara' },
    sofroniy: { nameBg: 'Sofronie de Vrața' },
    'hadji-dimitar': { nameBg: 'Hadji Dimitar' },
    'stefan-karadja': { nameBg: 'Stefan Karadja' },
    karavelov: { nameBg: 'Liuben Karavelov' },
    benkovski: { titleBg: 'Ceata zburătoare' },
    rayna: { titleBg: 'Stegara' },
    'bonus-april': { nameBg: 'Răscoala din Aprilie' },
    smirnenski: { nameBg: 'Hristo Smirnenski', titleBg: 'Poetul revoltei' },
    debelyanov: { nameBg: 'Dimcio Debelianov', titleBg: 'Elegiacul tăcut' },
    yavorov: { nameBg: 'Peio Iavorov', titleBg: 'Poetul blestemat' },
    saedinenie: { nameBg: 'Unirea din 1885' },
  },
  series: {},
  rarities: {
    common: { labelBg: 'Comun' },
    uncommon: { labelBg: 'Neobișnuit' },
    rare: { labelBg: 'Rar' },
    epic: { labelBg: 'Epic' },
    legendary: { labelBg: 'Legendar' },
  },
  types: {},
  eras: {},
};
