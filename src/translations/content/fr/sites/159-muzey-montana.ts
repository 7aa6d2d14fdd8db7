import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Deux divinités gardent la ville qui s’appelle aujourd’hui Montana : Diane et Apollon, dont le sanctuaire était à la source, sous la forteresse. Le musée en réunit les pierres, avec des prières, des remerciements et des noms de soldats venus de l’autre bout de l’empire. Une inscription parle même d’une chasse aux ours et aux bisons pour les spectacles de Rome. Après les Romains viennent la vieille Koutlovitsa et la ville avec tous ses noms plus récents.',
    admission: '4 leva (2 €)',
  },
  content: {
    heroSubtitle: 'Des lettres à Diane gravées dans la pierre',
    fullDescription:
      'Ici, les gens ne chuchotaient pas leurs prières, ils les gravaient. Soldats, esclaves et gouverneurs demandaient à Diane et Apollon la santé, la victoire, une bonne chasse. Les pierres ont survécu, ceux qui priaient non. Promène-toi entre elles comme entre des boîtes aux lettres. L’une des lettres raconte comment on attrapait des ours vivants dans la forêt.',
  },
};
