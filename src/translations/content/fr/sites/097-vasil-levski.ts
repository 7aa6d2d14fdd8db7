import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Vassil Levski naît à Karlovo le 18 juillet 1837, dans une petite maison avec une vigne et une galerie de bois. Les pièces sont modestes : un âtre, une table basse, des vases de cuivre et l’atelier où son père, teinturier, mélangeait les couleurs. Dans la chapelle près du musée, on garde une mèche de ses cheveux. L’Apôtre a été absent de ces pièces pendant des années, mais c’est ici qu’on comprend le mieux d’où il tenait sa patience.',
    admission: '6 leva (3 €)',
    tips: 'Entre d’abord dans la maison natale, puis dans la salle des documents. Le musée d’histoire et les vieilles maisons de Karlovo sont à quelques minutes à pied.',
  },
  content: {
    heroSubtitle: 'La maison basse d’un grand homme',
    fullDescription:
      'On s’attend à ce que la maison natale de l’Apôtre soit plus grande. Mais elle est basse, avec une galerie, un atelier de teinture et une cour où cinq enfants auraient du mal à se cacher. Le musée d’à côté raconte tout le chemin, de la soutane du diacre à la potence de Sofia. Et dans la chapelle, on garde une mèche de cheveux, coupée le jour où Levski décide qu’il ne restera pas moine.',
  },
};
