import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'El monasterio de Glozhene está al borde de una peña como una pequeña fortaleza, y desde él el Balcán se ve en oleadas. La tradición lo relaciona con el príncipe de Kiev Georgi Glozh, que encontró refugio por aquí en el siglo XIII con el icono de su patrón, san Jorge. Dos veces lo bajaron al valle y dos veces volvió él solo a la peña, hasta que la gente entendió dónde había que construir. Levski se escondió aquí, y todavía enseñan la salida secreta bajo el suelo. Los edificios son bajos, de madera y cálidos, y el patio es como un jardín.',
    admission: 'Gratis',
    tips: 'La carretera desde Glozhene es estrecha y empinada: conduce despacio o sube a pie por el sendero señalizado, cerca de hora y media. Por la noche las nubes pasan por debajo del monasterio.',
  },
  content: {
    heroSubtitle: 'Un nido de águilas con lamparilla',
    fullDescription:
      'El monasterio de Glozhene está construido donde una persona normal solo pondría una bandera. La peña se acaba de golpe, las galerías de madera se asoman al vacío y las nubes pasan a veces por debajo del patio. El sitio es pequeño, y por eso todo está cerca: la iglesia, la fuente, el gato, el abismo. Si oyes pasos bajo el suelo, no te preocupes. La tradición dice que allí hay una salida secreta.',
  },
};
