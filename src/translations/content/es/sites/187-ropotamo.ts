import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  content: {
    heroSubtitle: 'Un río donde solo los pececillos tienen prisa',
    fullDescription:
      'Las barcas salen del puente, y tras la primera curva ya te has olvidado del mar. De los árboles cuelgan lianas, las tortugas se secan en las ramas caídas y sobre el agua pasa una chispa azul: un martín pescador. La desembocadura está a solo unos kilómetros. Pero el Ropotamo es un río al que nadie le ha dicho que corra.',
  },
};
