import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  content: {
    heroSubtitle: 'La grotte qui te regarde d’en haut',
    fullDescription:
      'Dans le plafond de Prohodna, il y a deux ouvertures pareilles, côte à côte, et la lumière y tombe comme un regard. Les gens les appellent les Yeux de Dieu. La grotte est percée aussi aux deux bouts, si bien que tu la traverses comme une porte de géants. Viens après la pluie. Alors les yeux pleurent.',
  },
};
