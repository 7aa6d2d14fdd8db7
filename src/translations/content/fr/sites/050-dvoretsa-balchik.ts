import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'La reine Marie de Roumanie choisit la rive escarpée de Baltchik comme refuge d’été dans les années 1920. Au lieu d’un palais, elle bâtit une villa blanche à minaret, l’appelle « Le Nid tranquille » et dispose autour des fontaines, une chapelle, une cascade et des terrasses de pierre qui descendent jusqu’à la mer. La reine souhaite que son cœur reste ici, et il repose en effet un temps dans la chapelle Stella Maris.',
    workingHours: '08:00–20:00 (été), 08:30–17:00 (hiver)',
    admission: '10 leva (5 €), 3 leva (1,50 €) enfants',
    tips: 'Entre par le haut et descends : ainsi la cascade et la mer apparaissent en dernier. Le jardin botanique est au même endroit, compte 2–3 heures.',
  },
  content: {
    heroSubtitle: 'Une reine choisit la rive la plus calme',
    fullDescription:
      'Les marches de pierre descendent vers la mer, mais quelque chose te détourne toujours : d’abord une fontaine, puis un petit pont, puis un banc où il faut absolument s’asseoir. C’est voulu. La reine Marie ne veut pas un palais pour la parade, mais un lieu où même la couronne peut rester au portemanteau. Tu arriveras à l’eau, seulement plus tard.',
  },
};
