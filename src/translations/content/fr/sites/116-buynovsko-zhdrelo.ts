import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Dix kilomètres de route se faufilent entre les rochers des gorges de Bouïnovo, les plus longues des Rhodopes. La rivière Bouïnovska est plus petite que la place qu’elle s’est faite, et au plus étroit les parois se rejoignent presque en haut. C’est le Saut du loup : la tradition dit que les loups sautaient par là pour atteindre les moutons. L’été, des lézards se chauffent sur les pierres, et l’ombre garde la fraîcheur jusqu’à midi.',
    workingHours: 'Toute l’année',
    admission: 'Gratuit',
    tips: 'Conduis lentement : la route est étroite et l’on s’y croise rarement. La grotte de Yagodina est dans les mêmes gorges, et loin au-dessus se trouve le belvédère Orlovo Oko.',
  },
  content: {
    heroSubtitle: 'Une route où les rochers se chuchotent des choses',
    fullDescription:
      'Les gorges de Bouïnovo commencent doucement : une rivière, un pré, une vache au milieu de la route. Puis les rochers se rapprochent des deux côtés, comme pour se dire un secret, et la route se tasse entre eux. Au plus étroit, le Saut du loup est au-dessus de ta tête. Le loup devait être en excellente forme. Toi, reste en bas, il y a de toute façon assez à voir.',
  },
};
