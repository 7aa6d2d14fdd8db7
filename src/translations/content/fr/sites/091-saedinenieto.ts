import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Le 6 septembre 1885, la Principauté de Bulgarie et la Roumélie orientale s’unissent presque sans un coup de feu, et Plovdiv est au cœur de l’événement. Le musée d’histoire raconte l’Unification dans le bâtiment où siégeait l’Assemblée régionale. Télégrammes, drapeaux et portraits montrent combien la décision fut courageuse et risquée. Parmi les héros, presque chaque visiteur reconnaît le nom de sa propre rue.',
    workingHours: '10:00–17:00 (mar–dim)',
    admission: '5 leva (2,50 €)',
  },
  content: {
    heroSubtitle: 'Le jour où deux ne font plus qu’un',
    fullDescription:
      'Entre 1878 et 1885, tu vas de Sofia à Plovdiv et, à mi-chemin, tu passes une frontière, alors que des deux côtés les grands-mères cuisent la même banitsa (feuilleté au fromage). Le musée d’histoire raconte comment cela finit : avec des télégrammes, quelques cavaliers, un gouverneur tiré du lit et beaucoup de chapeaux lancés en l’air. Le bâtiment a été construit pour le parlement de la Roumélie orientale. La dernière chose importante qu’il a entendue, c’est que cet État n’existait plus.',
  },
};
