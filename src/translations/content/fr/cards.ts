import type { NamesOf } from '../names';

export const cards: NamesOf<'cards'> = {
  cards: {
    kubrat: { nameBg: 'Khan Koubrat' },
    tervel: { nameBg: 'Khan Tervel' },
    omurtag: { nameBg: 'Khan Omourtag' },
    'boris-pokrastitel': { nameBg: 'Prince Boris Ier' },
    'patriarch-evtimiy': { nameBg: 'Patriarche Euthyme' },
    'bonus-kaloyan': { nameBg: 'La bataille d’Andrinople' },
    'bonus-rayna': { nameBg: 'Le drapeau de Samara' },
    sofroniy: { nameBg: 'Sophrone de Vratsa' },
    'hadji-dimitar': { nameBg: 'Hadji Dimitar' },
    'stefan-karadja': { nameBg: 'Stéfane Karadja' },
    karavelov: { nameBg: 'Lioubène Karavelov' },
    benkovski: { titleBg: 'La bande volante' },
    rayna: { titleBg: 'La porte-drapeau' },
    'bonus-april': { nameBg: "L'Insurrection d'Avril" },
    smirnenski: { nameBg: 'Hristo Smirnenski', titleBg: 'Le poète de la révolte' },
    debelyanov: { nameBg: 'Dimtcho Debelianov', titleBg: 'L’élégiaque discret' },
    yavorov: { nameBg: 'Peïo Yavorov', titleBg: 'Le poète maudit' },
    saedinenie: { nameBg: 'l’Unification (1885)' },
  },
  series: {},
  rarities: {
    common: { labelBg: 'Commune' },
    uncommon: { labelBg: 'Peu commune' },
    rare: { labelBg: 'Rare' },
    epic: { labelBg: 'Épique' },
    legendary: { labelBg: 'Légendaire' },
  },
  types: {},
  eras: {},
};
