import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Sous la rue principale de Plovdiv se trouve un stade où trente mille personnes acclamaient leurs athlètes. Construit au IIe siècle, il est long d’environ 240 mètres, autant que toute la rue commerçante au-dessus. On n’en voit que la courbe, place Djoumaïa : des sièges de marbre à pattes de lion, l’entrée des concurrents et une partie de la piste. On y donnait des jeux sur le modèle des Jeux pythiques de Delphes, et les vainqueurs recevaient la gloire, des couronnes et des amphores. Entre les magasins, dans quelques sous-sols, se cachent d’autres morceaux du même stade.',
    workingHours: 'La partie ouverte se voit à toute heure. Le film est projeté en journée.',
    admission: 'Gratuit. Le film est payant à part.',
    tips: 'Descends jusqu’à la piste et assieds-toi sur le marbre, puis entre dans les magasins alentour : certains montrent des murs antiques. Sur place, le film en 3D montre tout le stade en quelques minutes.',
  },
  content: {
    heroSubtitle: 'L’arrivée est sous le magasin de chaussures',
    fullDescription:
      'La rue principale de Plovdiv a exactement la forme d’une course : longue, droite, avec des gens des deux côtés. Rien d’étonnant, elle est posée sur un stade. Sur la place, l’ouverture n’en montre que le virage, avec ses sièges de marbre et ses pattes de lion. Le reste continue sous les vitrines jusqu’à l’autre bout. Pendant que tu choisis une glace, on dirait que quelqu’un court encore sous toi vers l’arrivée.',
  },
};
