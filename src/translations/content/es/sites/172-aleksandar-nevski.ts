import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Las cúpulas doradas de San Alejandro Nevski son un gracias a los caídos por la libertad de Bulgaria y la señal por la que todos reconocen Sofía. Las obras, según el proyecto de Aleksandr Pomerántsev, terminan en 1912, y dentro caben unas cinco mil personas. Tiene tres altares de mármol y ónice, y la campana mayor pesa cerca de doce toneladas. En la cripta está una de las colecciones de iconos más ricas del mundo ortodoxo.',
    workingHours: '07:00–19:00, cripta: 10:00–17:30 (mar–dom)',
    admission: 'Gratis (cripta: 6 leva)',
    tips: 'Entra el sábado a vísperas, cuando canta el coro. La cripta tiene entrada aparte, a la izquierda de la principal, y merece una visita para ella sola.',
  },
  content: {
    heroSubtitle: 'Las cúpulas doradas sobre los adoquines amarillos',
    fullDescription:
      'La catedral de San Alejandro Nevski está hecha para verse de lejos, pero lo mejor empieza cuando los ojos se acostumbran a la penumbra. Mármol de varios países, velas encendidas y una cúpula enorme desde la que te mira Dios Sabaoth. El templo es un gracias a los caídos en la guerra ruso-turca, construido por un pueblo que acababa de aprender otra vez a ser un Estado.',
  },
};
