import type { RouteTexts } from '../../language';

export const texts: RouteTexts = {
  outcome: 'Título "Rebelde"',
  stages: [
    { subtitle: 'Hristo Botev, 1848' },
    {},
    {},
    { title: 'Koprivshtitsa — el comienzo' },
    {},
    {},
    { subtitle: '1 de junio de 1876' },
    {},
  ],
};
