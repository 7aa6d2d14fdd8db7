import type { RouteTexts } from '../../language';

export const texts: RouteTexts = {
  outcome: 'Τίτλος «Επαναστάτης»',
  stages: [
    { subtitle: 'Χρίστο Μπότεφ, 1848' },
    {},
    {},
    { title: 'Κοπριβστίτσα — η αρχή' },
    {},
    {},
    { subtitle: '1 Ιουνίου 1876' },
    {},
  ],
};
