import type { NamesOf } from '../names';

export const heroes: NamesOf<'heroes'> = {
  heroes: {
    orpheus: { nameBg: 'Orfeu', titleBg: 'Cântărețul Traciei' },
    asparuh: { nameBg: 'Hanul Asparuh', titleBg: 'Întemeietorul Bulgariei', epochBg: 'Primul Țarat Bulgar' },
    krum: { nameBg: 'Hanul Krum', titleBg: 'Legiuitorul' },
    simeon: { nameBg: 'Țarul Simeon cel Mare' },
    samuil: { nameBg: 'Țarul Samuil', titleBg: 'Luptătorul pentru independență' },
    'asen-petar': {
      nameBg: 'Asan și Petru',
      titleBg: 'Restauratorii Bulgariei',
      epochBg: 'Al Doilea Țarat Bulgar',
    },
    kaloyan: { nameBg: 'Țarul Ioniță Caloian', titleBg: 'Învingătorul cruciaților' },
    'ivan-asen': { nameBg: 'Țarul Ioan Asan al II-lea', titleBg: 'Cel mai puternic domnitor' },
    'ivan-shishman': {
      nameBg: 'Țarul Ivan Șișman',
      titleBg: 'Ultimul apărător al orașului Tărnovo',
      places: [{}, { cityBg: 'Nikopol' }],
    },
    paisiy: {
      nameBg: 'Paisie de Hilendar',
      titleBg: 'Deșteptătorul neamului',
      epochBg: 'Renașterea Națională Bulgară',
    },
    rakovski: { nameBg: 'Gheorghi Rakovski', titleBg: 'Primul strateg', places: [{ cityBg: 'Kotel' }] },
    levski: { nameBg: 'Vasil Levski', titleBg: 'Apostolul libertății' },
    botev: { nameBg: 'Hristo Botev', titleBg: 'Poetul revoluționar' },
    vazov: { nameBg: 'Ivan Vazov', titleBg: 'Patriarhul literaturii', epochBg: 'După Eliberare' },
    stambolov: { nameBg: 'Stefan Stambolov', titleBg: 'Cancelarul de fier' },
    kableshkov: { nameBg: 'Todor Kableșkov', titleBg: 'Autorul Scrisorii însângerate' },
    rayna: { nameBg: 'Raina Kneaghina', titleBg: 'Stegara' },
    kliment: {
      nameBg: 'Sfântul Clement din Ohrid',
      titleBg: 'Luminătorul neamului',
      places: [{}, {}, { cityBg: 'Ohrid' }, { cityBg: 'Devol' }],
    },
    neofit: { nameBg: 'Neofit Rilski', titleBg: 'Învățătorul Bulgariei' },
    konstantinov: { nameBg: 'Aleko Konstantinov', titleBg: 'Norocosul' },
    jovkov: {
      nameBg: 'Iordan Iovkov',
      titleBg: 'Povestitorul Dobrogei',
      epochBg: 'Literatura bulgară din secolul XX',
    },
    benkovski: { nameBg: 'Gheorghi Benkovski', titleBg: 'Conducătorul Cetei zburătoare' },
    volov: { nameBg: 'Panaiot Volov', titleBg: 'Apostolul răscoalei' },
    'zahari-stoyanov': {
      nameBg: 'Zahari Stoianov',
      titleBg: 'Cronicarul răscoalelor',
      places: [{ cityBg: 'Medven' }],
    },
  },
  epochs: {
    orpheus: { period: 'sec. XII î.Hr.' },
    paisiy: { period: 'sec. XVIII–XIX' },
    vazov: { period: '1878–sec. XX' },
    jovkov: { period: 'sec. XX' },
  },
};
