import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'En una loma boscosa junto a Sevlievo está Hotalich, una ciudad medieval que el bosque casi se había tragado. Los arqueólogos descubren murallas, iglesias, talleres y cientos de tumbas con joyas, señal de que aquí vivía gente acomodada. Parte de los muros se ha recrecido para que se vea la escala. Pero lo que más se siente es el silencio sobre el valle del Rositsa.',
    workingHours: 'Todo el año',
    admission: '2 leva (1 €)',
    tips: 'El último tramo se hace a pie por el bosque, una media hora. Hay pocas señales, así que descarga antes el mapa en el móvil.',
  },
  content: {
    heroSubtitle: 'La ciudad que devolvió el bosque',
    fullDescription:
      'La última media hora hasta Hotalich se camina. El bosque abre aquí un muro, allí una escalera, más allá una iglesia sin techo. Aquí hubo herreros, alfareros y mujeres con pendientes más bonitos que los nuestros. Después los árboles se hicieron cargo de todo. Hoy oirás un pájaro carpintero donde estaba el mercado.',
  },
};
