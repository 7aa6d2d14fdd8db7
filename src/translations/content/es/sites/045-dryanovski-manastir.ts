import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Entre paredes de roca, donde se juntan dos ríos, el monasterio de Dryanovo no se ve hasta que llegas a él. En la primavera de 1876, la partida del pope Hariton y Bacho Kiro resiste nueve días tras sus muros frente a un ejército regular con cañones. El monasterio arde hasta los cimientos y se vuelve a levantar, y los huesos de los caídos descansan en el patio. Hoy se oye sobre todo el río.',
    admission: 'Gratis',
    tips: 'La cueva de Bacho Kiro está a pocos minutos a pie por el paseo del río. Los días de fiesta ven temprano: el aparcamiento se llena enseguida.',
  },
  content: {
    heroSubtitle: 'Nueve días tras el muro del monasterio',
    fullDescription:
      'Aquí las rocas están tan juntas que el día empieza tarde y acaba pronto. En esta angostura el monasterio fue refugio de monjes, de hombres de letras y, al final, de unos doscientos insurrectos. Ven por la sombra y el río, pero guarda un rato para el museo: los nombres de la pared son de maestros, artesanos y alumnos.',
  },
};
