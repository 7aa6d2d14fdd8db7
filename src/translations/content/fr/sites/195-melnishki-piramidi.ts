import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  content: {
    heroSubtitle: 'Du sable qui se prend pour une cathédrale',
    fullDescription:
      'Les unes ressemblent à des tours, les autres à des champignons géants, et l’une est un chameau, sans aucun doute, pourvu qu’on la regarde de droite. Les pyramides de Melnik sont de sable, d’argile et de gravier, mais s’élèvent jusqu’à cent mètres. Personne ne les a bâties, et chaque pluie les termine. Le plus beau, c’est en fin d’après-midi, quand les pentes s’embrasent de jaune.',
  },
};
