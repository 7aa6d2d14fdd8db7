import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Debajo de Pernik hay otra ciudad, de galerías, raíles y puntales de madera, en la que los hombres trabajaron sin sol más de un siglo. El museo está en una mina auténtica, con unos 600 metros de galerías bajo la colina. Se ven las herramientas, las lámparas y las señales de peligro, y se habla también de los caballos que tiraban de las vagonetas. Cuando el guía apaga la luz un momento, todo el mundo entiende lo que costaba una habitación caliente.',
    admission: '5 leva (2,50 €) / combinada con el museo 6 leva (3 €)',
    tips: 'Dentro hace fresco y hay humedad todo el año, así que lleva chaqueta. La visita es guiada: consulta antes la hora.',
  },
  content: {
    heroSubtitle: 'Una ciudad bajo la ciudad, donde siempre es de noche',
    fullDescription:
      'Bajas unos metros y se acaba el verano. Bajo Pernik arrancan galerías con puntales de madera, raíles y vagonetas, y en las paredes brillan granos negros. Durante más de un siglo la gente excavó aquí calor para estufas ajenas. El guía apaga la lámpara solo un momento. Ese momento es el que más recordarás.',
  },
};
