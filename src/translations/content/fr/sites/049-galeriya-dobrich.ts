import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'La galerie de Dobritch a une faiblesse rare : le papier. Ici, il ne sert pas seulement à dessiner, il devient sculptures, livres-objets et pièces entières, créés par des artistes de nombreux pays. À côté, des tableaux de Zlatiou Boyadjiev, de Vladimir Dimitrov – le Maître et des peintres de la Dobroudja, qui donnent au ciel les trois quarts de la toile parce que la plaine le permet.',
    workingHours: '09:00–17:00 (lun–ven)',
    admission: '3 leva (1,50 €)',
  },
  content: {
    heroSubtitle: 'Quand le papier se fait pierre',
    fullDescription:
      'Ici, une feuille de papier peut peser comme une armoire, briller, respirer ou pendre au plafond. La galerie de Dobritch réunit des œuvres en papier du monde entier et réussit à te surprendre avec une chose que tu tiens tous les jours. À l’autre étage, les peintres de la Dobroudja peignent le ciel. En bas, il leur reste un peu de champ.',
  },
};
