import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'En Pomorie la sal nace del sol, del viento y de la paciencia, y este museo enseña cómo. Está a la orilla misma del lago, donde aún funcionan las balsas poco profundas en las que el agua de mar se concentra a la antigua manera de Anquíalo. Dentro hay herramientas, documentos y fotos de salineros; fuera, vagonetas de madera y montoncitos blancos que se pueden tocar y probar.',
    workingHours: '09:00–19:00 (verano), 08:00–16:00 (invierno)',
    admission: '5 leva (2,50 €) / 2 leva (1 €) niños',
  },
  content: {
    heroSubtitle: 'El mar pasa, la sal se queda',
    fullDescription:
      'Un puñado de agua de mar parece vacío. Déjalo al sol y en el fondo quedará un rastro blanco: ese es todo el secreto de Pomorie. El museo cuenta cómo ha vivido la ciudad milenios de ese secreto: con rastrillos de madera, balsas bajas, un viento callado y gente que reconoce la lluvia por el olor.',
  },
};
