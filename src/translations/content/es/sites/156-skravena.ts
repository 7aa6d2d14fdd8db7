import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'En un patio tranquilo junto a Skravena reposan los huesos de los hombres de Bótev, caídos en la montaña en 1876. Tras la muerte del voivoda (jefe de una partida), los suyos se dividen en grupos pequeños y los perseguidores los alcanzan uno a uno. La gente del lugar recoge sus huesos en secreto y los guarda durante años. Hoy el osario es modesto, y los nombres se leen despacio, porque detrás de cada uno hay una veintena de años de vida.',
    workingHours: 'Todo el año',
    admission: 'Gratis',
    tips: 'Deja una flor, si tienes. El lugar está cerca de la carretera de Botevgrad; calcula unos veinte minutos.',
  },
  content: {
    heroSubtitle: 'Un patio donde se lee despacio',
    fullDescription:
      'El osario de Skravena es modesto, y es justo lo que le va. Aquí descansan los hombres de Hristo Bótev que en mayo de 1876 cruzan el Danubio y no llegan vivos al verano. Eran sastres, maestros, estudiantes, comerciantes. Algunos tienen veinte años. Entra en silencio, busca un nombre y dilo. No hace falta más.',
  },
};
