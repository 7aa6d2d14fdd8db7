import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Des centaines de trous ronds et de rigoles couvrent le rocher plat de Belintach, et personne ne sait avec certitude ce qu’ils veulent dire. Les uns y voient une carte des étoiles, d’autres les assises de bâtiments de bois ou des autels du dieu thrace Sabazios. Le plateau est comme un navire de pierre au milieu des Rhodopes, long d’environ trois cents mètres et à pic de tous les côtés. Dans les traditions des villages voisins, même l’arche de Noé s’est arrêtée ici.',
    workingHours: 'Toute l’année',
    admission: 'Gratuit',
    tips: 'Du parking, on marche environ 30 minutes dans la forêt, avec une échelle à la fin. Viens au lever ou au coucher du soleil et ne t’approche pas du bord.',
  },
  content: {
    heroSubtitle: 'Un navire de pierre au pont troué',
    fullDescription:
      'Belintach ressemble à un navire qui a attendu la mer si longtemps qu’il s’est pétrifié. Tu montes par une échelle, tu débouches sur un large rocher, et sous tes pieds il y a des centaines de trous ronds, des rigoles et des creux plus grands. Pour les uns, c’est une carte du ciel, pour d’autres des logements de poutres. La seule chose sûre, c’est que quelqu’un a beaucoup travaillé et que la vue lui plaisait.',
  },
};
