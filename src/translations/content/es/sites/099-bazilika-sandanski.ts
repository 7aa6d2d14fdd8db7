import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Debajo del Sandanski actual hay una ciudad antigua con obispo, columnatas y suelos de mosaico. La basílica episcopal se construye y se reforma entre los siglos IV y VI: un patio con fuente, columnas de mármol y, bajo los pies, alfombras de piedra con pájaros, trenzas y cruces. Todo está en el centro de la ciudad, entre bloques de pisos, y por eso mismo sorprende.',
    admission: '4 leva (2 €)',
  },
  content: {
    heroSubtitle: 'Mosaicos entre los bloques de hoy',
    fullDescription:
      'Las columnas están en el centro de Sandanski, y en los balcones de al lado se secan toallas. Así es una ciudad que nunca se ha ido. La basílica episcopal es de cuando el cristianismo ya construye sin miedo: un patio ancho, mármol, agua y un suelo que se cruza como un jardín.',
  },
};
