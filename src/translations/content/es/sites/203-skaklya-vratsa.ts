import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'La Skaklya de Vratsa cae del borde del Balcán justo sobre la ciudad, y cuando lleva mucha agua se ve ya desde las calles. Mide más de cien metros y es de las cascadas más altas del país, pero su agua solo viene de visita: con el deshielo y tras las lluvias fuertes. En los meses secos queda una roca mojada con rayas oscuras que enseñan su camino. El sendero pasa por un hayedo y escaleras, junto a los cortados que adoran los escaladores, y acaba en un mirador sobre toda la llanura.',
    workingHours: 'Todo el año',
    admission: 'Gratis',
    tips: 'Ven entre marzo y mayo, cuando más agua hay. El sendero empieza a las afueras de la ciudad, es empinado y lleva unas dos horas de subida, así que coge bastones y algo de abrigo.',
  },
  content: {
    heroSubtitle: 'Una cascada de visita, no de alquiler',
    fullDescription:
      'Skaklya viene cuando quiere. Con el deshielo, su cinta blanca se ve hasta desde la plaza de Vratsa; en agosto solo queda un recuerdo mojado en la roca. El sendero te sube por un hayedo hasta unas escaleras y una terraza con una llanura entera. Si no está el agua, las vistas al menos no se evaporan.',
  },
};
