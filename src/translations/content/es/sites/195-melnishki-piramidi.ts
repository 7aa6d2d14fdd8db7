import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  content: {
    heroSubtitle: 'Arena que se hace pasar por catedral',
    fullDescription:
      'Unas parecen torres, otras, setas gigantes, y una es un camello sin ninguna duda, siempre que la mires desde la derecha. Las pirámides de Melnik son de arena, arcilla y grava, pero se alzan hasta cien metros. Nadie las construyó, y cada lluvia las termina. Lo mejor es verlas a última hora de la tarde, cuando las laderas se encienden en amarillo.',
  },
};
