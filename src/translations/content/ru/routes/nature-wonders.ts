import type { RouteTexts } from '../../language';

export const texts: RouteTexts = {
  outcome: 'Титул «Исследователь природы»',
  stages: [{}, {}, {}, {}, {}, { subtitle: '2914 м — Пирин' }, {}, {}, {}, {}, {}, {}, {}, {}],
};
