import type { RouteTexts } from '../../language';

export const texts: RouteTexts = {
  outcome: 'Titlu „Rebel"',
  stages: [
    { subtitle: 'Hristo Botev, 1848' },
    {},
    {},
    { title: 'Koprivshtitsa — începutul' },
    {},
    {},
    { subtitle: '1 iunie 1876' },
    {},
  ],
};
