import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Stanislav Dospevski étudie la peinture en Russie et s’installe à Pazardjik pour peindre des vivants, pas seulement des saints. Dans les années 1860, il décore lui-même sa maison : vues de villes aux murs, guirlandes aux plafonds. À côté pendent les portraits de sa sœur Domnika, de ses amis et de lui-même. À cause de ses liens avec les révolutionnaires, il meurt dans une prison de Constantinople peu avant la Libération.',
    workingHours: '09:00–17:00 (lun–ven)',
    admission: '4 leva (2 €)',
    tips: 'Cherche le portrait de Domnika Lambreva et sa robe, qui dit l’époque. La cathédrale, avec des icônes de lui, est à quelques minutes à pied.',
  },
  content: {
    heroSubtitle: 'Le peintre qui a peint aussi les murs',
    fullDescription:
      'Stanislav Dospevski revient de Saint-Pétersbourg avec un diplôme et trouve un client qui ne refuse jamais : sa propre maison. Aux murs des villes, aux plafonds des guirlandes et, entre les deux, des gens habillés pour leur première photo. Sauf que la photo n’existait pas. Il n’y avait que lui.',
  },
};
