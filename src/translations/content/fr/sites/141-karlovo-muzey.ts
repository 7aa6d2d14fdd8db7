import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Karlovo est riche dès avant la Libération, et son musée est installé dans une vieille école construite avec l’argent du cordonnet de laine. On y voit comment la laine devenait une fine tresse noire qui bordait les vêtements de tout l’empire. Près des machines, des alambics à roses, des vases de cuivre et des costumes de la vallée des Roses. Une salle est consacrée à 1877, l’été le plus dur de la ville.',
    admission: '3 leva (1,50 €)',
    tips: 'Le musée de Levski est à une dizaine de minutes à pied. Demande à voir le cordonnet de Karlovo et comment une machine a remplacé des dizaines de mains.',
  },
  content: {
    heroSubtitle: 'Un cordon noir qui habille un empire',
    fullDescription:
      'Le cordonnet est mince, noir et à première vue ennuyeux, jusqu’à ce qu’on apprenne qu’il a construit la moitié de Karlovo. On en bordait des habits de la Bosnie à l’Anatolie. Les machines cliquetaient au bord de la rivière, les marchands comptaient les rouleaux, et avec l’argent on élevait des maisons et des écoles. Le musée réunit le cordon, les roses et l’été après lequel la ville s’est longtemps tue.',
  },
};
