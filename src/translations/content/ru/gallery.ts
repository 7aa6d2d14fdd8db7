import type { NamesOf } from '../names';

export const gallery: NamesOf<'gallery'> = {
  artifacts: {
    'trakijski-jrec': { nameBg: 'Фракийский воин' },
    'mech-kubrat': { nameBg: 'Меч Кубрата' },
    'krumova-chasha': { nameBg: 'Чаша Крума' },
    'tsar-samuil-korona': { nameBg: 'Корона Самуила' },
    'prasten-kaloyan': { nameBg: 'Перстень Калояна' },
    'skiptar-simeon': { nameBg: 'Скипетр Симеона' },
    'preslav-zlatna-tsarkva': { nameBg: 'Золотая церковь Преслава' },
    'krast-boris-i': { nameBg: 'Крест Бориса I' },
    'istoriq-slawqnobylgarska': { nameBg: 'История Паисия' },
    'rafailov-krast': { nameBg: 'Рафаилов крест' },
    'radetzky-korab': { nameBg: 'Корабль «Радецкий»' },
  },
  scenes: {
    'oborishte-scene': { hintBg: '📍 Посетите историческую местность Оборище у Панагюриште' },
    'botev-kozloduy': {
      nameBg: 'Высадка в Козлодуе',
      hintBg: '📍 Посетите музей-пароход «Радецкий» в Козлодуе',
    },
    'zalavyaneto-levski': {
      nameBg: 'Арест Левского',
      hintBg: '📍 Посетите Кыкринский постоялый двор у Ловеча',
    },
    'batak-scene': { hintBg: '📍 Посетите историческую церковь «Святая Неделя» в Батаке' },
  },
  creatures: {
    vampir: { nameBg: 'Вампир' },
  },
  uniqueRewards: {
    'oganqt-na-shipka': {
      nameBg: 'Огонь Шипки',
      hintBg:
        '🏆 Посетите места Русско-турецкой войны (Плевен + Шипка) и завершите миссию «Апрельское восстание»',
    },
    'tarnovska-korona': {
      nameBg: 'Тырновская корона',
      hintBg: '🏆 Посетите Царевец, Плиску, Преслав и завершите миссию о болгарских царях',
    },
    'salzata-na-rila': {
      nameBg: 'Слеза Рилы',
      hintBg:
        '🏆 Посетите Рильский монастырь, Стобские пирамиды, Рильские озёра и завершите миссию о святых местах',
    },
    'zlatoto-na-trakite': {
      nameBg: 'Золото фракийцев',
      hintBg:
        '🏆 Посетите оба объекта в Мадаре и музей в Кырджали и завершите миссию «Мистический мир фракийцев»',
    },
    'pazitel-na-balgariq': {
      nameBg: 'Хранитель Болгарии',
      hintBg: '🏆 Посетите 200 мест и откройте все 4 уникальные награды',
    },
  },
  routeRewards: {
    monasteries: { nameBg: 'Святые места' },
    'ilinden-preobrazhenie': { nameBg: 'Илинденское восстание' },
    'liberation-war': { nameBg: 'Памятник Шипка' },
  },
  camera: {
    'rafailov-krast': 'Рафаилов крест',
    'coin-tsar-ivan-asen': 'Монета Ивана Асеня II',
    'rev-orajia': 'Оружие революционеров',
    'bust-sevt-iii': 'Бюст Севта III',
    'paisiy-istoriya': 'История славяноболгарская',
    'pechat-BRCK': 'Печать Революционного комитета',
    'znameto-na-shipka': 'Русско-турецкая война',
  },
};
