import type { PoemTexts } from '../../language';

export const texts: PoemTexts = {
  'hvyrkovatata-cheta': {
    excerptBg:
      'Seul Benkovski, parmi nous, avait un bonnet de fourrure ; nous autres, nous portions tous encore le fez.',
    contextBg:
      'Zahari Stoyanov a chevauché dans la troupe de Benkovski, puis il a tout décrit : le drôle et le terrible. Les derniers mots d’ici, le voïvode les a dits sur un sommet, en regardant brûler Panaguiourichté.',
    fullTextBg:
      'Les lecteurs se souviennent que nous les avons laissés dans la maison du père Ivan Totiouv, au beau milieu de Panaguiourichté ; ils se souviennent aussi que ce patriote bulgare ne savait où nous mettre, tant il était content. Il se réjouissait seulement de ce que son humble toit ait mérité d’accueillir pendant 24 heures les apôtres de la révolution, les porteurs de la liberté…\n\n…\n\nSeul Benkovski, parmi nous, avait un bonnet de fourrure ; nous autres, nous portions tous encore le fez.\n\n…\n\n– Mon but est déjà atteint ! Dans le cœur du tyran, j’ai ouvert une plaie si cruelle qu’elle ne guérira jamais !',
  },
};
