import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'La reina María de Rumanía elige en los años veinte del siglo XX la empinada costa de Balchik como refugio de verano. En lugar de un palacio levanta una villa blanca con minarete, la llama “El nido tranquilo” y la rodea de fuentes, una capilla, una cascada y terrazas de piedra que bajan hasta el mar. La reina desea que su corazón se quede aquí, y de verdad reposa un tiempo en la capilla Stella Maris.',
    workingHours: '08:00–20:00 (verano), 08:30–17:00 (invierno)',
    admission: '10 leva (5 €), 3 leva (1,50 €) niños',
    tips: 'Entra por arriba y ve bajando: así la cascada y el mar aparecen al final. El jardín botánico está en el mismo sitio, calcula 2–3 horas.',
  },
  content: {
    heroSubtitle: 'Una reina elige la orilla más tranquila',
    fullDescription:
      'Las escaleras de piedra bajan hacia el mar, pero siempre hay algo que te desvía: primero una fuente, luego un puentecito, luego un banco en el que no queda más remedio que sentarse. Está pensado así. La reina María no quiere un palacio para los desfiles, sino un sitio donde hasta la corona pueda quedarse en el perchero. Al agua llegarás, solo que más tarde.',
  },
};
