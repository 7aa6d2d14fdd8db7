import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Dans la Petite Basilique de Plovdiv, des cerfs boivent près du baptistère et des colombes se posent au bord des coupes. Les mosaïques sont du Ve siècle et ont été découvertes en 1988, quand on creusait pour un immeuble. Une inscription nomme le donateur qui a payé le sol, et c’est ainsi que sa gratitude nous parvient. L’église est petite et calme, facile à voir avec des enfants.',
    workingHours: '10:00–18:00 (mar–dim)',
    admission: '6 leva (3 €)',
    tips: 'La Basilique épiscopale, la grande, est à une dizaine de minutes à pied, et il y a souvent un billet commun. Regarde le baptistère de près : c’est là que sont les cerfs.',
  },
  content: {
    heroSubtitle: 'Des cerfs à l’abreuvoir en plein quartier',
    fullDescription:
      'Entre les immeubles, il y a une boîte de verre et de béton et, dedans, un matin paisible du Ve siècle. Des cerfs boivent, des colombes se mirent, et autour d’eux s’entrelacent des rubans et des rosettes. La Petite Basilique tient dans un seul regard, on la visite donc sans hâte. Ici, on n’a pas mal au cou, on a juste envie de parler tout bas.',
  },
};
