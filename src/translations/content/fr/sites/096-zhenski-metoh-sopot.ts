import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'De hauts murs, une porte basse et une cour pleine de fleurs : tel est le couvent de nonnes de Sopot, décrit par Vazov dans « Sous le joug ». Les religieuses tissaient, élevaient des vers à soie et apprenaient à lire aux filles. Derrière ces mêmes murs, Levski trouvait refuge, et les sœurs savaient quand se taire. L’église du couvent est petite et chaleureuse, avec des icônes du temps de la Renaissance nationale.',
    admission: 'Gratuit',
  },
  content: {
    heroSubtitle: 'Une porte basse qui garde des secrets',
    fullDescription:
      'Vazov a mis ici des sœurs qui savent tout sur tout le monde. Les vraies religieuses savaient une chose plus difficile : se taire. Derrière ce mur se cachait Levski, apprenaient les filles, se filait la soie et fleurissaient les roses. La porte est basse exprès. Si tu entres en baissant la tête, la première chose que tu fais, c’est entendre la cour.',
  },
};
