import type { RouteTexts } from '../../language';

export const texts: RouteTexts = {
  outcome: 'Titre « Rebelle »',
  stages: [
    { subtitle: 'Hristo Botev, 1848' },
    {},
    {},
    { title: 'Koprivchtitsa — le commencement' },
    {},
    {},
    { subtitle: '1er juin 1876' },
    {},
  ],
};
