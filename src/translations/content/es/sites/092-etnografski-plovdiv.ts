import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'La casa de Argir Kuyumdzhioglu, de 1847, es una de las más bonitas de Plovdiv, y su fachada se curva como un violín. Hoy sus doce habitaciones guardan una destilería de rosas, máscaras de kukeri, gaitas, hebillas y cencerros. Los techos son soles de madera, hay más de cien ventanas y en el patio a veces se dan conciertos. Si solo tienes tiempo para una casa del casco antiguo, esta es buena elección.',
    workingHours: 'Mar–dom 09:00–18:00 (lun cerrado)',
    admission: '6 leva (3 €)',
  },
  content: {
    heroSubtitle: 'Una casa curvada como un violín',
    fullDescription:
      'El comerciante Argir Kuyumdzhioglu pidió una casa que se viera de lejos, y el maestro le dio una ola de madera. En sus habitaciones viven hoy gaitas, alambiques de rosas, kukeri (enmascarados con cencerros) y novias. Mira también hacia arriba. Los techos están hechos para gente a la que le gusta tumbarse después de comer. Y la acústica del patio es tal que se aplaude hasta un susurro.',
  },
};
