import type { RouteTexts } from '../../language';

export const texts: RouteTexts = {
  outcome: 'Título "Peregrino"',
  stages: [{ title: 'Monasterio de Rila' }, { subtitle: 's. XI' }, {}, {}, {}, {}, {}, {}, {}],
};
