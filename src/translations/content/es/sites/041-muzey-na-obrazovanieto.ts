import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'En Gabrovo abre en 1835 la primera escuela laica búlgara, donde los niños se enseñan unos a otros. El museo está en el edificio de su heredera, el instituto Aprilov, y empieza por la caja de arena y el puntero para llegar al pupitre con tintero y los primeros ordenadores. Los mayores encuentran aquí su propia aula, y los niños, la prueba de que siempre ha habido deberes.',
    admission: '4 leva (2 €)',
  },
  content: {
    heroSubtitle: 'El recreo más largo del país',
    fullDescription:
      'En el instituto Aprilov el timbre suena ya para los visitantes. Empiezas por un cajoncito de arena donde los de primero escribían con el dedo y llegas a pupitres con tintero y ordenadores grandes como neveras. Aquí tu abuela puede tomarte la lección. Prepara una excusa para los deberes.',
  },
};
