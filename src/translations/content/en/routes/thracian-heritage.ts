import type { RouteTexts } from '../../language';

export const texts: RouteTexts = { stages: [{}, {}, {}, {}, { subtitle: '5th–4th c. BC' }, {}, {}, {}, {}] };
