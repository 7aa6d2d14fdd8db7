import type { RouteTexts } from '../../language';

export const texts: RouteTexts = { outcome: 'Титул «Освободитель»' };
