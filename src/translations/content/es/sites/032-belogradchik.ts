import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'La fortaleza de Belogradchik está construida a medias; la otra mitad se la inventó la naturaleza. Unas rocas rojas altas como catedrales hacen de muralla, y la gente solo rellenó los huecos. Aquí se han defendido romanos, búlgaros y otomanos, y los últimos disparos son de la guerra serbo-búlgara de 1885. Alrededor están los Monjes, la Madona, el Jinete y la Colegiala: cada roca tiene su nombre y su historia triste.',
    workingHours: '09:00–19:00 (verano), 09:00–17:00 (invierno)',
    admission: '6 leva (3 €) / 2 leva (1 €) niños',
    tips: 'Sube las escaleras hasta la última plataforma: desde allí las rocas se alinean hasta el horizonte. Después de llover, la piedra resbala.',
  },
  content: {
    heroSubtitle: 'Gigantes de piedra guardan la puerta',
    fullDescription:
      'Un niño construiría una fortaleza justo así: primero buscas unas rocas enormes y luego pones puertas entre ellas. En Belogradchik la naturaleza hizo el trabajo pesado, y los soldados añadieron muros, troneras y escaleras. El rojo viene del hierro de la piedra y, al atardecer, parece que alguien ha enchufado las rocas.',
  },
};
