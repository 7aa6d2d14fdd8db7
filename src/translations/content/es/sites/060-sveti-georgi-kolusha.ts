import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'San Jorge, en el barrio de Kolusha, se construyó hace unos mil años y es la iglesia más antigua de Kyustendil. La cúpula es pequeña, los muros son de ladrillo y piedra, y bajo las pinturas del Renacimiento nacional quedan otras mucho más antiguas. La tradición dice que aquí está enterrado el zar Mihail Shishman, caído en la batalla de Velbazhd en 1330. Su patio es uno de los lugares más tranquilos de la ciudad.',
    admission: '3 leva (1,50 €)',
  },
  content: {
    heroSubtitle: 'El vecino milenario de Kolusha',
    fullDescription:
      'En el barrio de Kolusha, entre patios con cerezos y coches aparcados, hay una iglesia de unos mil años. San Jorge es baja y redondeada, con bóvedas cruzadas y ladrillos que cambian de color después de la lluvia. Sus pinturas más antiguas están tan pálidas que hay que esperarlas un poco. Dentro no caben más de una veintena de personas. Justo las que hacen falta para oír suspirar a una.',
  },
};
