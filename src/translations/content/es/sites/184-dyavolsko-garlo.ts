import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'El río entra en la Garganta del Diablo con un rugido, cae cuarenta y dos metros en la oscuridad y no sale hasta varios cientos de metros más allá. Nadie ha seguido su curso entero, y los objetos que se echan a la corriente no aparecen por el otro lado. La sala a la que se baja es tan alta que escondería una iglesia grande, y la llaman la Atronadora. Según la tradición, Orfeo pasó por aquí a buscar a Eurídice entre los muertos.',
    workingHours: '10:00–17:00 (verano), 10:00–16:00 (invierno)',
    admission: '6 leva (3 €)',
    tips: 'Bajar es fácil; subir son unos trescientos escalones empinados. Lleva chaqueta y no corras, hay descansillos.',
  },
  content: {
    heroSubtitle: 'Aquí el río baja a ver a Orfeo',
    fullDescription:
      'La Garganta del Diablo no se mira, se escucha. Entras por un túnel largo, notas un aliento frío y al momento se pierde tu voz: en algún punto de la oscuridad, un río entero cae cuarenta y dos metros. El agua entra por arriba entre espuma, pasa bajo la roca y sale más abajo, tranquila, como si nada.',
  },
};
