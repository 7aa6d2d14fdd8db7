import type { RouteTexts } from '../../language';

export const texts: RouteTexts = {
  stages: [{}, {}, {}, {}, { subtitle: 'Ve–IVe s. av. J.-C.' }, {}, {}, {}, {}],
};
