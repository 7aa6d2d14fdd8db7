import type { RouteTexts } from '../../language';

export const texts: RouteTexts = { outcome: 'Título "Hombre del Renacimiento"' };
