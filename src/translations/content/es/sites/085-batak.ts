import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Batak es un nombre que en 1876 se oye en todas las capitales de Europa. El museo lo cuenta sin gritos: cómo se alza un pueblo trabajador del Ródope, cómo matan a miles de sus vecinos y cómo los reportajes del estadounidense Januarius MacGahan sacuden la conciencia del mundo. Fotos, objetos y listas de nombres llenan las salas. Aquí se habla bajo y después se calla mucho rato.',
    admission: '4 leva (2 €)',
  },
  content: {
    heroSubtitle: 'El nombre que el mundo no olvidó',
    fullDescription:
      'Batak es un pueblo de montaña de leñadores y constructores cuyo nombre ocupa en 1876 las primeras páginas de Europa. El museo habla de la gente antes y después de aquella primavera: cómo vivía, por qué se alzó y cómo los supervivientes volvieron a construirlo todo. La visita es dura, pero necesaria. Con niños, ve despacio y responde con sinceridad a sus preguntas.',
  },
};
