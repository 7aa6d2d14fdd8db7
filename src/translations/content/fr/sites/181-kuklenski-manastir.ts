import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Au monastère de Kouklen, dédié aux saints Côme et Damien, les gens venaient avec leurs douleurs, et la source guérisseuse coule toujours dans une petite chapelle de pierre. Les saints frères étaient des médecins qui ne prenaient pas d’argent. Aux XVIe–XVIIe siècles travaille ici une école de copistes, dont il reste des livres avec des notes de scribes fatigués. Les bâtiments sont bas dans la verdure, et les peintures de la vieille église ont noirci à la fumée des cierges.',
    admission: 'Gratuit',
    tips: 'Prends de l’eau à la source sacrée et assieds-toi un moment dans la galerie. De Plovdiv au monastère, il y a environ 15 km, les derniers par la forêt au-dessus de Kouklen.',
  },
  content: {
    heroSubtitle: 'Des médecins qui ne prennent pas un sou',
    fullDescription:
      'Côme et Damien étaient frères et médecins, et soignaient gratuitement. Pas étonnant que les gens montent par la forêt de Kouklen pour boire leur eau. Le monastère est blotti à l’ombre, les galeries sont de bois chaud, et la vieille église sent la cire. Jadis, on y recopiait des livres. Dans les marges, les scribes se plaignaient parfois du froid et d’une mauvaise plume.',
  },
};
