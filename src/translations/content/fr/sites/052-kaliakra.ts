import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Kaliakra s’avance de deux kilomètres dans la mer Noire et tombe dans l’eau en falaises rouges d’environ 70 mètres. Le long du cap se devinent les portes et les murs de la forteresse d’où le despote Dobrotitsa gouverne ses terres au XIVe siècle. On y parle de quarante jeunes filles qui nouèrent leurs cheveux et sautèrent ensemble pour ne pas devenir esclaves. Si la mer est calme, regarde en bas : des dauphins passent parfois.',
    workingHours: 'Toute l’année (musée 10:00–18:00)',
    admission: '3 leva (1,50 €)',
    tips: 'À la pointe du cap, le vent souffle fort, tiens bien chapeaux et enfants. En mai, la steppe fleurit, et la baie de Bolata est à quelques minutes en voiture.',
  },
  content: {
    heroSubtitle: 'Là où la steppe finit à pic',
    fullDescription:
      'Les derniers pas sur Kaliakra sont les plus venteux de Bulgarie. À gauche la mer, à droite la mer, devant aussi, et sous les pieds une roche rougeâtre trouée par les vagues. Ici vivait toute une ville avec bain, églises et port ; les locataires sont désormais des cormorans, des hérissons et des touristes qui tiennent leur chapeau.',
  },
};
