import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Vladimir Dimitrov peint les jeunes filles des villages de Kioustendil comme des saintes, et les pommes derrière elles comme des auréoles. Ses contemporains l’appellent simplement le Maître. Il vit pauvrement, donne son argent et laisse des centaines de toiles où le rouge brille même par temps gris. La galerie garde la plus grande collection de ses tableaux et, à côté, des œuvres d’autres peintres du pays.',
    workingHours: '10:00–18:00 (mar–dim)',
    admission: '5 leva (2,50 €)',
    tips: 'Recule de trois pas devant les grandes toiles, puis approche-toi. Sa maison, au village de Chichkovtsi, est aussi un musée, à une vingtaine de minutes en voiture.',
  },
  content: {
    heroSubtitle: 'Des jeunes filles, des pommes et beaucoup de rouge',
    fullDescription:
      'Le Maître ne peint pas des paysannes, il peint des reines qui portent un tablier par hasard. Derrière leurs têtes brillent des pommes et des fleurs, comme une auréole d’or. La galerie de Kioustendil garde plus de toiles de Vladimir Dimitrov que toute autre, et entrer dans la salle, c’est comme si l’on t’allumait une lampe couleur d’été. Reste jusqu’à trouver le tableau qui te manquera dehors.',
  },
};
