import type { PoemTexts } from '../../language';

export const texts: PoemTexts = {
  'kliment-pohvalno': {
    excerptBg:
      'Il est une mer qui, une fois l’an, se retirait du rivage pour que les gens puissent marcher sur son fond.',
    contextBg:
      'Saint Clément a écrit des éloges pour qu’on les lise à voix haute à l’église, devant des gens qui ne savaient pas lire. Celui-ci parle de son homonyme de Rome. Il est raconté ici en bref et avec les mots d’aujourd’hui.',
    fullTextBg:
      'Il est une mer qui, une fois l’an, se retirait du rivage pour que les gens puissent marcher sur son fond.\n\nAu milieu de cette mer reposait saint Clément, l’évêque de Rome. Il était disciple des apôtres et apprenait aux gens à ne pas adorer les idoles. Pour cela, on l’exila au loin, dans les carrières de Chersonèse, au bord de la mer Noire.\n\nLà, les ouvriers n’avaient pas d’eau et allaient la chercher très loin. Clément pria, vit un agneau gratter du pied et creusa au même endroit. Une source jaillit. Tant de gens crurent que le gouverneur se mit en colère, attacha le saint à une ancre et le jeta au plus profond.\n\nMais la mer ne voulait pas le cacher. Chaque année, elle s’ouvrait pendant sept jours, et les gens allaient jusqu’à sa tombe comme par une rue sèche.\n\nLes siècles passèrent. Les frères Cyrille et Méthode cherchèrent les reliques du saint, les trouvèrent et les portèrent jusqu’à Rome. Avec eux marchait un jeune élève qui portait le même nom.\n\nIl retint la route, la mer et l’ancre. Et quand il devint maître à son tour, il écrivit tout cela avec les lettres nouvelles, pour que les Bulgares l’entendent aussi.',
  },
};
