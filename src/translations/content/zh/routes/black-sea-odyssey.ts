import type { RouteTexts } from '../../language';

export const texts: RouteTexts = { outcome: '头衔"海狼"' };
