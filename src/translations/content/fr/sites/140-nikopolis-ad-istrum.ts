import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'L’empereur Trajan fonde Nicopolis ad Istrum après ses victoires sur les Daces et l’appelle « la ville de la victoire sur le Danube ». Les rues se croisent à angle droit, et les dalles portent encore les ornières des chariots. Il reste la place, un petit théâtre, des inscriptions pour des empereurs et même des conduites d’eau en pierre. Au IVe siècle vit tout près l’évêque goth Wulfila, qui traduisit la Bible en gotique.',
    admission: '4 leva (2 €)',
    tips: 'La ville est à environ 20 km au nord de Véliko Tarnovo, près de Nikioup. Il n’y a pas d’ombre, viens donc tôt et fais le tour un plan à la main.',
  },
  content: {
    heroSubtitle: 'Une ville du Danube sans goutte de Danube',
    fullDescription:
      'Le nom promet une ville au bord du Danube, mais le fleuve est à plus de quarante kilomètres. Les Romains voyaient manifestement grand. En revanche, les rues sont tirées au cordeau, l’eau vient de dizaines de kilomètres, et sur la place il y a de quoi loger tous les ragots de la province. Marche sur les dalles et cherche des sillons : des charrettes y passaient il y a dix-huit siècles.',
  },
};
