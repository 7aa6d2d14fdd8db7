import type { RouteTexts } from '../../language';

export const texts: RouteTexts = {
  outcome: 'Τίτλος «Προσκυνητής»',
  stages: [{ title: 'Μοναστήρι της Ρίλας' }, { subtitle: '11ος αι.' }, {}, {}, {}, {}, {}, {}, {}],
};
