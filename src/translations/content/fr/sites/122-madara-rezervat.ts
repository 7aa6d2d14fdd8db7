import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Autour du Cavalier de Madara, il y a tout un monde que les gens pressés manquent. Sous les rochers se trouve la Grande Grotte, où les Thraces honoraient les nymphes, et alentour on distingue une villa romaine, un temple païen, des églises et des cellules d’ermites. Par de raides marches de pierre, on sort sur le plateau, où se dressent les murs d’une forteresse et d’où l’on voit jusqu’à Pliska. L’acoustique de la grotte est magnifique, et on y donne parfois des concerts.',
    admission: 'Avec le billet du Cavalier de Madara',
  },
  content: {
    heroSubtitle: 'Le rocher où tout le monde prie',
    fullDescription:
      'La plupart des gens photographient le Cavalier de Madara et s’en vont. Reste. À quelques minutes à pied se trouve la Grande Grotte, où les Thraces cherchaient les nymphes, près de laquelle les Romains avaient un domaine, et où les Bulgares sacrifiaient au dieu du ciel. Puis viennent les moines, qui creusent des cellules.',
  },
};
