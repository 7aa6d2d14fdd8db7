import type { NamesOf } from '../names';

export const heroes: NamesOf<'heroes'> = {
  heroes: {
    orpheus: { nameBg: 'Orpheus', titleBg: 'The Singer of Thrace' },
    asparuh: {
      nameBg: 'Khan Asparuh',
      titleBg: 'The Founder of Bulgaria',
      epochBg: 'First Bulgarian Kingdom',
    },
    krum: { nameBg: 'Khan Krum', titleBg: 'The Lawgiver' },
    simeon: { nameBg: 'Tsar Simeon the Great' },
    samuil: { nameBg: 'Tsar Samuil', titleBg: 'The Fighter for Independence' },
    'asen-petar': {
      nameBg: 'Asen and Peter',
      titleBg: 'The Restorers of Bulgaria',
      epochBg: 'Second Bulgarian Empire',
    },
    kaloyan: { nameBg: 'Tsar Kaloyan', titleBg: 'The Victor over the Crusaders' },
    'ivan-asen': { nameBg: 'Tsar Ivan Asen II', titleBg: 'The Mightiest Ruler' },
    'ivan-shishman': {
      nameBg: 'Tsar Ivan Shishman',
      titleBg: 'The Last Defender of Tarnovo',
      places: [{}, { cityBg: 'Nikopol' }],
    },
    paisiy: { nameBg: 'Paisius of Hilendar', titleBg: 'The Awakener', epochBg: 'Bulgarian National Revival' },
    rakovski: { nameBg: 'Georgi Rakovski', titleBg: 'The First Strategist', places: [{ cityBg: 'Kotel' }] },
    levski: { nameBg: 'Vasil Levski', titleBg: 'The Apostle of Freedom' },
    botev: { nameBg: 'Hristo Botev', titleBg: 'The Revolutionary Poet' },
    vazov: { nameBg: 'Ivan Vazov', titleBg: 'The Patriarch of Literature', epochBg: 'After the Liberation' },
    stambolov: { nameBg: 'Stefan Stambolov', titleBg: 'The Iron Chancellor' },
    kableshkov: { nameBg: 'Todor Kableshkov', titleBg: 'The Author of the Bloody Letter' },
    rayna: { nameBg: 'Rayna Knyaginya', titleBg: 'The Standard-Bearer' },
    kliment: {
      nameBg: 'Saint Clement of Ohrid',
      titleBg: 'The Enlightener',
      places: [{}, {}, { cityBg: 'Ohrid' }, { cityBg: 'Devol' }],
    },
    neofit: { nameBg: 'Neofit Rilski', titleBg: "Bulgaria's Teacher" },
    konstantinov: { nameBg: 'Aleko Konstantinov', titleBg: 'The Lucky One' },
    jovkov: {
      nameBg: 'Yordan Yovkov',
      titleBg: 'The Storyteller of Dobrudzha',
      epochBg: '20th Century Bulgarian Literature',
    },
    benkovski: { nameBg: 'Georgi Benkovski', titleBg: 'The Leader of the Flying Band' },
    volov: { nameBg: 'Panayot Volov', titleBg: 'The Apostle of the Uprising' },
    'zahari-stoyanov': {
      nameBg: 'Zahari Stoyanov',
      titleBg: 'The Chronicler of the Uprisings',
      places: [{ cityBg: 'Medven' }],
    },
  },
  epochs: {
    orpheus: { period: '12th c. BC' },
    paisiy: { period: '18th–19th c.' },
    vazov: { period: '1878–20th c.' },
    jovkov: { period: '20th c.' },
  },
};
