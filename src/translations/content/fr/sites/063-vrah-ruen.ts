import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Le Rouen est le plus haut sommet du massif d’Ossogovo et se dresse juste à la frontière avec la Macédoine du Nord. De ses 2 251 mètres, on voit Rila, le Pirin, la Vitocha et de lointaines cimes macédoniennes. La crête est herbeuse et arrondie, facile à la marche, mais exposée au vent et au brouillard, qui arrivent vite. En juillet, il y a sur les pentes assez de myrtilles pour arriver en retard au déjeuner.',
    workingHours: 'Toute l’année (été pour l’ascension)',
    admission: 'Gratuit',
    tips: 'Pars du refuge Ossogovo ou du lieu-dit Trité Bouki. Prends une pièce d’identité, car la crête suit la frontière.',
  },
  content: {
    heroSubtitle: 'Un sommet, deux rives du ciel',
    fullDescription:
      'Le Rouen ne se montre pas tout de suite. Le chemin traverse des forêts, puis des genévriers, puis quelque chose que tu prends pour le sommet et qui ne l’est pas. Enfin la montagne s’arrête et commence un ciel de deux pays. L’herbe est la même des deux côtés, et le vent n’a pas de papiers. Toi, prends les tiens. Et un vêtement chaud, car Ossogovo fabrique son temps tout seul.',
  },
};
