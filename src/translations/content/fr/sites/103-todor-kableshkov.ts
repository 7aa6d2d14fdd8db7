import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Le 20 avril 1876, une lettre scellée de sang part de Koprivchtitsa, et avec elle commence l’Insurrection d’Avril. Todor Kablechkov l’écrit à vingt-cinq ans, et la maison où il a grandi est l’une des plus belles de la ville. La galerie arrondie, le salon symétrique et les plafonds sculptés datent de 1845. Les armes et les documents des vitrines rappellent que cette beauté a été quittée de plein gré.',
    admission: '6 leva (3 €)',
    tips: 'Lis à voix haute la copie de la Lettre sanglante. Passe ensuite par le Pont du premier coup de feu, à quelques minutes de la maison.',
  },
  content: {
    heroSubtitle: 'La maison où commence un avril',
    fullDescription:
      'La maison de Todor Kablechkov est l’une des plus belles de Koprivchtitsa : façade courbe, pièces rondes, plafonds sculptés. Dans une telle maison, on pourrait vivre tranquille. Mais le jeune maître choisit autre chose, et le 20 avril 1876 l’histoire part de cette porte. À l’intérieur, tu verras ses deux mondes : le salon et les armes.',
  },
};
