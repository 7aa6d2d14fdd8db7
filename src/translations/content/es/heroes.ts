import type { NamesOf } from '../names';

export const heroes: NamesOf<'heroes'> = {
  heroes: {
    orpheus: { nameBg: 'Orfeo', titleBg: 'El cantor de Tracia' },
    asparuh: { nameBg: 'Kan Asparuh', titleBg: 'El fundador de Bulgaria', epochBg: 'Primer Imperio búlgaro' },
    krum: { nameBg: 'Kan Krum', titleBg: 'El legislador' },
    simeon: { nameBg: 'Zar Simeón el Grande' },
    samuil: { nameBg: 'Zar Samuel', titleBg: 'El luchador por la independencia' },
    'asen-petar': {
      nameBg: 'Asen y Pedro',
      titleBg: 'Los restauradores de Bulgaria',
      epochBg: 'Segundo Imperio búlgaro',
    },
    kaloyan: { nameBg: 'Zar Kaloyan', titleBg: 'El vencedor de los cruzados' },
    'ivan-asen': { nameBg: 'Zar Iván Asen II', titleBg: 'El soberano más poderoso' },
    'ivan-shishman': {
      nameBg: 'Zar Iván Shishman',
      titleBg: 'El último defensor de Tarnovo',
      places: [{}, { cityBg: 'Nikopol' }],
    },
    paisiy: {
      nameBg: 'Paisio de Hilendar',
      titleBg: 'El despertador del pueblo',
      epochBg: 'Renacimiento Nacional Búlgaro',
    },
    rakovski: { nameBg: 'Georgi Rakovski', titleBg: 'El primer estratega', places: [{ cityBg: 'Kotel' }] },
    levski: { nameBg: 'Vasil Levski', titleBg: 'El apóstol de la libertad' },
    botev: { nameBg: 'Hristo Bótev', titleBg: 'El poeta revolucionario' },
    vazov: {
      nameBg: 'Iván Vázov',
      titleBg: 'El patriarca de la literatura',
      epochBg: 'Después de la Liberación',
    },
    stambolov: { nameBg: 'Stefan Stambolov', titleBg: 'El canciller de hierro' },
    kableshkov: { nameBg: 'Todor Kableshkov', titleBg: 'El autor de la Carta Sangrienta' },
    rayna: { nameBg: 'Rayna Knyaginya', titleBg: 'La abanderada' },
    kliment: {
      nameBg: 'San Clemente de Ohrid',
      titleBg: 'El educador del pueblo',
      places: [{}, {}, { cityBg: 'Ohrid' }, { cityBg: 'Devol' }],
    },
    neofit: { nameBg: 'Neófito de Rila', titleBg: 'El maestro de Bulgaria' },
    konstantinov: { nameBg: 'Aleko Konstantínov', titleBg: 'El Afortunado' },
    jovkov: {
      nameBg: 'Yordan Yóvkov',
      titleBg: 'El narrador de Dobruja',
      epochBg: 'Literatura búlgara del siglo XX',
    },
    benkovski: { nameBg: 'Georgi Benkovski', titleBg: 'El líder de la Banda Volante' },
    volov: { nameBg: 'Panayot Volov', titleBg: 'El apóstol del levantamiento' },
    'zahari-stoyanov': {
      nameBg: 'Zahari Stoyanov',
      titleBg: 'El cronista de los levantamientos',
      places: [{ cityBg: 'Medven' }],
    },
  },
  epochs: {
    orpheus: { period: 's. XII a. C.' },
    paisiy: { period: 's. XVIII–XIX' },
    vazov: { period: '1878–s. XX' },
    jovkov: { period: 's. XX' },
  },
};
