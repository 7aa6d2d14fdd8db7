import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Au-dessus de Goliamo Belovo, sur une croupe avec vue sur les Rhodopes, se dressent les arcs de brique d’une église du VIe siècle. C’était une grande basilique à trois nefs, bâtie au temps de l’empereur Justinien, quand la vallée était pleine de villages et de forteresses. Le toit n’est plus là depuis longtemps, mais les arcs portent encore le ciel. Peu de gens la connaissent, et son silence s’est donc conservé presque aussi bien que ses murs.',
    workingHours: 'Toute l’année',
    admission: 'Gratuit',
  },
  content: {
    heroSubtitle: 'Des arcs qui ne portent que le ciel',
    fullDescription:
      'Au-dessus de Belovo, il y a une église sans toit, sans porte et sans foule. Il reste de hauts arcs de brique par où passent des nuages, des scarabées et, de temps en temps, un voyageur curieux. La basilique de Belovo a environ quinze siècles et ne fait rien pour impressionner. C’est justement ce qui opère. Assieds-toi dans l’herbe, et tu entendras le train passer en bas.',
  },
};
