import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Kyustendil se levanta sobre la Pautalia romana, una ciudad con baños termales y su propio santuario de Asclepio, el dios que cura. Parte del museo está en la antigua mezquita de Ahmed Bey, bajo cuya cúpula hay estatuas de mármol, altares y monedas. Las demás colecciones hablan de las guerras, los oficios y los trajes de la comarca de Kraishte. La gente venía aquí por el agua caliente hace dos mil años, y sigue viniendo.',
    admission: '4 leva (2 €)',
  },
  content: {
    heroSubtitle: 'Estatuas al calor de una cúpula',
    fullDescription:
      'Antes de ser Kyustendil, la ciudad es Pautalia: romana, rica y siempre envuelta en vapor. La gente viene a bañarse, a curarse y a dar las gracias a Asclepio con una plaquita de mármol. Parte del museo está en una antigua mezquita, y la mezcla es una delicia: dioses paganos, cúpula islámica, conservadora búlgara.',
  },
};
