import type { PoemTexts } from '../../language';

export const texts: PoemTexts = {
  'po-patya-dreven': {
    excerptBg: 'Por el camino antiguo y viejo\nva un jinete tras otro jinete.',
    contextBg:
      'Compuesta especialmente para quienes viajan con esta aplicación. Su ritmo es el de una vieja danza búlgara, y el camino es el mismo por el que también tú vas de un lugar a otro.',
    fullTextBg:
      'Por el camino antiguo y viejo\nva un jinete tras otro jinete.\nLa piedra recuerda, el río canta,\ncada montaña los conoce.\n\n¿Quién ha pasado, quién se ha dormido,\nquién ha dejado aquí una chispa?\nAlza los ojos y echa a andar:\nte espera el camino desde el alba.',
  },
};
