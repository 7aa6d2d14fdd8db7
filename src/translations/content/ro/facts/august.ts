import type { FactTexts } from '../../language';

export const texts: FactTexts = {
  '8-1': {
    text: 'De azi până pe doisprezece, bătrânii se uitau la vreme: fiecare zi arată câte o lună din anul care vine.',
    cta: 'Alege următoarea oprire',
  },
  '8-2': {
    text: 'În ziua asta, în 1903, începe în Macedonia, de Sfântul Ilie, Răscoala de la Ilinden. Cântecele despre ea se cântă și azi.',
    cta: 'Descoperă un drum de răsculați',
  },
  '8-3': {
    text: 'Știai că la Begliktaș soarele trece printr-o gaură din piatră? Se întâmplă în zorii celei mai lungi zile.',
    cta: 'Vezi Begliktaș',
  },
  '8-4': {
    text: 'Rapanele, melcii mari de la Marea Neagră, au venit cu vapoarele din Extremul Orient. Azi se mănâncă cu unt și lămâie.',
    cta: 'Descoperă un loc gustos',
  },
  '8-5': {
    text: 'În râul de pietre de la Podurile de Aur se căuta cândva aur. Apa bolborosește și acum sub bolovani.',
    cta: 'Vezi Podurile de Aur',
  },
  '8-6': {
    text: 'E Schimbarea la Față. Abia azi se mănâncă primii struguri: se duc la biserică și se împart vecinilor.',
    cta: 'Descoperă un ținut cu vii',
  },
  '8-7': {
    text: 'Știai că Mănăstirea Troian și meșterii olari sunt vecini? Modelul de pe străchini se numește „picătura”.',
    cta: 'Vezi Mănăstirea Troian',
  },
  '8-8': {
    text: 'La mijlocul verii o să se cearnă cerul. Perseidele cad cel mai des peste câteva nopți, iar dorințele sunt gratis.',
    cta: 'Găsește un cer întunecat',
  },
  '8-9': {
    text: 'La Jeravna, în august, intră la festival doar lumea în costum popular. Telefoanele rămân în traistă.',
    cta: 'Vezi Jeravna',
  },
  '8-10': {
    text: 'Liutenița, zacusca bulgărească de ardei, se amestecă cu o lingură de lemn lungă cât brațul. Lingura scurtă o folosesc doar începătorii.',
  },
  '8-11': {
    text: 'În noaptea asta, întinde-te pe o pătură și uită-te spre nord-est. Orice stea căzătoare e un fir de praf mai mic decât un bob de mazăre.',
  },
  '8-12': {
    text: 'Știai că în Peștera Devetașka s-a turnat un film de la Hollywood? În iunie și iulie, stăpâni sunt tot liliecii.',
    cta: 'Vezi Peștera Devetașka',
  },
  '8-13': { text: 'Porumbul se coace pe jar și se sărează cu mâna udă. Miroase până în parcare.' },
  '8-14': {
    text: 'În seara asta sute de pelerini se adună la Bacikovo. Mănăstirea rămâne deschisă toată noaptea.',
    cta: 'Vezi Bacikovo',
  },
  '8-15': {
    text: 'În ziua asta, în 718, arabii se lasă păgubași de Constantinopol. A ajutat și oastea hanului Tervel.',
    cta: 'Descoperă ceva străvechi',
  },
  '8-16': {
    text: 'Știai că, în cântecele bulgărești, zmeul nu varsă foc, ci se îndrăgostește? Fura fete frumoase și le ducea în stânci.',
    cta: 'Pornește spre casa zmeului',
  },
  '8-17': {
    text: 'În ziua asta, în 986, la Poarta lui Traian, Samuil îl pune pe fugă pe împăratul Vasile al II-lea.',
    cta: 'Vezi Poarta lui Traian',
  },
  '8-18': {
    text: 'Sfântul Ioan de Rila a trăit ani întregi într-o scorbură și într-o peșteră. Azi lumea se strecoară prin ieșirea ei strâmtă.',
    cta: 'Vezi Mănăstirea Rila',
  },
  '8-19': {
    text: 'În ziua asta, în 1903, Strandja se răscoală. Republica ei liberă a ținut vreo douăzeci de zile.',
    cta: 'Vezi Petrova Niva',
  },
  '8-20': {
    text: 'În ziua asta, în 917, țarul Simeon câștigă la râul Aheloi una dintre cele mai mari bătălii ale vremii lui.',
    cta: 'Fă cunoștință cu țarul Simeon',
  },
  '8-21': {
    text: 'Știai că voluntarii de la Șipka au rămas fără gloanțe și au aruncat cu pietre? Așa au ținut trecătoarea.',
    cta: 'Vezi vârful Șipka',
  },
  '8-22': {
    text: 'Airanul, iaurtul subțiat cu apă, se bea de la spumă în jos. Dacă îți lasă mustață, înseamnă că e adevărat.',
  },
  '8-23': {
    text: 'Azi e ziua hotărâtoare de la Șipka, din 1877. Până sus sunt aproape nouă sute de trepte: numără-le cu voce tare.',
  },
  '8-24': {
    text: 'În 1924, Catedrala Sfântul Aleksandr Nevski s-a sfințit trei zile la rând. Are trei altare, câte unul pe zi.',
    cta: 'Vezi lăcașul',
  },
  '8-25': {
    text: 'Știai că Uhlovița, în Rodopi, e plină de „corali” de piatră? Până la ei cobori pe trepte abrupte.',
    cta: 'Vezi Uhlovița',
  },
  '8-26': {
    text: 'În ziua asta, în 1934, se dezvelește Monumentul Libertății de la Șipka. Banii i-au dat oamenii, bănuț cu bănuț.',
    cta: 'Vezi monumentul',
  },
  '8-27': {
    text: 'Pe stil vechi, în ziua asta, în 1895, Aleko duce trei sute de oameni spre Cerni Vrăh. „Un bâlci întreg”, scrie el apoi.',
    cta: 'Vezi Cerni Vrăh',
  },
  '8-28': {
    text: 'La Trigrad râul intră în Gâtlejul Diavolului și pe o bucată lungă n-a trecut nimeni odată cu el.',
    cta: 'Vezi Gâtlejul Diavolului',
  },
  '8-29': {
    text: 'Azi nu se mănâncă fructe roșii. De Tăierea Capului Sfântului Ioan se odihnește și roșia.',
  },
  '8-30': {
    text: 'Știai că de la Cetatea lui Asan se vede cum se deschide muntele spre câmpie? De aceea a fost o cheie.',
    cta: 'Vezi Cetatea lui Asan',
  },
  '8-31': {
    text: 'Ultima zi de august. De mâine marea e mai liniștită, mai caldă și mai a ta.',
    cta: 'Alege un loc la mare',
  },
};
