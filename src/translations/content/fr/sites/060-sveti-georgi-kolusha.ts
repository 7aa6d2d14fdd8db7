import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Saint-Georges, dans le quartier de Kolocha, a été bâtie il y a environ mille ans : c’est la plus vieille église de Kioustendil. La coupole est petite, les murs sont de brique et de pierre, et de très anciennes peintures subsistent sous celles de la Renaissance nationale. La tradition affirme qu’ici est enterré le tsar Mihaïl Chichman, tombé à la bataille de Velbajd en 1330. Sa cour est l’un des endroits les plus calmes de la ville.',
    admission: '3 leva (1,50 €)',
  },
  content: {
    heroSubtitle: 'Le voisin millénaire de Kolocha',
    fullDescription:
      'Dans le quartier de Kolocha, entre des cours à cerisiers et des voitures garées, il y a une église d’environ mille ans. Saint-Georges est basse et arrondie, avec des voûtes croisées et des briques qui changent de couleur après la pluie. Ses plus vieilles peintures sont si pâles qu’il faut les attendre un peu. On n’y tient pas à plus d’une vingtaine. Juste assez pour entendre l’un d’eux soupirer.',
  },
};
