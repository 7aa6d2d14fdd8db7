import type { LifeTexts } from '../../language';

export const texts: LifeTexts = {
  biographyBg:
    'Asparuh es hijo del kan Kubrat, señor de la Antigua Gran Bulgaria. La leyenda cuenta que su padre dio a los hijos un haz de varas: una a una se rompían fácilmente; juntas, jamás.\n\nA la muerte de Kubrat, los hermanos se separan de todos modos. Asparuh lleva a sus búlgaros hacia el oeste y se detiene en la desembocadura del Danubio, entre pantanos e islas. Allí lo ataca el mismísimo emperador Constantino IV, con un ejército por tierra y barcos por el río. Los búlgaros resisten, cruzan el Danubio y llegan hasta Varna. Con los eslavos que viven allí acuerdan guardar juntos la tierra: unos, los pasos de la montaña; otros, la ancha estepa.\n\nEn el año 681 Bizancio firma la paz y reconoce el nuevo Estado.\n\nSe llama Bulgaria y lleva el mismo nombre hasta hoy. Su primera capital crece en la llanura de Pliska, tras un terraplén tan largo que un jinete tarda medio día en rodearlo.\n\nDicen que Asparuh cayó luchando contra los jázaros, en algún lugar cerca del Danubio. Nadie sabe dónde está su tumba. Pero quien dice “Bulgaria” lo nombra también a él.',
};
