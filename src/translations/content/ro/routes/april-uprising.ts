import type { RouteTexts } from '../../language';

export const texts: RouteTexts = {
  stages: [
    { title: 'Oborishte — adunarea secretă' },
    { title: 'Koprivshtitsa — începutul', subtitle: '20 aprilie 1876' },
    { subtitle: 'Districtul Revoluționar IV' },
    { subtitle: 'Steagul răscoalei' },
    {},
    {},
    {},
    {},
    {},
    { title: 'Biserica Sveta Nedelya' },
    {},
    {},
    {},
    {},
    {},
  ],
};
