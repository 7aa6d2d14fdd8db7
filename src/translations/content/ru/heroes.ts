import type { NamesOf } from '../names';

export const heroes: NamesOf<'heroes'> = {
  heroes: {
    orpheus: { nameBg: 'Орфей', titleBg: 'Певец Фракии' },
    asparuh: { nameBg: 'Хан Аспарух', titleBg: 'Создатель Болгарии' },
    krum: { nameBg: 'Хан Крум', titleBg: 'Законодатель' },
    simeon: { nameBg: 'Царь Симеон Великий' },
    samuil: { nameBg: 'Царь Самуил', titleBg: 'Борец за независимость' },
    'asen-petar': { nameBg: 'Асень и Пётр', titleBg: 'Возродители Болгарии' },
    kaloyan: { nameBg: 'Царь Калоян', titleBg: 'Победитель крестоносцев' },
    'ivan-asen': { nameBg: 'Царь Иван Асень II', titleBg: 'Самый могущественный правитель' },
    'ivan-shishman': {
      nameBg: 'Царь Иван Шишман',
      titleBg: 'Последний защитник Тырнова',
      places: [{}, { cityBg: 'Никополь' }],
    },
    paisiy: {
      nameBg: 'Паисий Хилендарский',
      titleBg: 'Будитель',
      epochBg: 'Болгарское национальное возрождение',
    },
    rakovski: { nameBg: 'Георгий Раковский', titleBg: 'Первый стратег', places: [{ cityBg: 'Котел' }] },
    levski: { nameBg: 'Васил Левский', titleBg: 'Апостол свободы' },
    botev: { nameBg: 'Христо Ботев', titleBg: 'Поэт-революционер' },
    vazov: { nameBg: 'Иван Вазов', titleBg: 'Патриарх литературы', epochBg: 'После Освобождения' },
    stambolov: { nameBg: 'Стефан Стамболов', titleBg: 'Железный канцлер' },
    kableshkov: { nameBg: 'Тодор Каблешков', titleBg: 'Автор Кровавого письма' },
    rayna: { nameBg: 'Райна Княгиня', titleBg: 'Знаменосица' },
    kliment: {
      nameBg: 'Святой Климент Охридский',
      titleBg: 'Просветитель',
      places: [{}, {}, { cityBg: 'Охрид' }, { cityBg: 'Девол' }],
    },
    neofit: { nameBg: 'Неофит Рильский', titleBg: 'Учитель Болгарии' },
    konstantinov: { nameBg: 'Алеко Константинов', titleBg: 'Счастливец' },
    jovkov: {
      nameBg: 'Йордан Йовков',
      titleBg: 'Рассказчик Добруджи',
      epochBg: 'Болгарская литература XX века',
    },
    benkovski: { nameBg: 'Георгий Бенковский', titleBg: 'Предводитель Летучего отряда' },
    volov: { nameBg: 'Панайот Волов', titleBg: 'Апостол восстания' },
    'zahari-stoyanov': {
      nameBg: 'Захарий Стоянов',
      titleBg: 'Летописец восстаний',
      places: [{ cityBg: 'Медвен' }],
    },
  },
  epochs: {
    orpheus: { period: 'XII в. до н.э.' },
    paisiy: { period: 'XVIII–XIX вв.' },
    vazov: { period: '1878–XX в.' },
    jovkov: { period: 'XX в.' },
  },
};
