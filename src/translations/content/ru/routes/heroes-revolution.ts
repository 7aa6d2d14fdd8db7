import type { RouteTexts } from '../../language';

export const texts: RouteTexts = {
  outcome: 'Титул «Бунтарь»',
  stages: [
    { subtitle: 'Христо Ботев, 1848 г.' },
    {},
    {},
    { title: 'Коприштица — начало' },
    {},
    {},
    { subtitle: '1 июня 1876 г.' },
    {},
  ],
};
