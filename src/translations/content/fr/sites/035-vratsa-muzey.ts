import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Cent soixante-cinq vases d’argent sortent d’un jardin du village de Rogozen au milieu des années 1980. Aujourd’hui, le trésor est la fierté du musée de Vratsa : coupes et petites cruches avec des déesses, des lions et des noms de rois thraces. À côté, la trouvaille du tumulus de Moguilanska : une couronne d’or et une jambière d’argent au visage tatoué de rayures. Des salles sont consacrées à Botev et à sa troupe.',
    admission: '6 leva (3 €)',
    tips: 'Place-toi devant la jambière de côté, puis de face : le visage change. Le musée est au centre, et le défilé de Vratsata à une dizaine de minutes en voiture.',
  },
  content: {
    heroSubtitle: 'Cent soixante-cinq surprises d’argent',
    fullDescription:
      'Les vases d’argent de Rogozen sont à des rois, mais c’est un homme qui voulait creuser une tranchée pour un tuyau dans sa cour qui les a trouvés. Regarde-les lentement : des lions y courent, des déesses y mènent des chevaux ailés, et une inscription nous donne même le nom du souverain. Dans la salle voisine t’attend un visage qui ne ressemble à aucun autre.',
  },
};
