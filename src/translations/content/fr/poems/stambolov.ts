import type { PoemTexts } from '../../language';

export const texts: PoemTexts = {
  'stambolov-ne-shtem': {
    excerptBg:
      'Nous ne voulons pas de richesses,\nnous ne voulons pas d’argent :\nnous voulons la liberté,\nles droits de l’homme !',
    contextBg:
      'Stambolov l’écrit à vingt et un ans. La chanson est devenue la marche des insurgés. On la chantait à Oborichté, et la troupe de Botev la chantait aussi. Plus tard, son auteur est devenu Premier ministre, et ses ennemis la lui rappelaient souvent.',
    fullTextBg:
      'Nous ne voulons pas de richesses,\nnous ne voulons pas d’argent :\nnous voulons la liberté,\nles droits de l’homme !\n\nEn avant ! En avant !\nEn avant, marchons !\nDe l’esclavage, la Bulgarie,\nnous la délivrerons !\n\nNous ne voulons ni boyards,\nni pachas, nous n’en voulons pas :\nnos âmes ont soif, ont soif\nde la liberté !\n\nNous ne voulons ni dignitaires,\nni tsar orthodoxe :\nla sainte liberté,\nvoilà notre autel !\n\nNous ne voulons ni popes,\nni exarque charlatan !\nNous ne voulons pas être esclaves\nd’un seigneur qui s’est nommé lui-même !\n\nDéchirez, esclaves,\nle joug de l’esclavage :\nsi nous ne sommes pas libres,\nmieux vaut mourir !',
  },
};
