import type { NamesOf } from '../names';

export const heroes: NamesOf<'heroes'> = {
  heroes: {
    orpheus: { nameBg: 'Orphée', titleBg: 'Le chanteur de la Thrace' },
    asparuh: {
      nameBg: 'Khan Asparoukh',
      titleBg: 'Le fondateur de la Bulgarie',
      epochBg: 'Premier Empire bulgare',
    },
    krum: { nameBg: 'Khan Kroum', titleBg: 'Le législateur' },
    simeon: { nameBg: 'Tsar Siméon le Grand' },
    samuil: { nameBg: 'Tsar Samuel', titleBg: 'Le combattant de l’indépendance' },
    'asen-petar': {
      nameBg: 'Assen et Pierre',
      titleBg: 'Les restaurateurs de la Bulgarie',
      epochBg: 'Second Empire bulgare',
    },
    kaloyan: { nameBg: 'Tsar Kaloyan', titleBg: 'Le vainqueur des croisés' },
    'ivan-asen': { nameBg: 'Tsar Ivan Assen II', titleBg: 'Le souverain le plus puissant' },
    'ivan-shishman': {
      nameBg: 'Tsar Ivan Chichman',
      titleBg: 'Le dernier défenseur de Tarnovo',
      places: [{}, { cityBg: 'Nikopol' }],
    },
    paisiy: {
      nameBg: 'Paissius de Hilendar',
      titleBg: 'L’éveilleur du peuple',
      epochBg: 'Renaissance Nationale Bulgare',
    },
    rakovski: { nameBg: 'Gueorgui Rakovski', titleBg: 'Le premier stratège', places: [{ cityBg: 'Kotel' }] },
    levski: { nameBg: 'Vassil Levski', titleBg: 'L’apôtre de la liberté' },
    botev: { nameBg: 'Hristo Botev', titleBg: 'Le poète révolutionnaire' },
    vazov: {
      nameBg: 'Ivan Vazov',
      titleBg: 'Le patriarche de la littérature',
      epochBg: 'Après la Libération',
    },
    stambolov: { nameBg: 'Stéfane Stambolov', titleBg: 'Le chancelier de fer' },
    kableshkov: { nameBg: 'Todor Kablechkov', titleBg: 'L’auteur de la Lettre sanglante' },
    rayna: { nameBg: 'Raïna Kniaguinia', titleBg: 'La porte-drapeau' },
    kliment: {
      nameBg: "Saint Clément d'Ohrid",
      titleBg: 'L’éducateur du peuple',
      places: [{}, {}, { cityBg: 'Ohrid' }, { cityBg: 'Devol' }],
    },
    neofit: { nameBg: 'Néophyte de Rila', titleBg: 'Le maître d’école de la Bulgarie' },
    konstantinov: { nameBg: 'Aléko Konstantinov', titleBg: 'Le Chanceux' },
    jovkov: {
      nameBg: 'Yordan Yovkov',
      titleBg: 'Le conteur de la Dobroudja',
      epochBg: 'Littérature bulgare du XXe siècle',
    },
    benkovski: { nameBg: 'Gueorgui Benkovski', titleBg: 'Le chef de la Troupe volante' },
    volov: { nameBg: 'Panayot Volov', titleBg: 'L’apôtre de l’insurrection' },
    'zahari-stoyanov': {
      nameBg: 'Zahari Stoyanov',
      titleBg: 'Le chroniqueur des insurrections',
      places: [{ cityBg: 'Medven' }],
    },
  },
  epochs: {
    orpheus: { period: 'XIIe s. av. J.-C.' },
    paisiy: { period: 'XVIIIe–XIXe s.' },
    vazov: { period: '1878–XXe s.' },
    jovkov: { period: 'XXe s.' },
  },
};
