import type { RouteTexts } from '../../language';

export const texts: RouteTexts = {
  outcome: 'Τίτλος «Εξερευνητής της Φύσης»',
  stages: [{}, {}, {}, {}, {}, { subtitle: '2.914 μ. — Πιρίν' }, {}, {}, {}, {}, {}, {}, {}, {}],
};
