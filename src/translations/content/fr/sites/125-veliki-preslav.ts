import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Le tsar Siméon transfère la capitale à Véliki Preslav et se donne pour but d’éclipser Constantinople. Les palais sont habillés de marbre et de céramique peinte, et les lettrés y écrivent avec l’alphabet que les Bulgares emploient encore. Aujourd’hui, on distingue dans la verdure des portes, des murs, des rues et des églises, et au musée brillent les bijoux d’or d’une femme de la cour.',
    admission: '5 leva (2,50 €)',
  },
  content: {
    heroSubtitle: 'La ville où les lettres sont reines',
    fullDescription:
      'Véliki Preslav est construite pour éblouir les visiteurs. L’étranger passe porte après porte, voit du marbre, de l’or et de la céramique peinte, et enfin le tsar, avec son collier et sa ceinture d’or. Mais la plus grande richesse est sur les tables des lettrés. On y traduit, on y discute, on y compose en vieux bulgare. Des murs de pierre, il reste peu de chose ; avec ces lettres, on écrit encore.',
  },
};
