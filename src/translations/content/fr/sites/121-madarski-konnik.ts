import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'À vingt-trois mètres du sol, un cavalier transperce un lion, et son chien court derrière lui, et cela depuis le début du VIIIe siècle. Le Cavalier de Madara est taillé dans une paroi à pic, très probablement au temps du khan Tervel, et c’est le seul relief de ce genre dans l’Europe médiévale. Autour, des inscriptions en grec parlent de guerres, d’alliances et de dettes impayées. La pluie et le vent l’effacent lentement, c’est pourquoi l’UNESCO le protège depuis 1979.',
    admission: '5 leva (2,50 €)',
    tips: 'Viens le matin : le soleil éclaire la paroi, et c’est là qu’on voit le mieux les figures. Prends des jumelles pour les inscriptions, puis monte par les marches jusqu’au plateau.',
  },
  content: {
    heroSubtitle: 'Le cavalier de pierre qui ne met pas pied à terre',
    fullDescription:
      'D’abord, tu ne vois que du rocher. Puis quelqu’un à côté de toi tend le doigt, et soudain, à vingt-trois mètres de haut, il y a un cavalier, un lion et un chien qui court. Le Cavalier de Madara a été taillé il y a environ treize siècles, et personne ne sait avec certitude qui il est. Mais nous savons ce qu’il dit à tous ceux qui passent dans la plaine : ici, il y a un État, et il compte rester.',
  },
};
