import type { RouteTexts } from '../../language';

export const texts: RouteTexts = {
  stages: [
    { title: 'Οβορίστε — η μυστική συνέλευση' },
    { title: 'Κοπριβστίτσα — η αρχή', subtitle: '20 Απριλίου 1876' },
    { subtitle: 'IV Επαναστατική Περιφέρεια' },
    { subtitle: 'Η σημαία της εξέγερσης' },
    {},
    {},
    {},
    {},
    {},
    { title: 'Εκκλησία Σβέτα Νεντέλια' },
    {},
    {},
    {},
    {},
    {},
  ],
};
