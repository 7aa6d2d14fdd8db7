import type { RouteTexts } from '../../language';

export const texts: RouteTexts = {
  outcome: 'Title "Rebel"',
  stages: [
    { subtitle: 'Hristo Botev, 1848' },
    {},
    {},
    { title: 'Koprivshtitsa — the beginning' },
    {},
    {},
    { subtitle: '1 June 1876' },
    {},
  ],
};
