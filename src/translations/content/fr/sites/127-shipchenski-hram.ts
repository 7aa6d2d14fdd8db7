import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Les coupoles dorées de l’église de Chipka se voient de toute la vallée de Kazanlak, comme des cierges allumés dans la forêt. Elle est bâtie en mémoire des morts de la guerre russo-turque et consacrée en 1902. Les cloches ont été fondues avec les douilles ramassées sur les champs de bataille, et la plus lourde pèse presque douze tonnes. Dans la crypte se trouvent les sarcophages de soldats dont les noms figurent aussi sur les murs.',
    admission: '4 leva (2 €)',
    tips: 'Fais le tour de l’église : la façade est différente de chaque côté. Le sommet avec le Monument de la Liberté est à environ 20 minutes de voiture, en montant.',
  },
  content: {
    heroSubtitle: 'Des cloches qui ont jadis tonné',
    fullDescription:
      'Dans la forêt au-dessus de la ville de Chipka brillent cinq coupoles dorées, comme si quelqu’un y avait oublié un conte. Mais l’église de la Nativité n’a pas été bâtie pour décorer. Elle garde les noms de milliers de soldats morts dans la guerre russo-turque et les os d’une partie d’entre eux. Ses cloches ont été fondues avec des douilles ramassées sur le champ de bataille. Désormais, le même métal appelle les gens au lieu de les chasser.',
  },
};
