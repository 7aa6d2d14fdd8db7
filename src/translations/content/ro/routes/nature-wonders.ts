import type { RouteTexts } from '../../language';

export const texts: RouteTexts = {
  outcome: 'Titlu „Explorator al Naturii"',
  stages: [{}, {}, {}, {}, {}, { subtitle: '2.914 m — Pirin' }, {}, {}, {}, {}, {}, {}, {}, {}],
};
