import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Zlatograd est la ville la plus méridionale du pays, et dans son vieux quartier les métiers ne s’exposent pas : ils travaillent. Un bienfaiteur du pays a restauré une vingtaine de maisons, de boutiques et d’ateliers : tailleur de costumes, potier, forgeron, orfèvre. Au café, la cafetière de cuivre tourne dans le sable chaud, et près de la rivière le moulin peut encore moudre la farine. Les ruelles sont courtes, mais les parcourir prend tout un après-midi.',
    admission: '4 leva (2 €)',
    tips: 'Le billet d’un jour couvre les musées de l’ensemble. Garde du temps pour un café sur le sable avec une confiture blanche.',
  },
  content: {
    heroSubtitle: 'Du café dans le sable chaud, tout près de la frontière',
    fullDescription:
      'Le matin, à Zlatograd, sonne ainsi : un marteau, un rouet, de l’eau et le léger frottement d’une cafetière dans le sable brûlant. Les maisons sont blanches, avec des galeries de bois, et la rivière passe tout près pour qu’on entende le moulin. La ville la plus méridionale de Bulgarie n’est pressée d’aller nulle part. De toute façon, plus loin, il n’y a qu’une côte et la Grèce.',
  },
};
