import type { RouteTexts } from '../../language';

export const texts: RouteTexts = { outcome: 'Titre « Loup de Mer »' };
