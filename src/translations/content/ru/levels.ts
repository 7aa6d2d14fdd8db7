import type { NamesOf } from '../names';

export const levels: NamesOf<'levels'> = {
  levels: {
    1: { titleBg: 'Турист' },
    2: { titleBg: 'Путешественник' },
    3: { titleBg: 'Исследователь' },
    4: { titleBg: 'Историк' },
    5: { titleBg: 'Герой' },
    6: { titleBg: 'Хранитель болгарской истории' },
    7: { titleBg: 'Хан' },
    8: { titleBg: 'Царь' },
    9: { titleBg: 'Легенда' },
  },
  skins: {
    warrior: {
      nameBg: 'Крестоносец',
      descriptionBg: 'Пройдите путь средневекового рыцаря — от новобранца до легендарного крестоносца.',
      levelNamesBg: {
        1: 'Новобранец',
        2: 'Обученный воин',
        3: 'Лёгкий рыцарь',
        4: 'Рыцарь',
        5: 'Элитный рыцарь',
        6: 'Командир',
        7: 'Военачальник',
        8: 'Легендарный рыцарь',
      },
    },
  },
  time: { minutes: 'мин', hours: 'часа', hour: 'час' },
};
