import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Elin Pelin naît à Baïlovo et remplit ses nouvelles de gens qu’il connaît par leur nom. La maison-musée est modeste, avec une cour, une grange et la pièce où l’instituteur Dimitar Ivanov écrit ses premières histoires. Les portes basses et le vieux pupitre obligent les adultes à se pencher et poussent les enfants à demander où sont Pijo et Pendo. Autour, c’est la même plaine où rient et pleurent ses personnages.',
    admission: '2 leva / 1 lev étudiants',
    tips: 'Prends « Yan Bibiyan » pour les enfants et lis un chapitre sur le banc de la cour. Le village est à environ 50 km de Sofia.',
  },
  content: {
    heroSubtitle: 'Un village où les personnages s’assoient près de toi',
    fullDescription:
      'À Baïlovo, il y a une grange, une pièce basse et une plaine qui paraît familière même à la première visite. Tu l’as lue. Ici est né Elin Pelin, qui savait faire rire d’un mot et attrister du suivant. La maison est petite, et c’est justement pourquoi tu imagines sans peine comment tout ce qui se disait près du poêle filait droit dans le carnet.',
  },
};
