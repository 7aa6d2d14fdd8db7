import type { RouteTexts } from '../../language';

export const texts: RouteTexts = {
  outcome: 'Artefact „Scutul Apărătorului"',
  stages: [{ title: 'Tsarevets' }, { title: 'Baba Vida' }, {}, {}, {}, {}, {}, {}, {}, {}, {}, {}, {}, {}],
};
