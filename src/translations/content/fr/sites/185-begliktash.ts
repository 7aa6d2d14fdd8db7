import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  content: {
    heroSubtitle: 'Une horloge de pierres et d’ombres',
    fullDescription:
      'Le sentier va parmi les chênes et, juste quand tu crois avoir perdu le chemin, la forêt s’ouvre. Dans la clairière, il y a des pierres comme des tables, des lits, des portes, et un énorme animal que chacun voit différemment. L’eau y court dans de petites rigoles. Même après une pluie tout à fait ordinaire, on dirait que quelque chose d’important se prépare.',
  },
};
