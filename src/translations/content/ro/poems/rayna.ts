import type { PoemTexts } from '../../language';

export const texts: PoemTexts = {
  'rayna-zname': {
    excerptBg: 'S-a așezat Raina, s-a așezat\nsus în cerdac, Raina, sus,\nîmi coase un steag și cântă.',
    contextBg:
      'La Panaghiuriște se cântă și azi despre Raina Kneaghina. Versurile acestea au fost compuse pentru înregistrarea ta, după modelul cântecelor populare: cu repetiții, cu o mamă care întreabă și cu o fată care răspunde.',
    fullTextBg:
      'S-a așezat Raina, s-a așezat\nsus în cerdac, Raina, sus,\nîmi coase un steag și cântă.\n\n„Ce coși tu, Raino, ce brodezi?\nSunt cumva daruri de nuntă?\nCoși cămașă pentru frate?”\n\n„Nu cos eu, maică, daruri, nu,\nnici cămașă pentru frate.\nUn leu cos, maică, cu coama de aur,\nsă ducă în luptă tineri viteji.”\n\nSe crapă, Raino, de ziuă,\nclopotele bat în înalturi,\npe cal e Raina Kneaghina,\ndeasupra-i steagul flutură.',
  },
};
