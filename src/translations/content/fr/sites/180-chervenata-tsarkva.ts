import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'L’Église rouge de Perouchtitsa est une ruine, mais ses arcs de brique s’élèvent encore à quatorze mètres au-dessus des vignes. Elle a été construite à la fin du Ve ou au début du VIe siècle, en forme de trèfle à quatre feuilles, chose rare dans les Balkans. Ses murs portaient des peintures en deux couches, dont il ne reste que des traces pâles. Le soir, la brique boit le soleil, et son nom n’a plus besoin d’explication.',
    workingHours: 'Toute l’année (de jour)',
    admission: '3 leva (1,50 €)',
    tips: 'Place-toi au milieu et regarde en l’air vers la coupole absente. Autour, des caves à mavroud reçoivent des visiteurs sur appel préalable.',
  },
  content: {
    heroSubtitle: 'Un trèfle de brique parmi les vignes',
    fullDescription:
      'Au milieu des champs, près de Perouchtitsa, se dressent des arcs si hauts que les moineaux y ont l’air du point sur un i. C’est l’Église rouge : un sanctuaire en forme de trèfle à quatre feuilles qui, depuis mille cinq cents ans, se sépare très lentement de ses briques. Il n’y a pas de toit. En revanche, le ciel entre librement et devient tout rouge au couchant.',
  },
};
