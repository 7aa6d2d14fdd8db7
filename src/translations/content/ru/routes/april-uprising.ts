import type { RouteTexts } from '../../language';

export const texts: RouteTexts = {
  stages: [
    { title: 'Оборище — тайное собрание' },
    { title: 'Копривштица — начало', subtitle: '20 апреля 1876 г.' },
    { subtitle: 'IV революционный округ' },
    { subtitle: 'Знамя восстания' },
    {},
    {},
    {},
    {},
    {},
    { title: 'Церковь «Святая Неделя»' },
    {},
    {},
    {},
    {},
    {},
  ],
};
