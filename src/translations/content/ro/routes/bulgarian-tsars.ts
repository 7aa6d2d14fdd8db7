import type { RouteTexts } from '../../language';

export const texts: RouteTexts = {
  outcome: 'Deblochează „Titlu Regal"',
  stages: [{}, {}, { title: 'Călărețul din Madara' }, {}, {}, {}, {}, {}, {}, {}, {}, {}],
};
