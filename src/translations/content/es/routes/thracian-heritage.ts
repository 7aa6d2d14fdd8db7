import type { RouteTexts } from '../../language';

export const texts: RouteTexts = { stages: [{}, {}, {}, {}, { subtitle: 's. V–IV a.C.' }, {}, {}, {}, {}] };
