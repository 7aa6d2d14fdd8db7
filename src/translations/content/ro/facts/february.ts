import type { FactTexts } from '../../language';

export const texts: FactTexts = {
  '2-1': {
    text: 'E Sfântul Trifon. Podgorenii taie câte trei corzi de viță și udă rădăcina cu vin.',
    cta: 'Descoperă un ținut cu vii',
  },
  '2-2': {
    text: 'Întâmpinarea înseamnă întâlnire. Azi, ziceau bătrânii, iarna și vara se întâlnesc pe drum și se ceartă pe vreme.',
    cta: 'Alege următoarea oprire',
  },
  '2-3': {
    text: 'În zilele lupului, femeile legau foarfecele, ca să rămână închisă și gura lupului.',
    cta: 'Pornește fără frică',
  },
  '2-4': {
    text: 'Știai că cele mai multe dintre cele Șapte Lacuri ale Rilei sunt botezate după formă? Sunt Lacrima, Ochiul și Rinichiul.',
    cta: 'Vezi cele Șapte Lacuri',
  },
  '2-5': {
    text: 'Primul tren de pe aceste pământuri pleacă în 1866, între Ruse și Varna.',
    cta: 'Alege următoarea oprire',
  },
  '2-6': {
    text: 'Prima revistă bulgară, „Liuboslovie”, apare în 1844 nu în Bulgaria, ci la Smirna.',
    cta: 'Descoperă o casă din vremea Renașterii',
  },
  '2-7': {
    text: 'Levski trecea pe lângă zaptii când ca negustor, când în haine de călugăr, și nimeni nu-i știa fața.',
    cta: 'Fă cunoștință cu Levski',
  },
  '2-8': {
    text: 'Mormântul tracic de la Kazanlâk a fost descoperit în 1944 de niște soldați care săpau un adăpost.',
    cta: 'Vezi mormântul tracic',
  },
  '2-9': {
    text: 'Un cântec din Rodopi călătorește în afara Sistemului Solar: „Izlel e Delio haidutin” zboară cu „Voyager”.',
    cta: 'Descoperă-i locul de baștină',
  },
  '2-10': {
    text: 'De Sfântul Haralambie, la Blagoevgrad lumânări puse în borcane cu miere ard ca o cruce de foc. E sărbătoarea apicultorilor.',
    cta: 'Plimbă-te prin cartierul Varoșa',
  },
  '2-11': {
    text: 'Azi e Sfântul Vlasie, sărbătoarea boilor. Stăpânii le dădeau prima bucată de turtă caldă și o zi de odihnă.',
    cta: 'Alege o plimbare la țară',
  },
  '2-12': {
    text: 'În februarie 1854 se naște la Tărnovo Stefan Stambolov: poet, răzvrătit și prim-ministru cu mână de fier.',
    cta: 'Fă cunoștință cu Stambolov',
  },
  '2-13': {
    text: 'Acum peste două sute de milioane de ani, stâncile de la Belogradcik erau nisip și pietriș. Azi printre ele stau Madona și Călărețul.',
    cta: 'Vezi stâncile',
  },
  '2-14': {
    text: 'Pe stil vechi, azi e Sfântul Trifon. În unele sate, viile se sărbătoresc de două ori, ca să fie sigur.',
  },
  '2-15': {
    text: 'După calendarul vechi, azi e Întâmpinarea Domnului. În Balcani se zice că ursul, dacă își vede umbra, se culcă la loc.',
    cta: 'Alege o plimbare de iarnă',
  },
  '2-16': {
    text: 'În Baba Marta cred și berzele: primele se întorc înainte ca zăpada să se fi topit peste tot.',
    cta: 'Alege un loc cu păsări',
  },
  '2-17': {
    text: 'Știai că în galeriile subterane din Pernik vizitatorii coboară acolo unde minerii scoteau cărbune?',
    cta: 'Coboară în galerii',
  },
  '2-18': {
    text: 'În ziua asta, în 1873, Vasil Levski e spânzurat lângă Sofia. Mormântul nu i s-a găsit, dar monumente are aproape în orice oraș.',
    cta: 'Vezi casa în care s-a născut',
  },
  '2-19': {
    text: 'Azi mulți îi duc flori lui Levski. Două generații s-au certat pe dată: 18 sau 19? El le merită pe amândouă.',
    cta: 'Fă cunoștință cu Apostolul',
  },
  '2-20': {
    text: 'Cusăturile se citeau ca o scrisoare: după șorț se vedea din ce sat e fata și dacă e logodită.',
    cta: 'Descoperă un muzeu cu cusături',
  },
  '2-21': {
    text: 'Ciupercile de piatră de lângă Kărdjali sunt mai înalte decât un om. Au pălăria verde și piciorul roz.',
    cta: 'Vezi ciupercile de piatră',
  },
  '2-22': {
    text: 'În ziua asta, în 1879, se adună la Tărnovo deputații care vor scrie prima constituție a Bulgariei.',
    cta: 'Vezi sala',
  },
  '2-23': {
    text: 'De Lăsatul secului, copiii prind cu gura, fără mâini, halva legată de o ață. Cel mai iute primește și ața.',
    cta: 'Descoperă un loc gustos',
  },
  '2-24': {
    text: 'Kukerii, mascații cu tălăngi, sar sus ca să crească și grâul înalt. Costumul lor cântărește cât un copil, uneori și mai mult.',
    cta: 'Alege un sat cu kukeri',
  },
  '2-25': {
    text: 'Știai că vechiul Sozopol începe ca Apollonia, un oraș cu o statuie a lui Apollo înaltă de treisprezece metri?',
    cta: 'Vezi muzeul din Sozopol',
  },
  '2-26': {
    text: 'Prima revistă bulgară pentru copii apare încă dinainte de Eliberare. Se numește „Pcelița”, adică „Albinuța”.',
  },
  '2-27': {
    text: 'La Triavna e un tavan cu un soare sculptat pe pariu, în șase luni, de un meșter și de ucenicul lui.',
    cta: 'Vezi sculpturile din Triavna',
  },
  '2-28': {
    text: 'Baba Marta e în prag. Răsucește roșu cu alb: roșul e pentru sânge și viață, albul, pentru drum lung și păr alb.',
    cta: 'Alege primul drum de martie',
  },
  '2-29': {
    text: 'Azi e o zi care vine o dată la patru ani. Promite-ți un loc la care n-ai ajuns încă.',
    cta: 'Alege un loc rar',
  },
};
