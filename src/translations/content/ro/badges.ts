import type { NamesOf } from '../names';

export const badges: NamesOf<'badges'> = {
  badges: {
    'h-orpheus-1': { nameBg: 'Ucenicul lui Orfeu', descBg: 'Vizitează 1 loc legat de Orfeu' },
    'h-orpheus-2': { nameBg: 'Cântăreț', descBg: 'Vizitează 3 locuri legate de Orfeu' },
    'h-orpheus-3': {
      nameBg: 'Mistic',
      descBg: 'Fotografiază stâncile din Cheile Trigrad (+ vizitează 4 locuri)',
    },
    'h-orpheus-4': {
      nameBg: 'Preot trac',
      descBg: 'Citește legenda lui Orfeu și a Euridicei (+ vizitează 5 locuri)',
    },
    'h-orpheus-5': {
      nameBg: 'Legenda lui Orfeu',
      descBg: 'Fotografiază orașul de stâncă Perperikon (+ vizitează 6 locuri)',
    },
    'h-levski-1': { nameBg: 'Ucenicul lui Levski', descBg: 'Vizitează 1 loc legat de Levski' },
    'h-levski-2': { nameBg: 'Adept', descBg: 'Vizitează 4 locuri legate de Levski' },
    'h-levski-3': {
      nameBg: 'Revoluționar',
      descBg: 'Fotografiază un monument al lui Levski din orașul tău (+ vizitează 6 locuri)',
    },
    'h-levski-4': {
      nameBg: 'Apostol',
      descBg: 'Citește biografia lui Levski în aplicație (+ vizitează 8 locuri)',
    },
    'h-levski-5': {
      nameBg: 'Legenda lui Levski',
      descBg: 'Fotografiază hanul de la Kăkrina, lângă Loveci (+ vizitează 10 locuri)',
    },
    'h-botev-1': { nameBg: 'Ucenicul lui Botev', descBg: 'Vizitează 1 loc legat de Botev' },
    'h-botev-2': { nameBg: 'Poet', descBg: 'Vizitează 4 locuri legate de Botev' },
    'h-botev-3': {
      descBg: 'Fotografiază un monument al lui Botev și o floare lângă el (+ vizitează 5 locuri)',
    },
    'h-botev-4': { descBg: 'Ascultă „Hadji Dimitar” în secțiunea de poezie (+ vizitează 7 locuri)' },
    'h-botev-5': {
      nameBg: 'Legenda lui Botev',
      descBg: 'Fotografiază crucea de piatră de pe vârful Okolcița (+ vizitează 8 locuri)',
    },
    'h-vazov-1': { nameBg: 'Ucenicul lui Vazov', descBg: 'Vizitează 1 loc legat de Vazov' },
    'h-vazov-2': { nameBg: 'Cititor', descBg: 'Vizitează 4 locuri legate de Vazov' },
    'h-vazov-3': {
      nameBg: 'Literat',
      descBg: 'Fotografiază casa natală a lui Vazov din Sopot (+ vizitează 6 locuri)',
    },
    'h-vazov-4': {
      nameBg: 'Patriarh',
      descBg: 'Ascultă versurile lui Vazov despre copilul din Batak (+ vizitează 8 locuri)',
    },
    'h-vazov-5': {
      nameBg: 'Legenda lui Vazov',
      descBg: 'Fotografiază o carte de Vazov cu un munte în spate (+ vizitează 9 locuri)',
    },
    'h-kableshkov-1': { nameBg: 'Ucenicul lui Kableșkov', descBg: 'Vizitează 1 loc legat de Kableșkov' },
    'h-kableshkov-2': { descBg: 'Vizitează 2 locuri legate de Kableșkov' },
    'h-kableshkov-3': {
      nameBg: 'Conducător',
      descBg: 'Fotografiază casa lui Kableșkov din Koprivștița (+ vizitează 3 locuri)',
    },
    'h-kableshkov-4': {
      descBg: 'Citește Scrisoarea însângerată în secțiunea de poezie (+ vizitează 4 locuri)',
    },
    'h-kableshkov-5': {
      nameBg: 'Legenda lui Kableșkov',
      descBg: 'Fotografiază podul pe care a răsunat prima împușcătură (+ vizitează 5 locuri)',
    },
    'h-rayna-1': { nameBg: 'Ucenicul Rainei', descBg: 'Vizitează 1 loc legat de Raina Kneaghina' },
    'h-rayna-2': { nameBg: 'Stegar', descBg: 'Vizitează 2 locuri legate de Raina Kneaghina' },
    'h-rayna-3': {
      nameBg: 'Eroină',
      descBg: 'Fotografiază un steag sau o stemă cu leu (+ vizitează 3 locuri)',
    },
    'h-rayna-4': {
      nameBg: 'Kneaghina',
      descBg: 'Ascultă cântecul despre steagul Rainei Kneaghina (+ vizitează 4 locuri)',
    },
    'h-rayna-5': {
      nameBg: 'Legenda Rainei',
      descBg: 'Fotografiază casa Rainei Kneaghina din Panaghiuriște (+ vizitează 5 locuri)',
    },
    'h-paisiy-1': { nameBg: 'Ucenicul lui Paisie', descBg: 'Vizitează 1 loc legat de Paisie' },
    'h-paisiy-2': { nameBg: 'Cărturar', descBg: 'Vizitează 2 locuri legate de Paisie' },
    'h-paisiy-3': {
      nameBg: 'Luminător',
      descBg: 'Fotografiază un monument al lui Paisie de Hilendar (+ vizitează 3 locuri)',
    },
    'h-paisiy-4': {
      nameBg: 'Deșteptător',
      descBg: 'Citește prefața lui Paisie la istoria sa (+ vizitează 4 locuri)',
    },
    'h-paisiy-5': {
      nameBg: 'Legenda lui Paisie',
      descBg: 'Fotografiază cuvintele „Cunoaște-ți neamul și limba” scrise de mâna ta (+ vizitează 5 locuri)',
    },
    'h-stambolov-1': { nameBg: 'Ucenicul lui Stambolov', descBg: 'Vizitează 1 loc legat de Stambolov' },
    'h-stambolov-2': { nameBg: 'Politician', descBg: 'Vizitează 2 locuri legate de Stambolov' },
    'h-stambolov-3': {
      nameBg: 'Prim-ministru',
      descBg: 'Fotografiază podul Stambolov din Veliko Tărnovo (+ vizitează 3 locuri)',
    },
    'h-stambolov-4': {
      nameBg: 'Ziditor',
      descBg: 'Citește versurile tânărului răzvrătit Stambolov (+ vizitează 4 locuri)',
    },
    'h-stambolov-5': {
      nameBg: 'Legenda lui Stambolov',
      descBg: 'Fotografiază un tren într-o gară din Bulgaria (+ vizitează 5 locuri)',
    },
    'h-asparuh-1': { nameBg: 'Ucenicul lui Asparuh', descBg: 'Vizitează 1 loc legat de Asparuh' },
    'h-asparuh-2': { nameBg: 'Războinic', descBg: 'Vizitează 2 locuri legate de Asparuh' },
    'h-asparuh-3': {
      nameBg: 'Întemeietor',
      descBg: 'Fotografiază vechile ziduri de piatră de la Pliska (+ vizitează 3 locuri)',
    },
    'h-asparuh-4': { descBg: 'Citește biografia lui Asparuh în aplicație (+ vizitează 4 locuri)' },
    'h-asparuh-5': {
      nameBg: 'Legenda lui Asparuh',
      descBg: 'Fotografiază un cal vrednic de călărimea hanului (+ vizitează 5 locuri)',
    },
    'h-kaloyan-1': { nameBg: 'Ucenicul lui Caloian', descBg: 'Vizitează 1 loc legat de Caloian' },
    'h-kaloyan-2': { nameBg: 'Ucigătorul de romei', descBg: 'Vizitează 2 locuri legate de Caloian' },
    'h-kaloyan-3': { descBg: 'Fotografiază Turnul lui Balduin din Țarevets (+ vizitează 3 locuri)' },
    'h-kaloyan-4': {
      nameBg: 'Domnitor',
      descBg: 'Află de ce i se spunea lui Caloian Ucigătorul de romei (+ vizitează 4 locuri)',
    },
    'h-kaloyan-5': {
      nameBg: 'Legenda lui Caloian',
      descBg: 'Fotografiază un coif, un scut sau o sabie de cavaler (+ vizitează 5 locuri)',
    },
    'h-ivan-asen-1': { nameBg: 'Ucenicul lui Asan', descBg: 'Vizitează 1 loc legat de Ioan Asan' },
    'h-ivan-asen-2': { descBg: 'Vizitează 2 locuri legate de Ioan Asan' },
    'h-ivan-asen-3': {
      descBg: 'Fotografiază biserica Sfinții 40 de Mucenici de pe malul Iantrei (+ vizitează 3 locuri)',
    },
    'h-ivan-asen-4': { descBg: 'Află cum a învins Ioan Asan al II-lea la Klokotnița (+ vizitează 4 locuri)' },
    'h-ivan-asen-5': {
      nameBg: 'Legenda lui Asan',
      descBg: 'Fotografiază marea: țaratul lui Ioan Asan ajungea la trei (+ vizitează 5 locuri)',
    },
    'h-krum-1': { nameBg: 'Ucenicul lui Krum', descBg: 'Vizitează 1 loc legat de Krum' },
    'h-krum-2': { descBg: 'Vizitează 2 locuri legate de Krum' },
    'h-krum-3': { nameBg: 'Legiuitor', descBg: 'Fotografiază Călărețul din Madara (+ vizitează 3 locuri)' },
    'h-krum-4': { descBg: 'Află ce interziceau legile lui Krum (+ vizitează 4 locuri)' },
    'h-krum-5': {
      nameBg: 'Legenda lui Krum',
      descBg: 'Fotografiază o viță care a scăpat de legea lui Krum (+ vizitează 5 locuri)',
    },
    'h-simeon-1': { nameBg: 'Ucenicul lui Simeon', descBg: 'Vizitează 1 loc legat de Simeon' },
    'h-simeon-2': { descBg: 'Vizitează 2 locuri legate de Simeon' },
    'h-simeon-3': {
      nameBg: 'Diplomat',
      descBg: 'Fotografiază Biserica Rotundă din Veliki Preslav (+ vizitează 3 locuri)',
    },
    'h-simeon-4': { descBg: 'Află de ce vremea lui Simeon se numește Epoca de aur (+ vizitează 4 locuri)' },
    'h-simeon-5': {
      nameBg: 'Legenda lui Simeon',
      descBg: 'Fotografiază ceramică pictată vrednică de un palat (+ vizitează 5 locuri)',
    },
    'h-samuil-1': { nameBg: 'Ucenicul lui Samuil', descBg: 'Vizitează 1 loc legat de Samuil' },
    'h-samuil-2': { nameBg: 'Căpetenie de haiduci', descBg: 'Vizitează 2 locuri legate de Samuil' },
    'h-samuil-3': {
      nameBg: 'Apărător',
      descBg: 'Fotografiază monumentul țarului Samuil de la cetatea lui (+ vizitează 3 locuri)',
    },
    'h-samuil-4': { descBg: 'Află ce s-a întâmplat la Belasița în 1014 (+ vizitează 4 locuri)' },
    'h-samuil-5': {
      nameBg: 'Legenda lui Samuil',
      descBg: 'Fotografiază Belasița cu tot cu creastă (+ vizitează 5 locuri)',
    },
    'h-asen-petar-1': {
      nameBg: 'Ucenicul lui Asan și Petru',
      descBg: 'Vizitează 1 loc legat de Asan și Petru',
    },
    'h-asen-petar-2': { descBg: 'Vizitează 2 locuri legate de Asan și Petru' },
    'h-asen-petar-3': {
      descBg: 'Fotografiază cei patru călăreți ai monumentului Asăneștilor (+ vizitează 3 locuri)',
    },
    'h-asen-petar-4': { descBg: 'Află cum a început răscoala lui Asan și Petru (+ vizitează 4 locuri)' },
    'h-asen-petar-5': {
      nameBg: 'Legenda lui Asan și Petru',
      descBg: 'Fotografiază Biserica Sfântul Dimitrie din Veliko Tărnovo (+ vizitează 5 locuri)',
    },
    'h-ivan-shishman-1': { nameBg: 'Ucenicul lui Șișman', descBg: 'Vizitează 1 loc legat de Ivan Șișman' },
    'h-ivan-shishman-2': { descBg: 'Vizitează 2 locuri legate de Ivan Șișman' },
    'h-ivan-shishman-3': {
      nameBg: 'Vasal',
      descBg: 'Fotografiază poarta din Țarevets (+ vizitează 3 locuri)',
    },
    'h-ivan-shishman-4': { descBg: 'Ascultă cântecul despre oastea lui Ivan Șișman (+ vizitează 4 locuri)' },
    'h-ivan-shishman-5': {
      nameBg: 'Legenda lui Șișman',
      descBg: 'Fotografiază cetatea Baba Vida de pe Dunăre (+ vizitează 5 locuri)',
    },
    'h-rakovski-1': { nameBg: 'Ucenicul lui Rakovski', descBg: 'Vizitează 1 loc legat de Rakovski' },
    'h-rakovski-2': { nameBg: 'Om din ceată', descBg: 'Vizitează 2 locuri legate de Rakovski' },
    'h-rakovski-3': { descBg: 'Fotografiază un monument al lui Rakovski (+ vizitează 3 locuri)' },
    'h-rakovski-4': {
      nameBg: 'Ideolog',
      descBg: 'Citește fragmentul din „Călătorul pădurii” în aplicație (+ vizitează 4 locuri)',
    },
    'h-rakovski-5': {
      nameBg: 'Legenda lui Rakovski',
      descBg: 'Fotografiază o potecă de pădure bună pentru un haiduc (+ vizitează 5 locuri)',
    },
    'h-konstantinov-1': { nameBg: 'Ucenicul lui Aleko', descBg: 'Vizitează 1 loc legat de Aleko' },
    'h-konstantinov-2': { descBg: 'Vizitează 2 locuri legate de Aleko' },
    'h-konstantinov-3': {
      nameBg: 'Satiric',
      descBg: 'Fotografiază casa lui Aleko din Sviștov (+ vizitează 3 locuri)',
    },
    'h-konstantinov-4': {
      descBg: 'Citește fragmentul din „La Chicago și înapoi” în aplicație (+ vizitează 4 locuri)',
    },
    'h-konstantinov-5': {
      nameBg: 'Legenda lui Aleko',
      descBg: 'Fotografiază-ți rucsacul sus în munte (+ vizitează 5 locuri)',
    },
    'h-kliment-1': { nameBg: 'Ucenicul lui Clement', descBg: 'Vizitează 1 loc legat de Clement' },
    'h-kliment-2': { descBg: 'Vizitează 2 locuri legate de Clement' },
    'h-kliment-3': {
      nameBg: 'Dascăl',
      descBg: 'Fotografiază o literă glagolitică, oriunde o găsești (+ vizitează 3 locuri)',
    },
    'h-kliment-4': { descBg: 'Citește cuvântul de laudă al lui Clement în aplicație (+ vizitează 4 locuri)' },
    'h-kliment-5': {
      nameBg: 'Legenda lui Clement',
      descBg: 'Fotografiază-ți numele scris cu glagolitica (+ vizitează 5 locuri)',
    },
    'h-neofit-1': { nameBg: 'Ucenicul lui Neofit', descBg: 'Vizitează 1 loc legat de Neofit Rilski' },
    'h-neofit-2': { nameBg: 'Gramatician', descBg: 'Vizitează 2 locuri legate de Neofit Rilski' },
    'h-neofit-3': { descBg: 'Fotografiază muzeul Neofit Rilski din Bansko (+ vizitează 3 locuri)' },
    'h-neofit-4': { descBg: 'Află cum arăta Neofit lumea întreagă în clasă (+ vizitează 4 locuri)' },
    'h-neofit-5': {
      nameBg: 'Legenda lui Neofit',
      descBg: 'Fotografiază un glob cu Bulgaria spre tine (+ vizitează 5 locuri)',
    },
    'h-jovkov-1': { nameBg: 'Ucenicul lui Iovkov', descBg: 'Vizitează 1 loc legat de Iovkov' },
    'h-jovkov-2': { nameBg: 'Povestitor', descBg: 'Vizitează 3 locuri legate de Iovkov' },
    'h-jovkov-3': {
      nameBg: 'Scriitor',
      descBg: 'Fotografiază casa memorială Iovkov din Dobrici (+ vizitează 4 locuri)',
    },
    'h-jovkov-4': {
      nameBg: 'Meșter',
      descBg: 'Citește fragmentul din „Pe sârmă” în aplicație (+ vizitează 5 locuri)',
    },
    'h-jovkov-5': {
      nameBg: 'Legenda lui Iovkov',
      descBg: 'Fotografiază păsări așezate pe un fir (+ vizitează 6 locuri)',
    },
    'h-volov-1': { nameBg: 'Ucenicul lui Volov', descBg: 'Vizitează 1 loc legat de Volov' },
    'h-volov-2': { descBg: 'Vizitează 2 locuri legate de Volov' },
    'h-volov-3': {
      descBg: 'Fotografiază un monument al luptătorilor din Răscoala din Aprilie (+ vizitează 3 locuri)',
    },
    'h-volov-4': { descBg: 'Află cui i-a cedat Volov conducerea (+ vizitează 4 locuri)' },
    'h-volov-5': {
      nameBg: 'Legenda lui Volov',
      descBg: 'Fotografiază Iantra, râul ultimului drum al lui Volov (+ vizitează 5 locuri)',
    },
    'h-benkovski-1': { nameBg: 'Ucenicul lui Benkovski', descBg: 'Vizitează 1 loc legat de Benkovski' },
    'h-benkovski-2': { nameBg: 'Călăreț', descBg: 'Vizitează 2 locuri legate de Benkovski' },
    'h-benkovski-3': {
      descBg: 'Fotografiază-l pe Benkovski călare deasupra Koprivștiței (+ vizitează 3 locuri)',
    },
    'h-benkovski-4': {
      nameBg: 'Zburătorul',
      descBg: 'Află de ce ceata lui Benkovski se numea zburătoare (+ vizitează 4 locuri)',
    },
    'h-benkovski-5': {
      nameBg: 'Legenda lui Benkovski',
      descBg: 'Fotografiază monumentul de la Oboriște (+ vizitează 5 locuri)',
    },
    'h-zahari-stoyanov-1': {
      nameBg: 'Ucenicul lui Zahari',
      descBg: 'Vizitează 1 loc legat de Zahari Stoianov',
    },
    'h-zahari-stoyanov-2': { descBg: 'Vizitează 2 locuri legate de Zahari Stoianov' },
    'h-zahari-stoyanov-3': {
      nameBg: 'Cronicar',
      descBg: 'Fotografiază un tun de cireș (+ vizitează 3 locuri)',
    },
    'h-zahari-stoyanov-4': {
      descBg: 'Citește biografia lui Zahari Stoianov în aplicație (+ vizitează 4 locuri)',
    },
    'h-zahari-stoyanov-5': {
      nameBg: 'Legenda lui Zahari',
      descBg: 'Fotografiază povestea acestei călătorii scrisă de tine (+ vizitează 5 locuri)',
    },
    'v-1': { nameBg: 'Prima ștampilă', descBg: 'Vizitează primul tău loc' },
    'v-10': { nameBg: 'Curios', descBg: 'Vizitează 10 locuri' },
    'v-30': { descBg: 'Vizitează 30 de locuri' },
    'v-75': { descBg: 'Vizitează 75 de locuri' },
    'v-100': { nameBg: 'Veteran', descBg: 'Vizitează 100 de locuri' },
    'v-170': { descBg: 'Vizitează 170 de locuri' },
    'v-200': { nameBg: 'Set complet', descBg: 'Vizitează 200 de locuri' },
    'r-rodopi': {
      nameBg: 'Păstrătorul Rodopilor',
      descBg: 'Vizitează toate cele 25 de obiective din Rodopi',
    },
    'r-stara': {
      nameBg: 'Inima Balcanului',
      descBg: 'Vizitează toate cele 20 de obiective din Stara Planina',
    },
    'r-trakia': {
      nameBg: 'Moștenitor al Traciei',
      descBg: 'Vizitează toate cele 47 de obiective din Tracia',
    },
    'r-dobrudzha': {
      nameBg: 'Păstrătorul Dobrogei',
      descBg: 'Vizitează toate cele 8 obiective din Dobrogea',
    },
    'r-dunav': { nameBg: 'Exploratorul Dunării', descBg: 'Vizitează toate cele 8 obiective de pe Dunăre' },
    'r-strandzha': { nameBg: 'Straja Strandjei', descBg: 'Vizitează toate cele 13 obiective din Strandja' },
    'r-rila': { nameBg: 'Stăpânul Rilei', descBg: 'Vizitează toate cele 3 obiective din Rila' },
    'r-pirin': { nameBg: 'Păstrătorul Pirinului', descBg: 'Vizitează toate cele 12 obiective din Pirin' },
    'r-sofia': { nameBg: 'Cronicarul Sofiei', descBg: 'Vizitează toate cele 19 obiective din Sofia' },
    'r-makedonia': { nameBg: 'Straja Macedoniei', descBg: 'Vizitează toate cele 8 obiective din Macedonia' },
    'r-cherno': { nameBg: 'Stăpânul mării', descBg: 'Vizitează toate cele 8 obiective de la Marea Neagră' },
    'r-sredna': {
      nameBg: 'Păstrătorul Srednei Gore',
      descBg: 'Vizitează toate cele 11 obiective din Sredna Gora',
    },
    'p-1000': { nameBg: '1.000 de puncte', descBg: 'Adună 1.000 de puncte' },
    'p-3500': { nameBg: '3.500 de puncte', descBg: 'Adună 3.500 de puncte' },
    'p-7000': { nameBg: '7.000 de puncte', descBg: 'Adună 7.000 de puncte' },
    'p-13000': { nameBg: '13.000 de puncte', descBg: 'Adună 13.000 de puncte' },
    'p-20000': { nameBg: '20.000 de puncte', descBg: 'Adună 20.000 de puncte' },
    'p-50000': { nameBg: '50.000 de puncte', descBg: 'Adună 50.000 de puncte' },
    'site-shipka': {
      nameBg: 'Apărătorul Șipkăi',
      descBg: 'Vizitează Monumentul Libertății de pe vârful Șipka',
    },
    'site-rila': { nameBg: 'Pelerin la Rila', descBg: 'Vizitează Mănăstirea Rila — patrimoniu UNESCO' },
    'site-troyan': {
      nameBg: 'Credinciosul din Troian',
      descBg: 'Vizitează Mănăstirea Troian — a treia ca mărime din Bulgaria',
    },
    'site-bachkovo': {
      nameBg: 'Pelerinul din Bacikovo',
      descBg: 'Vizitează Mănăstirea Bacikovo — a doua ca mărime din Bulgaria',
    },
    'site-dryanovo': {
      nameBg: 'Apărătorul din Drianovo',
      descBg: 'Vizitează Mănăstirea Drianovo — cetate a Răscoalei din Aprilie',
    },
    'site-rozhen': {
      nameBg: 'Călătorul din Rojen',
      descBg: 'Vizitează Mănăstirea Rojen — cea mai mare din Pirin',
    },
    'site-preobrazhenski': {
      nameBg: 'Sfântul Ioan Botezătorul',
      descBg: 'Vizitează Mănăstirea Sfântul Ioan Botezătorul',
    },
    'site-ivanovo': {
      nameBg: 'Hoinarul din Ivanovo',
      descBg: 'Vizitează bisericile rupestre din Ivanovo — patrimoniu UNESCO',
    },
    'site-basarbovo': {
      nameBg: 'Pustnicul din Basarbovo',
      descBg: 'Vizitează Mănăstirea rupestră Sfântul Dimitrie Basarabov',
    },
    'site-aladja': {
      nameBg: 'Taina din Aladja',
      descBg: 'Vizitează Mănăstirea rupestră Aladja, lângă Varna',
    },
    'site-glozhene': {
      nameBg: 'Cățărătorul din Glojene',
      descBg: 'Vizitează Mănăstirea Glojene „Sfântul Gheorghe”',
    },
    'site-cherepish': { nameBg: 'Mireanul din Cerepiș', descBg: 'Vizitează Mănăstirea Cerepiș' },
    'site-chiprovtsi': { nameBg: 'Răzvrătitul din Ciprovți', descBg: 'Vizitează Mănăstirea Ciprovți' },
    'site-zemen': { nameBg: 'Cronicarul din Zemen', descBg: 'Vizitează Mănăstirea Zemen' },
    'site-kuklen': { nameBg: 'Vindecătorul din Kuklen', descBg: 'Vizitează Mănăstirea Kuklen' },
    'site-nevski': {
      nameBg: 'Pelerinul de la Nevski',
      descBg: 'Vizitează Catedrala Sfântul Aleksandr Nevski din Sofia',
    },
    'site-sv-nedelya': {
      nameBg: 'Credinciosul din Sofia',
      descBg: 'Vizitează biserica Sveta Nedelia din Sofia',
    },
    'site-rotonda': {
      nameBg: 'Căutător de urme romane',
      descBg: 'Vizitează Rotonda Sfântul Gheorghe — cea mai veche clădire din Sofia',
    },
    'site-sv-sofia': {
      nameBg: 'Patronul Serdicii',
      descBg: 'Vizitează biserica Sfânta Sofia — a dat numele capitalei',
    },
    'site-40-martyrs': {
      nameBg: 'Cronicarul țarilor',
      descBg: 'Vizitează biserica Sfinții 40 de Mucenici — aici s-a proclamat independența',
    },
    'site-arbanasi': {
      nameBg: 'Zugravul din Arbanasi',
      descBg: 'Vizitează biserica Arhanghelul Mihail din Arbanasi',
    },
    'site-dobarsko': {
      nameBg: 'Misticul din Dobărsko',
      descBg: 'Vizitează biserica din Dobărsko cu picturile ei tainice',
    },
    'site-red-church': {
      nameBg: 'Cruciatul roșu',
      descBg: 'Vizitează Biserica Roșie — bazilică paleocreștină din sec. V',
    },
    'site-basilica': {
      nameBg: 'Arheologul din Filipopolis',
      descBg: 'Vizitează bazilica episcopală din Filipopolis',
    },
    'site-pliska': { nameBg: 'Cărturarul din Pliska', descBg: 'Vizitează Marea Bazilică din Pliska' },
    'site-golden-church': {
      nameBg: 'Aurarul din Preslav',
      descBg: 'Vizitează Biserica Rotundă (de Aur) din Preslav',
    },
    'site-momchilovtsi': {
      nameBg: 'Credincios din Rodopi',
      descBg: 'Vizitează biserica Constantin și Elena din Momcilovți',
    },
    'site-sunken': {
      nameBg: 'Călătorul din adâncuri',
      descBg: 'Vizitează biserica scufundată din lacul Jrebcevo',
    },
    'monastery-5': { nameBg: 'Pelerin începător', descBg: 'Vizitează 5 mănăstiri sau biserici' },
    'monastery-10': { nameBg: 'Călător evlavios', descBg: 'Vizitează 10 mănăstiri sau biserici' },
    'monastery-20': { nameBg: 'Îndrumător duhovnicesc', descBg: 'Vizitează 20 de mănăstiri sau biserici' },
    'monastery-master': {
      nameBg: 'Pelerin sfânt',
      descBg: 'Vizitează toate cele 36 de mănăstiri și biserici de pe hartă — o ispravă legendară!',
    },
    'site-batak': {
      nameBg: 'Masacrul de la Batak',
      descBg: 'Vizitează biserica istorică Sveta Nedelia din Batak — memorialul victimelor din 1876',
    },
    's-dawn': {
      nameBg: 'Cel treaz',
      descBg: 'Insignă secretă',
      hintBg: 'Călătorii matinali văd mai mult... Încearcă între 8 și 9 dimineața.',
    },
    's-rain': {
      nameBg: 'Prima scânteie',
      hintBg: 'Orice călătorie începe cu un pas mic. Îndeplinește-ți prima misiune.',
    },
    's-photo': {
      nameBg: 'Vânător de amintiri',
      hintBg: 'Obiectivul e cel mai bun tovarăș. Îndeplinește 5 sarcini foto.',
    },
    's-quiz': {
      nameBg: 'Păstrătorul cunoașterii',
      hintBg: 'Cunoașterea e putere! Răspunde corect la 5 întrebări din misiunile obiectivelor.',
    },
    's-speed': {
      nameBg: 'Cuceritorul drumurilor',
      hintBg: 'O zi, multe locuri... Vizitează 5 obiective într-o singură zi.',
    },
    's-week': {
      nameBg: 'Călătorul săptămânii',
      hintBg: 'Perseverența e răsplătită. Explorează în 7 zile diferite.',
    },
    's-all-heroes': {
      nameBg: 'Cheia Bulgariei',
      hintBg: 'Doar un adevărat cunoscător al istoriei îi poate găsi pe toți eroii...',
    },
    's-easter': { nameBg: 'Comoara ascunsă', hintBg: 'Unele taine așteaptă răbdătoare să fie găsite...' },
  },
  types: {
    hero: { labelBg: 'Eroi' },
    visit: { labelBg: 'Obiective' },
    region: { labelBg: 'Regiuni' },
    points: { labelBg: 'Puncte' },
    secret: { labelBg: 'Secrete' },
  },
  rarities: {
    uncommon: { labelBg: 'Neobișnuit' },
  },
};
