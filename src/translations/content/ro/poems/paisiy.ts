import type { PoemTexts } from '../../language';

export const texts: PoemTexts = {
  'paisiy-predgovor': {
    excerptBg:
      'O, nesocotitule! De ce ți-e rușine să-ți zici bulgar și nu citești, și nu vorbești în limba ta?',
    contextBg:
      'Paisie își termină cartea în 1762. Prefața e pentru toți cei care o vor citi, o vor copia și o vor purta în sân. Aici cuvintele lui sunt spuse în limba de azi, doar începutul sună aproape ca la el. „Nesocotit” înseamnă „fără minte”.',
    fullTextBg:
      'O, nesocotitule! De ce ți-e rușine să-ți zici bulgar și nu citești, și nu vorbești în limba ta?\n\nOare n-au avut bulgarii țarat și stat? Atâția ani au domnit, au fost slăviți și vestiți pe tot pământul și de multe ori au luat bir de la puternicii romani și de la înțelepții greci.\n\nDe ce, om fără minte, te rușinezi de neamul tău și te târăști după o limbă străină?\n\nTu, bulgarule, nu te amăgi: cunoaște-ți neamul și limba și învață în limba ta!',
  },
};
