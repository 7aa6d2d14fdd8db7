import type { FactTexts } from '../../language';

export const texts: FactTexts = {
  '3-1': {
    text: 'Azi vine Baba Marta. Martenița, mărțișorul bulgarilor, nu se cumpără pentru sine: dăruiești una, primești alta și aștepți prima barză.',
    cta: 'Pornește în căutarea unei berze',
  },
  '3-2': {
    text: 'Baba Marta era supărată pe frații ei, care îi băuseră vinul. De aceea vremea se schimbă azi de trei ori.',
    cta: 'Îmbracă-te și pornește',
  },
  '3-3': {
    text: 'În ziua asta, în 1878, la San Stefano se semnează pacea prin care Bulgaria se întoarce pe hartă.',
    cta: 'Vezi Monumentul Libertății',
  },
  '3-4': {
    text: 'Știai că muzeul din Devnia e construit în jurul unei vile romane, ca mozaicurile să rămână la locul lor?',
    cta: 'Vezi mozaicurile',
  },
  '3-5': {
    text: 'Bătrânii își alegeau o zi din martie. Cum e ea, așa le va fi anul. A ta e azi?',
    cta: 'Alege-ți ziua',
  },
  '3-6': {
    text: 'La Șiroka Lăka, kukerii ies la începutul lui martie. Sărbătoarea se cheamă Pesponedelnik, „lunea câinilor”, deși pică duminica.',
    cta: 'Vezi Șiroka Lăka',
  },
  '3-7': {
    text: 'Apa cascadelor de la Krușuna lasă piatră în urmă. În fiecare an, treptele lor cresc.',
    cta: 'Vezi cascadele',
  },
  '3-8': {
    text: 'Azi se dăruiesc flori. Învățătoarele strâng atâtea, că seara duc acasă o grădină întreagă.',
    cta: 'Alege un loc cu grădină',
  },
  '3-9': {
    text: 'În ziua asta, în 1230, Ioan Asan al II-lea învinge la Klokotnița și mulțumește cu biserica „Sfinții 40 de Mucenici”.',
    cta: 'Vezi biserica',
  },
  '3-10': {
    text: 'În ziua asta, în 1943, trenurile pregătite pentru evreii bulgari rămân goale. Dimităr Peșev e unul dintre salvatori.',
    cta: 'Vezi casa lui Peșev',
  },
  '3-11': {
    text: 'În martie 1870, sultanul semnează firmanul pentru o Biserică bulgară de sine stătătoare. Cearta pentru ea a ținut zeci de ani.',
    cta: 'Descoperă o biserică din vremea Renașterii',
  },
  '3-12': {
    text: 'Știai că Nicopolis ad Istrum bea apă dintr-un izvor aflat la peste douăzeci de kilometri?',
    cta: 'Vezi orașul roman',
  },
  '3-13': {
    text: 'Ghiocelul nu așteaptă să se topească zăpada. Frunzele lui au vârfuri tari și cu ele sparge crusta de gheață.',
    cta: 'Caută ghiocei',
  },
  '3-14': {
    text: 'Valul de pământ din jurul Pliskăi închidea peste douăzeci de kilometri pătrați. Înăuntru era loc pentru turme întregi.',
    cta: 'Vezi Pliska',
  },
  '3-15': {
    text: 'Meșterii zidari din Brațigovo aveau o limbă secretă. Stăpânul casei nu pricepea de ce râd.',
    cta: 'Vezi Brațigovo',
  },
  '3-16': {
    text: 'Știai că acum o mie de ani împăratul Vasile al II-lea a așteptat în fața Vidinului opt luni întregi până să intre?',
    cta: 'Vezi Baba Vida',
  },
  '3-17': {
    text: 'De Alexii, apicultorii deschid stupii după iarnă, iar în case se mănâncă turtă cu miere.',
    cta: 'Descoperă un loc gustos',
  },
  '3-18': {
    text: 'În bisericile rupestre din Ivanovo oamenii de pe pereți se întorc, se îmbrățișează și șoptesc de parcă ar fi vii.',
    cta: 'Vezi picturile',
  },
  '3-19': {
    text: 'Știai că într-o biserică din Arbanasi sunt pictate peste trei mii de chipuri? Iar pe dinafară seamănă cu un hambar.',
    cta: 'Vezi Arbanasi',
  },
  '3-20': {
    text: 'Ziua și noaptea sunt egale. De acum până la Sânziene, orice plimbare poate fi puțin mai lungă decât cea de ieri.',
    cta: 'Alege o plimbare lungă',
  },
  '3-21': {
    text: 'Tracii întâmpinau soarele de pe stânci înalte. La Belintaș se mai văd în piatră cupele și șanțurile săpate de ei.',
    cta: 'Vezi Belintaș',
  },
  '3-22': {
    text: 'A venit primăvara. De Buna Vestire, ziceau bunicile, se întorc și samodivele de la capătul lumii și se așază pe la izvoare.',
    cta: 'Găsește un izvor',
  },
  '3-23': {
    text: 'Până în 1950 vârful Botev se numea Iumrukcial. Numele înseamnă ceva ca un pumn.',
    cta: 'Vezi vârful Botev',
  },
  '3-24': {
    text: 'În ajun de Buna Vestire, gospodarii zăngăneau oale prin curte, ca să fugă șerpii. Vecinii tot nu dormeau.',
    cta: 'Pornește cu curaj',
  },
  '3-25': {
    text: 'De Buna Vestire cântă cucul pentru prima oară. Să ai bani în buzunar, și o să ai tot anul.',
    cta: 'Ascultă pădurea',
  },
  '3-26': {
    text: 'În ziua asta, în 1913, trupele bulgare cuceresc fortăreața Adrianopol, socotită de necucerit.',
    cta: 'Descoperă o cetate',
  },
  '3-27': {
    text: 'Știai că Teatrul antic din Plovdiv a stat ascuns sub pământ până când l-a dat de gol o alunecare de teren?',
    cta: 'Vezi teatrul',
  },
  '3-28': {
    text: 'Martenițele legate de copaci strălucesc ca floarea de cireș. Grădinarii le numără, păsările și le iau pentru cuiburi.',
    cta: 'Întoarce-te cu o marteniță',
  },
  '3-29': {
    text: 'Mănăstirea Zemen ascunde printre sfinții ei și o soție de stăpânitor, îmbrăcată după ultima modă din secolul al XIV-lea.',
    cta: 'Vezi Mănăstirea Zemen',
  },
  '3-30': {
    text: 'Primul tramvai din Sofia pleacă de Anul Nou, în 1901, împodobit cu flori în toiul iernii.',
    cta: 'Plimbă-te prin Sofia',
  },
  '3-31': {
    text: 'Baba Marta a luat trei zile cu împrumut de la Aprilie și le-a umplut cu zăpadă. De aceea geaca nu se pune încă în dulap.',
    cta: 'Ia-ți geaca și pornește',
  },
};
