import type { RouteTexts } from '../../language';

export const texts: RouteTexts = {
  outcome: 'Titlu „Pelerin"',
  stages: [{ title: 'Mănăstirea Rila' }, { subtitle: 'sec. XI' }, {}, {}, {}, {}, {}, {}, {}],
};
