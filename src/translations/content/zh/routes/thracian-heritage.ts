import type { RouteTexts } from '../../language';

export const texts: RouteTexts = { stages: [{}, {}, {}, {}, { subtitle: '公元前5至4世纪' }, {}, {}, {}, {}] };
