import type { FactTexts } from '../../language';

export const texts: FactTexts = {
  '4-1': {
    text: 'În ziua asta, în 1972, Gabrovo deschide Casa Umorului. Data nu e o păcăleală, deși toți au râs.',
    cta: 'Vezi Casa Umorului',
  },
  '4-2': {
    text: 'Cei din Gabrovo tăiau coada pisicilor, ca să închidă ușa mai repede și să nu se răcească odaia.',
    cta: 'Descoperă ceva de râs',
  },
  '4-3': {
    text: 'În ziua asta, în 1879, Sofia devine capitală. Pe atunci trăiau în ea vreo douăsprezece mii de oameni.',
    cta: 'Vezi Biserica Sfânta Sofia',
  },
  '4-4': {
    text: 'În Sâmbăta lui Lazăr, fetele își pun flori în păr și cântă din casă în casă. Gospodarii le dau ouă pentru Paște.',
    cta: 'Alege un sat de plimbare',
  },
  '4-5': {
    text: 'Știai că în Peștera Iagodina oamenii se căsătoresc sub pământ? Are și o sală pentru nunți.',
    cta: 'Vezi peștera',
  },
  '4-6': {
    text: 'De Florii sărbătoresc toți cei cu nume de floare sau de copac: de la Vărban (Salcie) și Iavor (Paltin) până la Margarita și Violeta.',
    cta: 'Alege un loc cu flori',
  },
  '4-7': {
    text: 'Lângă Velingrad țâșnesc zeci de izvoare calde. Dar cel mai mare izvor din oraș, Kleptuza, e rece.',
    cta: 'Vezi muzeul din Velingrad',
  },
  '4-8': {
    text: 'Oul roșu de Paște se păstrează până la următorul. Lumea avea mai multă încredere în el decât în lacăt.',
    cta: 'Descoperă o biserică veche',
  },
  '4-9': {
    text: 'Știai că la Rojen e cel mai mare telescop din țară? Oglinda lui are doi metri întregi.',
    cta: 'Vezi observatorul',
  },
  '4-10': {
    text: 'În ziua asta, în 1979, zboară Gheorghi Ivanov, primul bulgar în cosmos. Motorul a cedat, el nu.',
    cta: 'Vezi planetariul',
  },
  '4-11': {
    text: 'Cozonacul se frământă mult și la cald. Dacă aluatul se rupe în fâșii, bunica e mulțumită.',
    cta: 'Descoperă un loc gustos',
  },
  '4-12': {
    text: 'În Panorama din Pleven desenul se continuă cu tranșee adevărate și nu se vede unde se termină.',
    cta: 'Vezi Panorama',
  },
  '4-13': {
    text: 'Vulturii din Rodopii de Est aproape că nu dau din aripi. Așteaptă să-i ridice aerul cald.',
    cta: 'Vezi casa vulturilor',
  },
  '4-14': {
    text: 'În ziua asta, în 1205, țarul Caloian îi zdrobește pe cavaleri lângă Adrianopol și îl ia prizonier pe împăratul Balduin însuși.',
    cta: 'Fă cunoștință cu țarul Caloian',
  },
  '4-15': {
    text: 'Știai că turnul cetății Cerven a rămas aproape întreg? După el a fost refăcut Turnul lui Balduin.',
    cta: 'Vezi Cerven',
  },
  '4-16': {
    text: 'Azi juriștii sărbătoresc Constituția de la Tărnovo din 1879. Ea interzicea și robia, și titlurile nobiliare.',
    cta: 'Vezi unde a fost votată',
  },
  '4-17': {
    text: 'Vestitul chilim de Ciprovți e la fel pe ambele fețe. Modelul lui preferat e din triunghiuri.',
    cta: 'Vezi Mănăstirea Ciprovți',
  },
  '4-18': {
    text: 'Azi e ziua monumentelor. Unele au treizeci de metri, iar altele sunt o cișmea cu un singur nume pe ea.',
    cta: 'Alege un monument',
  },
  '4-19': {
    text: 'În 1876, ultimul refugiu al răsculaților din Peruștița e o biserică cu ziduri groase. Asediul ține câteva zile.',
    cta: 'Vezi muzeul din Peruștița',
  },
  '4-20': {
    text: 'Pe 20 aprilie 1876, pe stil vechi, răscoala izbucnește la Koprivștița. Prima pușcă trage de pe un podeț.',
    cta: 'Vezi Koprivștița',
  },
  '4-21': {
    text: 'Răsculații scobeau tunuri din lemn de cireș, le strângeau în cercuri și puneau înăuntru o țeavă de la cazanul de rachiu.',
    cta: 'Vezi muzeul din Klisura',
  },
  '4-22': {
    text: 'Azi e Ziua Pământului. Fă-i un dar: întoarce-te din plimbare cu o pungă de gunoi în plus față de ce ai luat.',
    cta: 'Alege o plimbare curată',
  },
  '4-23': {
    text: 'Știai că la Koprivștița, la Sopot și la Kalofer literele s-au învățat pe nisip mărunt? Greșeala se ștergea cu palma.',
    cta: 'Vezi vechea mănăstire',
  },
  '4-24': {
    text: 'În ziua asta, în 1877, Rusia declară război Imperiului Otoman. În rânduri pornesc și voluntari bulgari.',
    cta: 'Vezi muzeul din Pleven',
  },
  '4-25': {
    text: 'De Sfântul Marcu nu se înjugă boii. Krali Marko, se zice, încă doarme într-o peșteră și așteaptă să fie chemat.',
    cta: 'Găsește-i urmele',
  },
  '4-26': {
    text: 'Drept în mijlocul Bulgariei e o poiană. Centrul geografic se află la Uzana, deasupra orașului Gabrovo.',
    cta: 'Vezi Uzana',
  },
  '4-27': {
    text: 'Rodopii au laleaua lor. Înflorește printre stânci și e de privit, nu de rupt.',
    cta: 'Pornește spre Rodopi',
  },
  '4-28': {
    text: 'Știai că la Muzeul Educației din Gabrovo băncile au încă găuri pentru călimări?',
    cta: 'Vezi muzeul',
  },
  '4-29': {
    text: 'Castanul din fața mănăstirii și platanul din piață țin minte mai mult decât manualul. Și nu te ascultă la date.',
    cta: 'Descoperă un copac bătrân',
  },
  '4-30': {
    text: 'Podul de la Ardino are peste cinci sute de ani. Se zice că diavolul și-a lăsat pe el urma piciorului.',
    cta: 'Vezi Podul Diavolului',
  },
};
