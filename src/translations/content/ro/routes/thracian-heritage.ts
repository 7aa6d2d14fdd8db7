import type { RouteTexts } from '../../language';

export const texts: RouteTexts = {
  stages: [{}, {}, {}, {}, { subtitle: 'sec. V–IV î.Hr.' }, {}, {}, {}, {}],
};
