import type { PoemTexts } from '../../language';

export const texts: PoemTexts = {
  'otkoga-se-e-zora': {
    excerptBg:
      'De când s-au ivit, măicuța mea dragă, zorile,\nde-atunci oștirea tot trece:\ncal lângă cal, voinic lângă voinic.',
    contextBg:
      'Unul dintre cele mai vechi cântece vitejești bulgărești, notat prima oară înainte de Eliberare. La cinci veacuri după ultimul țar de la Tărnovo, oamenii încă îi vedeau oștirea trecând în zori. În înregistrarea ta, melodia e nouă: un cimpoi care merge în fruntea oștirii.',
    fullTextBg:
      'De când s-au ivit, măicuța mea dragă, zorile,\nde-atunci oștirea tot trece:\ncal lângă cal, voinic lângă voinic.\nSăbiile lor, ca soarele limpede,\n\nscapără foc prin pădurea cea verde;\nvoievodul lor e țarul Ivan Șișman însuși.\nRăspunde însuși țarul Ivan Șișman:\n„Doamne puternic, Doamne, tu, Făcătorule,\n\najută-mă tu cu putere, cu vitejie!\nLuptă vom da pe câmpia Sofiei,\nsânge-om vărsa pentru numele lui Hristos,\nvom preaslăvi credința creștină.”',
  },
};
