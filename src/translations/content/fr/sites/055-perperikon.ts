import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Perperikon est une ville taillée à même le rocher : rues, escaliers, citernes, tombes et une salle avec un trône de pierre. On vient sur cette colline depuis des milliers d’années, d’abord pour allumer un feu à ses dieux, puis pour y vivre. Beaucoup relient le lieu au sanctuaire de Dionysos où, selon les auteurs antiques, fut prédite la grandeur d’Alexandre le Grand. Les archéologues y sont chaque été, et la ville continue de grandir sous leurs yeux.',
    workingHours: 'Toute l’année (de jour)',
    admission: '6 leva (3 €)',
    tips: 'La montée dure environ 20 minutes sur les pierres. En été, pars avant 9 heures ou après 17 heures : la roche devient brûlante et il n’y a pas d’eau au sommet.',
  },
  content: {
    heroSubtitle: 'Toute une ville taillée dans un seul rocher',
    fullDescription:
      'Ici, on n’a pas apporté de pierres pour bâtir : on a enlevé le superflu. Pièces, rues, canaux et tombes sont creusés dans la colline même, et un œil attentif verra jusqu’aux logements de poutres depuis longtemps pourries. Monte le matin, quand les ombres sont longues : alors les creux redeviennent des marches, et les marches une rue.',
  },
};
