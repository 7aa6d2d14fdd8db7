import type { PoemTexts } from '../../language';

export const texts: PoemTexts = {
  'gorski-patnik': {
    excerptBg:
      'Peuple, vaillant au temps jadis,\nquel joug tu portes aujourd’hui !\nTa liberté s’en est allée,\nle mal du conquérant t’oppresse.',
    contextBg:
      'Le premier poème rebelle bulgare, imprimé en 1857. Rakovski écrit avant que la langue bulgare ait des règles et taille dans les mots pour qu’ils tiennent dans le vers. D’où ce son étrange ; les jeunes le lisaient la nuit et, au matin, partaient dans la forêt.',
    fullTextBg:
      'Peuple, vaillant au temps jadis,\nquel joug tu portes aujourd’hui !\nTa liberté s’en est allée,\nle mal du conquérant t’oppresse.\n\nIl n’est plus, le trône des tsars !\nTa gloire s’est enténébrée !\nLe Turc t’a ravi ton éclat,\nton ciel s’est couvert de noirceur !\n\nLe clair soleil t’est une nuit,\nla brume couvre ta misère,\ndans ton champ le blé s’est flétri,\nun noir destin te persécute !\n\n…\n\nAccepte donc, peuple chéri,\nce premier fruit de mon labeur ;\nqu’il soit le signe d’un amour\ndont l’ardeur réchauffe les cœurs !',
  },
};
