import type { PoemTexts } from '../../language';

export const texts: PoemTexts = {
  'volov-oborishte': {
    excerptBg:
      'Un grand nombre de courriers secrets partirent aux quatre coins du district pour porter ces lettres.',
    contextBg:
      'Le 14 avril 1876, dans la forêt près de Panaguiourichté, des envoyés de dizaines de villages se réunissent en secret. Ce ne sont pas des députés en cravate, mais des bergers, des prêtres et des instituteurs. Zakhari Stoyanov se souvient de leurs noms.',
    fullTextBg:
      "On rédigea une circulaire pour tous les villages du IVe district où existait déjà un comité organisé ; on y annonçait le but de l'assemblée, on y indiquait le jour où elle s'ouvrirait et la manière d'élire les représentants. On écrivit une centaine de lettres et plus, toutes de même teneur. Un grand nombre de courriers secrets partirent aux quatre coins du district pour porter ces lettres.\n\n…\n\nOutre les apôtres Guéorgui Benkovski et Panaïot Volov, déjà bien connus des lecteurs, l'un des apôtres de Sliven, Guéorgui Ikonomov, était arrivé lui aussi depuis un jour ou deux. Après les apôtres venaient les députés d'une soixantaine de villages du IVe district. Je donnerai les noms de quelques-uns, car je me flatte de croire que l'histoire accueillera, sinon tous, du moins une petite partie d'entre eux.",
  },
};
