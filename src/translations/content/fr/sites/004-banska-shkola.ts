import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Bansko a sa propre école de peinture, et son histoire est réunie dans l’ancien métochion (maison dépendant d’un monastère) de Rila. Tout commence avec Toma Vichanov, dit le Moler, qui rapporte de Vienne des couleurs légères et des visages vivants. Son fils Dimitar et son petit-fils Siméon continuent le métier. Leurs icônes sont douces, presque familières : les saints te regardent comme des voisins.',
    admission: '3 leva (1,50 €)',
    tips: 'Il y a aussi des œuvres des Moler dans l’église de la Sainte-Trinité : elle est toute proche et prolonge naturellement la promenade.',
  },
  content: {
    heroSubtitle: 'Trois générations, une seule palette',
    fullDescription:
      'L’ancienne maison du monastère de Rila réunit les icônes de l’école de Bansko. Les saints ont les joues roses, les mains douces et des yeux qui te suivent amicalement. L’école est une affaire de famille : grand-père, fils et petit-fils se transmettent les couleurs et, avec elles, l’audace de peindre à leur façon.',
  },
};
