import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'La Skaklia de Vratsa tombe du bord du Balkan juste au-dessus de la ville et, en hautes eaux, se voit déjà depuis les rues. Elle a plus de cent mètres et compte parmi les plus hautes cascades du pays, mais son eau ne vient qu’en visite : à la fonte des neiges et après de fortes pluies. Aux mois secs, il reste un rocher mouillé avec des bandes sombres qui montrent son chemin. Le sentier traverse une hêtraie et des escaliers, le long des à-pics chers aux grimpeurs, et finit sur une plate-forme avec vue sur toute la plaine.',
    workingHours: 'Toute l’année',
    admission: 'Gratuit',
    tips: 'Viens entre mars et mai, c’est là qu’il y a le plus d’eau. Le sentier part de la lisière de la ville, il est raide et prend environ deux heures de montée : prends des bâtons et de quoi te couvrir.',
  },
  content: {
    heroSubtitle: 'Une cascade en visite, pas en location',
    fullDescription:
      'La Skaklia vient quand elle l’a décidé. À la fonte des neiges, son ruban blanc se voit jusque de la place de Vratsa ; en août, il ne reste qu’un souvenir mouillé sur le rocher. Le sentier te mène par une hêtraie jusqu’à des escaliers et une terrasse avec toute une plaine. Si l’eau n’est pas là, la vue, au moins, ne s’évapore pas.',
  },
};
