import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'La más pequeña de las cuevas famosas del Ródope es también la más delicada: sus formaciones blancas parecen nieve que no se derrite. Snezhanka, Blancanieves, se descubre en 1961 cerca de la ciudad de Peshtera y mide apenas 145 metros. En la Sala Grande está la propia Blancanieves, y alrededor la imaginación encuentra enseguida a los enanitos. El techo y las paredes brillan a cada paso de la linterna.',
    workingHours: '10:00–18:00 (verano), 10:00–16:00 (invierno)',
    admission: '4 leva (2 €)',
    tips: 'Del aparcamiento a la entrada hay unos 15 minutos de subida por un paseo con sombra. Dentro hay 9 grados, así que lleva chaqueta también para los niños.',
  },
  content: {
    heroSubtitle: 'Un invierno de ciento cuarenta y cinco metros',
    fullDescription:
      'En las fotos, la cueva Snezhanka parece enorme, y en realidad es como un tren. A cambio está adornada como para una fiesta: cortinas blancas, columnas finas, formaciones de azúcar y paredes enteras que centellean. Una parece una muchacha de vestido largo. A los enanitos los eliges tú. Fuera puede ser agosto; dentro siempre es buen momento para la chaqueta.',
  },
};
