import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Stépan Hindlian commerce avec l’Inde et se construit une maison dont les murs racontent les voyages. Venise, Constantinople et d’autres ports lointains sont peints dans les pièces, et au salon une fontaine de marbre faisait jadis jaillir de l’eau de rose. La maison, dans la vieille ville, date de la première moitié du XIXe siècle et c’est l’une des rares à avoir un vrai bain privé. Le plafond du salon est une étoile.',
    admission: '6 leva (3 €)',
    tips: 'Place-toi près de la fontaine et imagine les roses. Le billet combiné pour plusieurs maisons de la vieille ville revient moins cher que des billets séparés.',
  },
  content: {
    heroSubtitle: 'Une fontaine d’eau de rose dans le salon',
    fullDescription:
      'Le marchand Stépan Hindlian avait navigué jusqu’en Inde et voulait s’en souvenir tous les jours. C’est pourquoi il y a chez lui des villes sur les murs, une fontaine de marbre d’où gouttait l’eau de rose et un bain au sol chauffé. Les pièces sentent la cire et le vieux bois. À peine le seuil franchi, on cesse de visiter et on choisit où l’on boirait son thé.',
  },
};
