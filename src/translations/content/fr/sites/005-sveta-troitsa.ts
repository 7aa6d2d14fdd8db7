import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Le clocher de pierre de la Sainte-Trinité se voit de partout dans la vieille ville et sonne les heures de Bansko. L’église est achevée en 1835, quand le pouvoir ne tolère que des églises basses et modestes, mais les habitants la bâtissent si grande que peu d’églises bulgares pourront longtemps se mesurer à elle. Les sculptures sont de Velian Ognev, et le haut mur de la cour cachait ses dimensions aux regards étrangers.',
    admission: 'Gratuit',
    tips: 'Fais aussi le tour de la cour, derrière le haut mur, même s’il n’y a pas d’office. Pour entrer, il faut avoir les épaules et les genoux couverts.',
  },
  content: {
    heroSubtitle: 'La grande église de la petite ville',
    fullDescription:
      'L’église de la Sainte-Trinité est plus grande que ce qu’un bourg de montagne devrait pouvoir s’offrir. Les gens de Bansko la bâtissent avec l’argent du commerce, de la ruse face au pouvoir et des pierres portées à bout de bras. À l’intérieur, il fait sombre et cela sent la cire ; au-dessus de la cour, le clocher mesure le temps de tout Bansko.',
  },
};
