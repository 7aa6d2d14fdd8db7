import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Plus haut que le Moussala, il n’y a rien dans les Balkans : 2 925 mètres, quelques-uns seulement de plus que l’Olympe. Le sommet de pierre de Rila est nu et venteux, et l’on y reconnaît presque toutes les montagnes bulgares. En dessous, il y a sept lacs glaciaires, et le plus haut, le lac Gelé, ne dégèle parfois qu’en juillet. À la station météorologique, là-haut, on mesure le temps depuis 1932.',
    workingHours: 'Toute l’année (juin–septembre pour l’ascension)',
    admission: 'Télésiège : 30 leva (15 €) aller-retour',
    tips: 'De Borovets, prends la télécabine jusqu’à Yastrebets ; de là au sommet, il y a environ 3 heures. Vérifie la météo : les orages de l’après-midi arrivent ici presque à heure fixe.',
  },
  content: {
    heroSubtitle: 'Le point le plus haut entre deux mers',
    fullDescription:
      'À 2 925 mètres, il n’y a plus où monter. Tout le reste, dans les Balkans, est plus bas : les sept lacs sous le sommet, les pins de Borovets, les villes où il fait chaud en ce moment. Le chemin est long, mais il n’est pas réservé aux alpinistes, et les derniers mètres longent une rampe de fer. En haut, ça souffle, alors mets d’abord ta veste, et regarde ensuite.',
  },
};
