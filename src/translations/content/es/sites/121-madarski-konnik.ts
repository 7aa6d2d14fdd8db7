import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'A veintitrés metros del suelo, un jinete atraviesa a un león y su perro corre tras él, y así desde principios del siglo VIII. El Jinete de Madara está tallado en un acantilado, muy probablemente en tiempos del kan Tervel, y es el único relieve de este tipo en la Europa medieval. A su alrededor hay inscripciones en griego sobre guerras, alianzas y deudas sin pagar. La lluvia y el viento lo borran despacio, por eso la UNESCO lo protege desde 1979.',
    admission: '5 leva (2,50 €)',
    tips: 'Ven por la mañana: el sol da en la roca y las figuras se ven mejor que nunca. Lleva prismáticos para las inscripciones y luego sube por las escaleras a la meseta.',
  },
  content: {
    heroSubtitle: 'El jinete de piedra que no desmonta',
    fullDescription:
      'Primero solo ves roca. Luego alguien a tu lado señala con el dedo y de repente, a veintitrés metros de altura, hay un jinete, un león y un perro que corre. El Jinete de Madara se talló hace unos trece siglos y nadie sabe con certeza quién es. Pero sí sabemos lo que dice a todo el que pasa por la llanura: aquí hay un Estado y piensa quedarse.',
  },
};
