import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Sur une hauteur boisée près de Sevlievo se trouve Hotalitch, une ville médiévale que la forêt avait presque avalée. Les archéologues découvrent des murailles, des églises, des ateliers et des centaines de tombes avec des bijoux, signe que vivaient là des gens aisés. Une partie des murs a été rehaussée pour qu’on voie l’échelle. Mais ce qu’on ressent le plus, c’est le silence au-dessus de la vallée de la Rossitsa.',
    workingHours: 'Toute l’année',
    admission: '2 leva (1 €)',
    tips: 'Le dernier tronçon se fait à pied par la forêt, environ une demi-heure. Le balisage est rare, télécharge donc la carte sur ton téléphone à l’avance.',
  },
  content: {
    heroSubtitle: 'La ville que la forêt a rendue',
    fullDescription:
      'La dernière demi-heure jusqu’à Hotalitch se marche. La forêt ouvre ici un mur, là un escalier, là une église sans toit. Il y avait ici des forgerons, des potiers et des femmes aux boucles d’oreilles plus belles que les nôtres. Puis les arbres se sont chargés de tout. Aujourd’hui, tu entendras un pic là où était le marché.',
  },
};
