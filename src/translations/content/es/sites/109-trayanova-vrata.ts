import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'El emperador bizantino Basilio II se salva por los pelos en este paso el 17 de agosto de 986, derrotado por las tropas de Samuel. La fortaleza que lo domina, llamada Stenos, guardaba la frontera entre Tracia e Iliria ya desde época romana. Quedan gruesos muros de ladrillo y piedra, una entrada y torres cubiertas de maleza. La autopista pasa muy cerca, pero arriba solo se oye el bosque.',
    workingHours: 'Todo el año',
    admission: 'Gratis',
  },
  content: {
    heroSubtitle: 'El paso que asustó a un emperador',
    fullDescription:
      'La autopista deja atrás la Puerta de Trajano en un minuto, y aquí los ejércitos perdían días, caballos y confianza. La fortaleza está escondida en el bosque, un poco por encima de la carretera: gruesos muros de ladrillo y piedra, una puerta entre la maleza, unos peldaños. Alrededor hay tanto silencio que cuesta imaginar a todo un ejército imperial presa del pánico. Luego sopla el viento y resulta más fácil.',
  },
};
