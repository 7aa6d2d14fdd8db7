import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'La ciudad más pequeña de Bulgaria cuenta sus grandes tiempos en la Casa del Bajá, bajo las rocas de arenisca. Las fotos antiguas muestran un Melnik de casas apretadas, decenas de iglesias y comerciantes que llevaban su vino muy lejos, hacia el oeste. Aquí se aloja Yane Sandanski en el otoño de 1912, cuando la ciudad recibe la libertad.',
    admission: '3 leva (1,50 €)',
    tips: 'Compara las calles de las fotos antiguas con las de hoy: muchas casas aún se reconocen. La casa de Kordopulov está a unos diez minutos barranco arriba.',
  },
  content: {
    heroSubtitle: 'El gran pasado de una ciudad diminuta',
    fullDescription:
      'Cuenta las casas del Melnik de hoy y luego mira las fotos antiguas. Donde ahora hay hierba hubo calles con tiendas, iglesias y faroles. El museo explica adónde fueron: se las llevaron una guerra, varios incendios y muchos carros que partieron hacia el sur. Lo que queda es vino, fe y terquedad.',
  },
};
