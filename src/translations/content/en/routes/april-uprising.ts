import type { RouteTexts } from '../../language';

export const texts: RouteTexts = {
  stages: [
    { title: 'Oborishte — the secret assembly' },
    { title: 'Koprivshtitsa — the beginning', subtitle: '20 April 1876' },
    { subtitle: 'IV Revolutionary District' },
    { subtitle: 'The banner of the uprising' },
    {},
    {},
    {},
    {},
    {},
    { title: 'Sveta Nedelya Church' },
    {},
    {},
    {},
    {},
    {},
  ],
};
