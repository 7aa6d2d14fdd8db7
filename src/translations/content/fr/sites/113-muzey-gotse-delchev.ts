import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Jusqu’en 1951, Gotsé Deltchev s’appelle Nevrokop, et le musée se souvient de la ville sous ses deux noms. Le récit part de la romaine Nicopolis ad Nestum, dont les ruines sont à quelques kilomètres, et arrive aux foires, aux métiers et aux luttes pour la liberté de la fin du XIXe siècle. Les clochettes et les sonnailles ont une place à part : à leur son, les bergers reconnaissaient leur troupeau dans le brouillard.',
    admission: '3 leva (1,50 €)',
    tips: 'Continue jusqu’aux ruines de Nicopolis ad Nestum, près de Garmen, à une dizaine de minutes en voiture. De là, la route mène à Lechten et Kovatchévitsa.',
  },
  content: {
    heroSubtitle: 'Ville de sonnailles, de foires et de deux noms',
    fullDescription:
      'Une brebis avec une bonne sonnaille ne peut surprendre personne. Au musée de Gotsé Deltchev, tu apprendras pourquoi les bergers choisissaient les sons comme pour un orchestre et tu verras d’où venait le vacarme de la célèbre foire de Nevrokop. Entre le cuivre, les étoffes et les photos se tiennent les gens qui ne voulaient pas seulement commercer, mais aussi être libres.',
  },
};
