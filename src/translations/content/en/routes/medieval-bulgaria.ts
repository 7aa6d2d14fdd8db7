import type { RouteTexts } from '../../language';

export const texts: RouteTexts = {
  outcome: 'Artifact "Defender\'s Shield"',
  stages: [{ title: 'Tsarevets' }, { title: 'Baba Vida' }, {}, {}, {}, {}, {}, {}, {}, {}, {}, {}, {}, {}],
};
