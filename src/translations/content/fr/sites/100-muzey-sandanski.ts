import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Le musée de Sandanski est construit sur sa plus grande trouvaille : une basilique paléochrétienne au sol de mosaïque. Les mosaïques se regardent à l’endroit même où les maîtres les ont posées il y a quinze siècles. Autour, des stèles de marbre avec des visages, des noms et des familles entières de la moyenne Strouma, terre de la tribu thrace des Maèdes, à laquelle on rattache aussi Spartacus.',
    admission: '3 leva (1,50 €)',
  },
  content: {
    heroSubtitle: 'Sous le musée dort toute une église',
    fullDescription:
      'D’ordinaire, les musées cherchent une place pour leurs mosaïques. Ici, c’est l’inverse : les mosaïques étaient déjà en place, et c’est le musée qui est venu à elles. Pendant que tu les regardes d’en haut, des familles de la Strouma te regardent depuis leurs dalles de marbre. Leurs noms sont gravés avec soin, comme si elles voulaient que ce soit toi qui les lises.',
  },
};
