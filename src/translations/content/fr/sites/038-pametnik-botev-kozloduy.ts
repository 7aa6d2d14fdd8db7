import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Sur cette rive du Danube, Hristo Botev et environ deux cents hommes descendent du Radetzky et embrassent la terre. Le monument est là où la troupe se range sous le drapeau et part vers le Balkan. Autour, un parc avec des allées et de vieux arbres, et un fleuve large et calme. C’est d’ici que part chaque printemps la marche vers Okoltchitsa, environ 120 kilomètres en cinq ou six jours.',
    workingHours: 'Toute l’année',
    admission: 'Gratuit',
  },
  content: {
    heroSubtitle: 'Ici, deux cents hommes embrassent la terre',
    fullDescription:
      'Le parc de Kozlodouï va jusqu’au Danube, et on le prendrait facilement pour un coin à pique-nique. Puis on voit le monument et la rive en contrebas. Le 17 mai 1876, selon l’ancien calendrier, Botev et sa troupe débarquent ici, s’agenouillent et embrassent la terre. Reste un moment au bord de l’eau et essaie d’entendre la machine à vapeur.',
  },
};
