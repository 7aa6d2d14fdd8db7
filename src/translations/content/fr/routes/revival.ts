import type { RouteTexts } from '../../language';

export const texts: RouteTexts = { outcome: 'Titre « Homme de la Renaissance »' };
