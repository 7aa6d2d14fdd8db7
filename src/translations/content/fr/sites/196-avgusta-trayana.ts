import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Stara Zagora est posée sur une ville romaine qui portait le nom de l’empereur Trajan, et beaucoup de ses rues sont droites depuis ce temps-là. On a dégagé le forum : une place aux dalles de marbre, des murs et des rangées de sièges où l’on entend de nouveau de la musique en été. Augusta Traiana avait le droit de frapper sa propre monnaie et gardait les routes de la Thrace. La ville du dessus ne cache pas les vieilles pierres, elle se promène entre elles.',
    workingHours: 'Toute l’année',
    admission: 'Gratuit',
    tips: 'Vois aussi les Habitations néolithiques de la ville, parmi les mieux conservées d’Europe. Pour le soir, vérifie s’il y a un concert au forum.',
  },
  content: {
    heroSubtitle: 'Une place romaine avec billets de concert',
    fullDescription:
      'Stara Zagora a des rues où l’on ne peut pas se perdre : droites, longues et plantées de tilleuls. L’habitude est ancienne. Dessous se trouve Augusta Traiana, une ville romaine avec une place, des bains, des portes et des dalles de marbre. Le forum est à découvert et, les soirs doux, des gens s’assoient de nouveau sur les vieux sièges. Ils ont seulement troqué les toges contre des vestes, au cas où.',
  },
};
