import type { NamesOf } from '../names';

export const cards: NamesOf<'cards'> = {
  cards: {
    kubrat: { nameBg: 'Khan Kubrat' },
    tervel: { nameBg: 'Khan Tervel' },
    omurtag: { nameBg: 'Khan Omurtag' },
    'boris-pokrastitel': { nameBg: 'Prince Boris I' },
    'patriarch-evtimiy': { nameBg: 'Patriarch Evtimiy' },
    'bonus-kaloyan': { nameBg: 'The Battle of Adrianople' },
    'bonus-rayna': { nameBg: 'The Samara Flag' },
    sofroniy: { nameBg: 'Sophronius of Vratsa' },
    'hadji-dimitar': { nameBg: 'Hadzhi Dimitar' },
    'stefan-karadja': { nameBg: 'Stefan Karadzha' },
    karavelov: { nameBg: 'Lyuben Karavelov' },
    benkovski: { titleBg: 'The Flying Band' },
    rayna: { titleBg: 'The Standard-Bearer' },
    'bonus-april': { nameBg: 'The April Uprising' },
    smirnenski: { nameBg: 'Hristo Smirnenski', titleBg: 'The Poet of Revolt' },
    debelyanov: { nameBg: 'Dimcho Debelyanov', titleBg: 'The Quiet Elegist' },
    yavorov: { nameBg: 'Peyo Yavorov', titleBg: 'The Accursed Poet' },
    saedinenie: { nameBg: 'the Unification' },
  },
  series: {},
  rarities: {
    common: { labelBg: 'Common' },
    uncommon: { labelBg: 'Uncommon' },
    rare: { labelBg: 'Rare' },
    epic: { labelBg: 'Epic' },
    legendary: { labelBg: 'Legendary' },
  },
  types: {},
  eras: {},
};
