import type { RouteTexts } from '../../language';

export const texts: RouteTexts = {
  stages: [{}, {}, {}, {}, { subtitle: 'V–IV вв. до н.э.' }, {}, {}, {}, {}],
};
