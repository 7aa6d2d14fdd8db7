/** The name on the front of a card and the epithet under it. */
export interface CardNameAndTitle {
  nameBg: string;
  titleBg: string;
}

/** The names of all cards, by card id, in the order of `HERO_CARDS`. */
export const CARD_NAMES: Record<string, CardNameAndTitle> = {
  // Орфей
  orpheus: { nameBg: 'Орфей', titleBg: 'Певецът, когото слушат и камъните' },
  evridika: { nameBg: 'Евридика', titleBg: 'Нимфата, изгубена с един поглед' },
  dionysus: { nameBg: 'Дионис', titleBg: 'Богът на виното и веселбата' },
  'sevt-iii': { nameBg: 'Цар Севт III', titleBg: 'Владетелят на Севтополис' },
  'bonus-orpheus': { nameBg: 'Лирата на Орфей', titleBg: 'Седемте струни на Тракия' },
  // Хан Аспарух
  asparuh: { nameBg: 'Хан Аспарух', titleBg: 'Създателят на България' },
  kubrat: { nameBg: 'Хан Кубрат', titleBg: 'Бащата на Стара Велика България' },
  tervel: { nameBg: 'Хан Тервел', titleBg: 'Ханът, който стана кесар' },
  'pliska-founding': { nameBg: 'Основаването на Плиска', titleBg: 'Първата столица' },
  'bonus-asparuh': { nameBg: 'Великото преселение', titleBg: 'От степите до Дунав' },
  // Хан Крум
  krum: { nameBg: 'Хан Крум', titleBg: 'Законодателят' },
  'nikifor-rival': { nameBg: 'Император Никифор I', titleBg: 'Императорът, подпалил Плиска' },
  omurtag: { nameBg: 'Хан Омуртаг', titleBg: 'Строителят, който пишеше върху камък' },
  'krumovi-zakoni': { nameBg: 'Крумовите закони', titleBg: 'Без лъжа, кражба и пиянство' },
  'bonus-krum': { nameBg: 'Битката във Върбишкия проход', titleBg: 'Стената от дървета, 811 г.' },
  // Цар Симеон Велики
  simeon: { nameBg: 'Цар Симеон Велики', titleBg: 'Златният век' },
  'kiril-metodiy': { nameBg: 'Св. св. Кирил и Методий', titleBg: 'Братята, които ни дадоха буквите' },
  'joan-ekzarh': { nameBg: 'Йоан Екзарх', titleBg: 'Авторът на „Шестоднев"' },
  'chernorizets-hrabar': { nameBg: 'Черноризец Храбър', titleBg: 'Загадъчният защитник на буквите' },
  pokrastvane: { nameBg: 'Покръстването на България', titleBg: 'Новата вяра на княз Борис' },
  'preslavska-kultura': { nameBg: 'Преславската керамична икона', titleBg: 'Свети Теодор от Патлейна' },
  'bonus-simeon': { nameBg: 'Златният век на Преслав', titleBg: 'Когато столицата светеше от злато' },
  // Цар Самуил
  samuil: { nameBg: 'Цар Самуил', titleBg: 'Царят, който не се предаде' },
  'vasiliy-ii': { nameBg: 'Император Василий II', titleBg: 'Наречен Българоубиец' },
  'gavril-radomir': { nameBg: 'Цар Гаврил Радомир', titleBg: 'Синът, който спаси баща си' },
  'nikola-kavhan': { nameBg: 'Воевода Никулица', titleBg: 'Верният съратник' },
  'bitkata-pri-belasitsa': { nameBg: 'Битката при Беласица', titleBg: 'Клисурата при Ключ, 1014 г.' },
  'bonus-samuil': { nameBg: 'Падането на Първото царство', titleBg: 'Охрид отваря порти, 1018 г.' },
  // Свети Климент Охридски
  'kliment-ohridski': { nameBg: 'Свети Климент Охридски', titleBg: 'Учителят с 3500 ученици' },
  'naum-ohridski': { nameBg: 'Свети Наум Охридски', titleBg: 'Книжовникът край езерото' },
  'boris-pokrastitel': { nameBg: 'Княз Борис I', titleBg: 'Владетел, покръстител и монах' },
  glagolitsata: { nameBg: 'Глаголицата', titleBg: 'Най-старата славянска азбука' },
  'ohridska-shkola': { nameBg: 'Охридската книжовна школа', titleBg: 'Школата на Климент и Наум' },
  'bonus-kliment': { nameBg: 'Златният век на писмеността', titleBg: 'Книги, които всеки разбира' },
  // Асеневци
  'asen-petar': { nameBg: 'Асен и Петър', titleBg: 'Братята, които вдигнаха Търново' },
  kaloyan: { nameBg: 'Цар Калоян', titleBg: 'Царят, който плени император' },
  'ivan-asen-ii': { nameBg: 'Цар Иван Асен II', titleBg: 'Царят между три морета' },
  balduin: { nameBg: 'Император Балдуин', titleBg: 'Пленникът от кулата' },
  'sv-40-muchenitsi': { nameBg: 'Църква „Св. 40 мъченици"', titleBg: 'Каменната книга на Търново' },
  'bonus-asen': { nameBg: 'Възкресението на България', titleBg: 'Въстанието на Асеневци, 1185 г.' },
  // Цар Иван Шишман
  'ivan-shishman': { nameBg: 'Цар Иван Шишман', titleBg: 'Последният търновски цар' },
  'patriarch-evtimiy': { nameBg: 'Патриарх Евтимий', titleBg: 'Гласът на обсаденото Търново' },
  'bayezid-i': { nameBg: 'Султан Баязид I', titleBg: 'Наречен Светкавицата' },
  'padaneto-na-tarnovo': { nameBg: 'Падането на Търново', titleBg: 'Три месеца обсада, 1393 г.' },
  'bonus-ivan-shishman': { nameBg: 'Залезът на Второто царство', titleBg: 'Последните свободни крепости' },
  // Още Асеневци
  'bonus-kaloyan': { nameBg: 'Битката при Одрин', titleBg: 'Капанът за рицарите, 1205 г.' },
  'bonus-ivan-asen': { nameBg: 'Битката при Клокотница', titleBg: 'Договорът на копието, 1230 г.' },
  'bonus-rayna': { nameBg: 'Самарското знаме', titleBg: 'Знамето, което опълченците опазиха' },
  // Паисий Хилендарски
  paisiy: { nameBg: 'Паисий Хилендарски', titleBg: 'Будителят' },
  sofroniy: { nameBg: 'Софроний Врачански', titleBg: 'Първият преписвач на Паисий' },
  'istoriya-slavyanobulgarska': {
    nameBg: '„История славянобългарска"',
    titleBg: 'Книгата, която събуди народ',
  },
  'neofit-rilski': { nameBg: 'Неофит Рилски', titleBg: 'Монахът с големия глобус' },
  'parvo-kiliyno-uchilishte': { nameBg: 'Килийното училище', titleBg: 'Първите букви в тясна килия' },
  'bonus-paisiy': { nameBg: 'Пробуждането на българите', titleBg: 'От един ръкопис до хиляди ученици' },
  // Георги Раковски
  rakovski: { nameBg: 'Георги Раковски', titleBg: 'Първият стратег' },
  'hadji-dimitar': { nameBg: 'Хаджи Димитър', titleBg: 'Войводата от Бузлуджа' },
  'stefan-karadja': { nameBg: 'Стефан Караджа', titleBg: 'Бърз като сърна' },
  'filip-totyu': { nameBg: 'Филип Тотю', titleBg: 'Войводата с невидимите криле' },
  'legiya-rakovski': { nameBg: 'Първата българска легия', titleBg: 'Белград, 1862 г.' },
  'bonus-rakovski': { nameBg: 'Четническото движение', titleBg: 'Малки чети, голяма надежда' },
  // Васил Левски
  levski: { nameBg: 'Васил Левски', titleBg: 'Апостолът на свободата' },
  karavelov: { nameBg: 'Любен Каравелов', titleBg: 'Писателят начело на комитета' },
  'pop-krastyu': { nameBg: 'Поп Кръстьо', titleBg: 'Предател или оклеветен?' },
  'hristo-ivanov-golemiya': { nameBg: 'Христо Иванов Големия', titleBg: 'Верният съратник' },
  'dimitar-obshti': { nameBg: 'Димитър Общи', titleBg: 'Човекът от арабаконашкия обир' },
  'bonus-levski': { nameBg: 'Вътрешната революционна организация', titleBg: 'Мрежата от тайни комитети' },
  // Христо Ботев
  botev: { nameBg: 'Христо Ботев', titleBg: 'Поетът-революционер' },
  'nikola-voynovksi': { nameBg: 'Никола Войновски', titleBg: 'Военният ръководител на четата' },
  'georgi-apostolov': { nameBg: 'Георги Апостолов', titleBg: 'Апостол от Врачанския окръг' },
  radetski: { nameBg: 'Параход „Радецки"', titleBg: 'Корабът с нов курс към Козлодуй' },
  'bonus-botev': { nameBg: 'Подвигът на Ботевата чета', titleBg: 'От козлодуйския бряг до Вола' },
  // Априлско въстание
  benkovski: { nameBg: 'Георги Бенковски', titleBg: 'Хвърковатата чета' },
  kableshkov: { nameBg: 'Тодор Каблешков', titleBg: 'Телеграфист и апостол' },
  rayna: { nameBg: 'Райна Княгиня', titleBg: 'Знаменосцата' },
  volov: { nameBg: 'Панайот Волов', titleBg: 'Апостолът без завист' },
  'batak-tragedy': { nameBg: 'Трагедията в Батак', titleBg: 'Селото, за което заговори светът' },
  'bonus-april': { nameBg: 'Априлското въстание', titleBg: 'Пролетта на 1876 г.' },
  // Поетите
  vazov: { nameBg: 'Иван Вазов', titleBg: 'Патриархът на литературата' },
  smirnenski: { nameBg: 'Христо Смирненски', titleBg: 'Поетът на бунта' },
  debelyanov: { nameBg: 'Димчо Дебелянов', titleBg: 'Тихият елегик' },
  'pencho-slaveykov': { nameBg: 'Пенчо Славейков', titleBg: 'Поетът, предложен за Нобел' },
  yavorov: { nameBg: 'Пейо Яворов', titleBg: 'Проклетият поет' },
  'bonus-vazov': { nameBg: 'Литературният разцвет', titleBg: 'Пет пера, един език' },
  // Алеко Константинов
  'aleko-konstantinov': { nameBg: 'Алеко Константинов', titleBg: 'Щастливеца' },
  'bai-ganyo-konstantinov': { nameBg: 'Бай Ганьо Балкански', titleBg: 'Търговецът с розовото масло' },
  'cherni-vrah-izkachwane': { nameBg: 'Изкачването на Черни връх', titleBg: 'Триста туристи и една покана' },
  'do-chicago-i-nazad': { nameBg: '„До Чикаго и назад"', titleBg: 'Пътепис от изложението, 1893 г.' },
  'bonus-konstantinov': { nameBg: 'Духът на Щастливеца', titleBg: 'С раница и усмивка из България' },
  // Стефан Стамболов
  stambolov: { nameBg: 'Стефан Стамболов', titleBg: 'Железният канцлер' },
  'knyaz-ferdinand': { nameBg: 'Княз Фердинанд', titleBg: 'Хитрата лисица на Балканите' },
  saedinenie: { nameBg: 'Съединението', titleBg: 'Двете Българии стават една' },
  'kapitan-petko-voyvoda': { nameBg: 'Капитан Петко войвода', titleBg: 'Закрилникът на Родопите' },
  'saedinenie-event': {
    nameBg: 'Сръбско-българската война',
    titleBg: 'Капитаните срещу генералите, 1885 г.',
  },
  'bonus-stambolov': { nameBg: 'Строителите на нова България', titleBg: 'Релси, фабрики и училища' },
  // Епохите
  'era-first-kingdom': { nameBg: 'Духът на Първото царство', titleBg: 'Плиска, Преслав и Охрид' },
  'era-second-kingdom': { nameBg: 'Духът на Второто царство', titleBg: 'Търново над завоите на Янтра' },
  'era-revival': { nameBg: 'Духът на Възраждането', titleBg: 'Перо, камбана и сабя' },
  'era-liberation': { nameBg: 'Духът на Освобождението', titleBg: 'Свобода, извоювана от мнозина' },
  'era-modern': { nameBg: 'Духът на нова България', titleBg: 'Млада държава с големи мечти' },
  'pazitel-na-bulgaria': { nameBg: 'Пазителят на България', titleBg: 'Този герой си ти' },
  // Захари Стоянов
  'zahari-stoyanov-hero': { nameBg: 'Захари Стоянов', titleBg: 'Летописецът с пушка и перо' },
  'zapiski-po-vastaniyata': {
    nameBg: '„Записки по българските въстания"',
    titleBg: 'Въстанието, разказано от очевидец',
  },
  'hvarkovatata-cheta': { nameBg: 'Хвърковатата чета', titleBg: 'Конниците на Бенковски' },
  'saedinenieto-1885': { nameBg: 'Нощта на Съединението', titleBg: 'Тайният комитет на Захари, 1885 г.' },
  'duhat-na-letopiseca': { nameBg: 'Духът на летописеца', titleBg: 'Който разказва, за да помним' },
};
