import type { RouteTexts } from '../../language';

export const texts: RouteTexts = {
  outcome: 'Unlocks "Royal Title"',
  stages: [{}, {}, { title: 'The Madara Horseman' }, {}, {}, {}, {}, {}, {}, {}, {}, {}],
};
