import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Le cercle de béton de Bouzloudja ressemble à une soucoupe volante posée sur la crête et oubliée par les siens. Il est inauguré en 1981 comme maison-monument du Parti communiste, construite par le travail de milliers de soldats et de volontaires. Après 1989, il est abandonné, et la neige détruit les mosaïques à l’intérieur. Sur le même sommet, en 1868, tombe la troupe de Hadji Dimitar, et sa mémoire est ici plus ancienne que le béton.',
    workingHours: 'Toute l’année (extérieur seulement)',
    admission: 'Gratuit',
    tips: 'On n’entre pas, c’est dangereux. Fais le tour par l’extérieur et descends au monument de Hadji Dimitar. Le brouillard fait de bonnes photos, mais la route verglace.',
  },
  content: {
    heroSubtitle: 'Un cercle de béton sur une crête venteuse',
    fullDescription:
      'De la route, tu vois un cercle et une tour avec deux étoiles rouges. Plus tu approches, plus elles grandissent, elles et les fissures du béton. Bouzloudja est un lieu pour lequel les Bulgares se disputent : les uns se souviennent du chantier, les autres de l’époque qu’il glorifie. On n’entre pas. Mais du dehors, on voit comme la montagne reprend vite ce que personne ne garde.',
  },
};
