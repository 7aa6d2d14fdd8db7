import type { RouteTexts } from '../../language';

export const texts: RouteTexts = {
  stages: [{}, {}, {}, {}, { subtitle: '5ος–4ος αι. π.Χ.' }, {}, {}, {}, {}],
};
