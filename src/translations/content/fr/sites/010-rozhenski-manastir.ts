import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Le monastère de Rojen est le plus grand du Pirin et se dresse seul sur une hauteur verte, au milieu des pyramides de sable. Ses racines plongent dans le Moyen Âge ; son visage actuel vient des incendies et de l’obstination à rebâtir. L’église de la Nativité de la Vierge garde une iconostase sculptée, des vitraux et une icône de la Vierge tenue pour miraculeuse. Dans la cour, une vieille vigne fait de l’ombre.',
    admission: 'Gratuit',
    tips: 'Un sentier mène à Melnik entre les pyramides, deux heures à pied environ. La tombe de Yané Sandanski est aussi tout près du monastère.',
  },
  content: {
    heroSubtitle: 'Un monastère parmi les tours de sable',
    fullDescription:
      'La route serpente entre des aiguilles de sable et s’arrête soudain devant une porte ornée d’une vigne. Le monastère de Rojen est une petite forteresse avec une grande cour : galeries de bois, ombres, un banc où personne ne reste juste une minute. Les moines ont bien choisi : assez loin de Melnik pour avoir le silence, assez près pour que son vin arrive jusqu’ici.',
  },
};
