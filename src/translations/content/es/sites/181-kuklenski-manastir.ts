import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Al monasterio de Kuklen, de los Santos Cosme y Damián, la gente venía con sus dolores, y el manantial curativo aún corre en una pequeña capilla de piedra. Los santos hermanos eran médicos que no cobraban. En los siglos XVI–XVII trabaja aquí una escuela de copistas, de la que quedan libros con notas de escribas cansados. Los edificios son bajos, entre el verde, y las pinturas de la iglesia vieja se han oscurecido con las velas.',
    admission: 'Gratis',
    tips: 'Bebe del manantial sagrado y siéntate un rato en la galería. De Plovdiv al monasterio hay unos 15 km, los últimos por el bosque, por encima de Kuklen.',
  },
  content: {
    heroSubtitle: 'Médicos que no aceptan ni una moneda',
    fullDescription:
      'Cosme y Damián eran hermanos y médicos que curaban gratis. No es raro que la gente suba por el bosque de Kuklen para beber su agua. El monasterio está recogido a la sombra, las galerías son de madera cálida y la iglesia vieja huele a cera. Aquí se copiaban libros. En los márgenes, los escribas se quejaban a veces del frío y de la mala pluma.',
  },
};
