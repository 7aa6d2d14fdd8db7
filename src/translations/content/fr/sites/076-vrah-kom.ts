import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Du Kom part le plus long chemin de randonnée de la Stara Planina, qui ne finit qu’au cap Éminé, dans la mer. Le sommet a 2 016 mètres ; il est nu, herbeux et généreux en vues sur la Serbie, la Vitocha et la plaine du Danube. Ivan Vazov y monte quand il est en poste à Berkovitsa et consacre à la vue un poème que les gens récitent au sommet même.',
    workingHours: 'Toute l’année (mai–octobre pour l’ascension)',
    admission: 'Gratuit',
    tips: 'Du refuge Kom au sommet, il y a environ 2 heures. Si tu fais tout le parcours jusqu’à la mer, emporte un caillou d’ici et jette-le à l’eau à Éminé.',
  },
  content: {
    heroSubtitle: 'Le premier pas vers la mer',
    fullDescription:
      'Au Kom, les gens font une chose étrange : ils regardent vers l’est, où est la mer, et partent à pied. D’ici commence le chemin de crête de la Stara Planina jusqu’au cap Éminé. Si cela te paraît un peu beaucoup, le sommet est aussi une très belle fin de promenade. L’herbe est douce, le vent décidé et, avec un peu de chance, tu vois la moitié du Nord-Ouest bulgare et un bout de Serbie.',
  },
};
