import type { RouteTexts } from '../../language';

export const texts: RouteTexts = {
  outcome: 'Title "Pilgrim"',
  stages: [{ title: 'Rila Monastery' }, { subtitle: '11th c.' }, {}, {}, {}, {}, {}, {}, {}],
};
