import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Apolonia Póntica, la ciudad griega más antigua de la costa búlgara, cabe en unas pocas salas junto al puerto de Sozopol. Hay ánforas sacadas del mar, vasos pintados de la necrópolis y pequeñas cosas que la gente se llevaba al más allá. Muchas vasijas se hundieron con cargamentos enteros de vino y aceite, por eso algunas aún llevan conchas pegadas.',
    workingHours: '09:00–18:00 (verano), 09:00–17:00 (invierno)',
    admission: '6 leva (3 €)',
    tips: 'Combina el museo con un paseo por la muralla y las viejas casas de madera. Entra antes de ir a la playa: a mediodía es cuando más llenas están las salas.',
  },
  content: {
    heroSubtitle: 'La ciudad de Apolo cabe en un ánfora',
    fullDescription:
      '¿Qué queda de una ciudad a la que el mar le ha ido quitando cosas durante miles de años? Vasos con bailarinas, anclas de piedra, frasquitos de perfume y ánforas cubiertas de mejillones. El museo de Sozopol es pequeño, pero cada objeto ha viajado más que la mayoría de los visitantes. Entra antes de echarte crema: las vitrinas te lo agradecerán.',
  },
};
