import type { PoemTexts } from '../../language';

export const texts: PoemTexts = {
  'volov-oborishte': {
    excerptBg:
      'Je donnerai les noms de quelques-uns, car je me flatte de croire que l’histoire accueillera, sinon tous, du moins une petite partie d’entre eux.',
    contextBg:
      'Le 14 avril 1876, dans la forêt près de Panaguiourichté, des envoyés de dizaines de villages se réunissent en secret. Ce ne sont pas des députés en cravate, mais des bergers, des prêtres et des instituteurs. Zahari Stoyanov se souvient de leurs noms.',
    fullTextBg:
      'Commençons d’abord par les personnes qui furent les principales coupables de cette assemblée. Outre les apôtres Gueorgui Benkovski et Panayot Volov, déjà bien connus des lecteurs, l’un des apôtres de Sliven, Gueorgui Ikonomov, était arrivé lui aussi depuis un jour ou deux ; Benkovski l’avait appelé exprès comme voïvode pour Novo Sélo (l’ancien), ainsi que je l’ai déjà dit plus haut. Après les apôtres venaient les députés d’une soixantaine de villages du IVe district. Je donnerai les noms de quelques-uns, car je me flatte de croire que l’histoire accueillera, sinon tous, du moins une petite partie d’entre eux.',
  },
};
