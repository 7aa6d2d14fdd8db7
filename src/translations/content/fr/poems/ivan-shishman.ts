import type { PoemTexts } from '../../language';

export const texts: PoemTexts = {
  'otkoga-se-e-zora': {
    excerptBg:
      'Depuis que l’aube, ma chère mère, depuis que l’aube s’est levée,\ndepuis lors passe et passe une armée :\ncheval contre cheval, brave contre brave.',
    contextBg:
      'L’une des plus anciennes chansons héroïques bulgares, notée pour la première fois avant la Libération. Cinq siècles après le dernier tsar de Tarnovo, les gens voyaient encore son armée passer à l’aube. Dans ton enregistrement, la mélodie est nouvelle : une gaïda qui marche devant l’armée.',
    fullTextBg:
      'Depuis que l’aube, ma chère mère, depuis que l’aube s’est levée,\ndepuis lors passe et passe une armée :\ncheval contre cheval, brave contre brave.\nLeurs sabres sont comme le clair soleil ;\n\nun feu luit à travers la forêt verte ;\nleur chef est le tsar Ivan Chichman lui-même.\nAinsi parle le tsar Ivan Chichman lui-même :\n« Dieu puissant, Dieu créateur,\n\naide-moi par la force et la vaillance !\nNous allons nous battre dans la plaine de Sofia,\nverser le sang au nom du Christ,\net glorifier la foi chrétienne. »',
  },
};
