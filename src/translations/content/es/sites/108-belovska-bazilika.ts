import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Sobre Golyamo Belovo, en una loma con vistas al Ródope, están los arcos de ladrillo de una iglesia del siglo VI. Fue una gran basílica de tres naves, construida en tiempos del emperador Justiniano, cuando el valle estaba lleno de pueblos y fortalezas. El techo hace mucho que no existe, pero los arcos aún sostienen el cielo. Poca gente la conoce, y por eso su silencio se ha conservado casi tan bien como sus muros.',
    workingHours: 'Todo el año',
    admission: 'Gratis',
  },
  content: {
    heroSubtitle: 'Arcos que solo sostienen cielo',
    fullDescription:
      'Sobre Belovo hay una iglesia sin techo, sin puerta y sin multitudes. Quedan los altos arcos de ladrillo, por los que pasan nubes, escarabajos y, de vez en cuando, algún viajero curioso. La basílica de Belovo tiene unos quince siglos y no hace nada por impresionar a nadie. Eso es justo lo que funciona. Siéntate en la hierba y oirás pasar el tren allá abajo.',
  },
};
