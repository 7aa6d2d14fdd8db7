import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'El monasterio de Rozhen es el mayor del Pirin y se alza solo en una loma verde, entre pirámides de arena. Sus raíces están en la Edad Media; su aspecto de hoy, en los incendios y en la terquedad de volver a construir. La iglesia de la Natividad de la Virgen guarda un iconostasio tallado, vidrieras y un icono de la Virgen que tienen por milagroso. En el patio da sombra una vieja parra.',
    admission: 'Gratis',
    tips: 'A Melnik lleva un sendero entre las pirámides, unas dos horas a pie. Junto al monasterio está también la tumba de Yane Sandanski.',
  },
  content: {
    heroSubtitle: 'Un monasterio entre torres de arena',
    fullDescription:
      'La carretera serpentea entre agujas de arena y de pronto se para ante una puerta con parra. El monasterio de Rozhen es una pequeña fortaleza con un gran patio: galerías de madera, sombras, un banco en el que nadie se queda solo un minuto. Los monjes eligieron bien: lo bastante lejos de Melnik para tener silencio y lo bastante cerca para que llegue su vino.',
  },
};
