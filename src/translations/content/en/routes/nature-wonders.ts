import type { RouteTexts } from '../../language';

export const texts: RouteTexts = {
  outcome: 'Title "Nature Explorer"',
  stages: [{}, {}, {}, {}, {}, { subtitle: '2,914 m — Pirin' }, {}, {}, {}, {}, {}, {}, {}, {}],
};
