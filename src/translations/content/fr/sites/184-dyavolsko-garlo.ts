import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'La rivière entre dans la Gorge du Diable en rugissant, tombe de quarante-deux mètres dans le noir et ne ressort que quelques centaines de mètres plus loin. Personne n’a suivi son trajet entier, et les objets lâchés dans le courant ne reparaissent pas de l’autre côté. La salle où l’on descend est si haute qu’elle cacherait une grande église, et on l’appelle la Grondante. Selon la tradition, Orphée est passé par ici chercher Eurydice chez les morts.',
    workingHours: '10:00–17:00 (été), 10:00–16:00 (hiver)',
    admission: '6 leva (3 €)',
    tips: 'Descendre est facile ; remonter, c’est environ trois cents marches raides. Prends une veste et ne te presse pas, il y a des paliers pour souffler.',
  },
  content: {
    heroSubtitle: 'Ici, la rivière descend chez Orphée',
    fullDescription:
      'La Gorge du Diable ne se regarde pas, elle s’écoute. Tu entres par un long tunnel, tu sens une haleine froide, et l’instant d’après ta voix se perd : quelque part dans le noir, toute une rivière tombe de quarante-deux mètres. L’eau entre par le haut en écumant, passe sous la roche et ressort plus bas, tranquille, comme si de rien n’était.',
  },
};
