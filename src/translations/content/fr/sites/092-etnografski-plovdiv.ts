import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'La maison d’Arguir Kouyoumdjioglou, de 1847, est l’une des plus belles de Plovdiv, et sa façade ondule comme un violon. Ses douze pièces abritent aujourd’hui une distillerie de roses, des masques de koukeri, des cornemuses, des boucles de ceinture et des sonnailles. Les plafonds sont des soleils de bois, les fenêtres plus d’une centaine, et il y a parfois des concerts dans la cour. Si tu n’as le temps que pour une seule maison de la vieille ville, celle-ci est un bon choix.',
    workingHours: 'Mar–dim 09:00–18:00 (lun fermé)',
    admission: '6 leva (3 €)',
  },
  content: {
    heroSubtitle: 'Une maison courbée comme un violon',
    fullDescription:
      'Le marchand Arguir Kouyoumdjioglou voulut une maison qui se voie de loin, et le maître lui donna une vague de bois. Ses pièces sont aujourd’hui habitées par des cornemuses, des alambics à roses, des koukeri (hommes masqués à cloches) et des mariées. Regarde aussi en l’air. Les plafonds sont faits pour des gens qui aiment s’allonger après le déjeuner. Quant à la cour, son acoustique est telle qu’on y applaudit même un chuchotement.',
  },
};
