import { createVenuesNearSite, createFakePhoneNumber } from './venueBuilders';
import type { Venue } from './types';

const mapUrl = 'https://www.openstreetmap.org/#map=17/41.8365/23.4885';

const kutsataLamya: Venue = {
  id: 'kutsata-lamya',
  name: 'Механа „Куцата ламя"',
  type: 'restaurant',
  cuisine: 'банска',
  description:
    'Капама, катино мезе и голямо огнище. Ламята на табелата държи черпак и е в много по-добро настроение от онази в приказките.',
  rating: 4.6,
  reviewCount: 1284,
  priceLevel: 2,
  address: 'ул. „Три приказки"',
  phone: createFakePhoneNumber('101 101'),
  hours: '11:00 – 23:00',
  tags: ['механа', 'камина', 'жива музика', 'домашно вино'],
};

const zmeyovaLazhitsa: Venue = {
  id: 'zmeyova-lazhitsa',
  name: 'Механа „Змейова лъжица"',
  type: 'restaurant',
  cuisine: 'българска/банска',
  description:
    'Всичко се готви бавно в глинени гърнета и пристига на масата, докато още къкри. Питай кое е по-малко люто.',
  rating: 4.5,
  reviewCount: 932,
  priceLevel: 2,
  address: 'ул. „Деветата люлка"',
  phone: createFakePhoneNumber('101 102'),
  hours: '12:00 – 23:00',
  tags: ['механа', 'гозби в гърне', 'двор', 'подходящо за деца'],
  mapUrl,
};

const trimataTalasama: Venue = {
  id: 'trimata-talasama',
  name: 'Гостилница „При тримата таласъми"',
  type: 'restaurant',
  cuisine: 'българска',
  description:
    'Супи, скара и един долап, който скърца без причина. Порциите стигат за двама обикновени гости.',
  rating: 4.3,
  reviewCount: 511,
  priceLevel: 1,
  address: 'ул. „Скърцащата порта"',
  phone: createFakePhoneNumber('101 103'),
  hours: '10:00 – 22:00',
  tags: ['гостилница', 'супи', 'скара', 'бързо обслужване'],
  mapUrl,
};

const halaIPolovina: Venue = {
  id: 'hala-i-polovina',
  name: 'Ресторант „Хала и половина"',
  type: 'restaurant',
  cuisine: 'европейска',
  description: 'Дълги маси за големи компании, паста за децата и печено за онези, които са слезли от Вихрен.',
  rating: 4.4,
  reviewCount: 764,
  priceLevel: 3,
  address: 'ул. „Вятър под вратата"',
  phone: createFakePhoneNumber('101 104'),
  hours: '12:00 – 23:30',
  tags: ['ресторант', 'за компании', 'детско меню', 'тераса'],
};

const gladniyatKarakondzhul: Venue = {
  id: 'gladniyat-karakondzhul',
  name: 'Механа „Гладният караконджул"',
  type: 'restaurant',
  cuisine: 'банска',
  description:
    'Отваря, когато караконджулът огладнее, и затваря, когато се наяде. Най-сигурно е да дойдеш по тъмно.',
  rating: 4.2,
  reviewCount: 88,
  priceLevel: 2,
  address: 'ул. „Дванадесетата нощ"',
  phone: createFakePhoneNumber('101 105'),
  tags: ['механа', 'печено', 'домашна ракия', 'камина'],
};

const spyashtiyatKalpak: Venue = {
  id: 'spyashtiyat-kalpak',
  name: 'Хотел „Спящият калпак"',
  type: 'hotel',
  cuisine: 'Хотел',
  description:
    'Дървени тавани, дебели одеяла и тишина, в която се чува как пада снегът. Закуската е с домашно сладко.',
  rating: 4.7,
  reviewCount: 1530,
  priceLevel: 2,
  address: 'ул. „Топла възглавница" 13, 2770 Банско, България',
  phone: createFakePhoneNumber('101 106'),
  tags: ['хотел', '3 звезди', 'закуска', 'паркинг'],
};

const sedemteOdeyala: Venue = {
  id: 'sedemte-odeyala',
  name: 'Хотел „Седемте одеяла"',
  type: 'hotel',
  cuisine: 'Хотел',
  description:
    'Малък семеен хотел до старата чаршия. За всеки гост има по едно одеяло, а за зиморничавите – останалите шест.',
  rating: 4.5,
  reviewCount: 402,
  priceLevel: 1,
  address: 'ул. „Вълнен чорап" 7, 2770 Банско, България',
  phone: createFakePhoneNumber('101 107'),
  tags: ['хотел', '2 звезди', 'семеен', 'ски гардероб'],
};

const mecheshkaProzyavka: Venue = {
  id: 'mecheshka-prozyavka',
  name: 'Хотел „Мечешка прозявка"',
  type: 'hotel',
  cuisine: 'Хотел',
  description:
    'Тук никой не бърза: закуската е до обяд, басейнът е топъл, а мечката на рецепцията е плюшена.',
  rating: 4.4,
  reviewCount: 2210,
  priceLevel: 3,
  address: 'ул. „Зимен сън" 4, 2770 Банско, България',
  phone: createFakePhoneNumber('101 108'),
  tags: ['хотел', '4 звезди', 'спа', 'басейн', 'паркинг'],
};

const oblakPodNaem: Venue = {
  id: 'oblak-pod-naem',
  name: 'Хотел „Облак под наем"',
  type: 'hotel',
  cuisine: 'Хотел',
  description:
    'Стаите са нависоко и гледат към Тодорка. Когато времето се развали, облакът влиза на терасата без доплащане.',
  rating: 4.3,
  reviewCount: 5071,
  priceLevel: 3,
  address: 'ул. „Небесна стълба" 21, 2770 Банско, България',
  phone: createFakePhoneNumber('101 109'),
  tags: ['хотел', '4 звезди', 'гледка', 'спа', 'ресторант'],
  mapUrl,
};

const tihataHala: Venue = {
  id: 'tihata-hala',
  name: 'Къща за гости „Тихата хала"',
  type: 'hotel',
  cuisine: 'Хотел',
  description:
    'Три стаи, двор с орех и стопанка, която знае кога ще завали. Халата духа само по предварителна заявка.',
  rating: 4.6,
  reviewCount: 173,
  priceLevel: 1,
  address: 'ул. „Шепнещ орех" 2, 2770 Банско, България',
  phone: createFakePhoneNumber('101 110'),
  tags: ['къща за гости', 'двор', 'домашен любимец', 'механа'],
};

// The ids of the next two venues and of `gladniyatKarakondzhul` have no site id, because each is near one site only.
const snezhniyatChovek: Venue = {
  id: 'snezhniyat-chovek-v-otpusk',
  name: 'Хотел „Снежният човек в отпуск"',
  type: 'hotel',
  cuisine: 'Хотел',
  description:
    'Работи целогодишно, но снежният човек идва само през лятото – да си почине от студа. Стаите са светли и прости.',
  rating: 4.0,
  reviewCount: 45,
  priceLevel: 1,
  address: 'ул. „Забравен морков" 1, 2770 Банско, България',
  phone: createFakePhoneNumber('101 111'),
};

const dvanadesetataVazglavnitsa: Venue = {
  id: 'dvanadesetata-vazglavnitsa',
  name: 'Хотел „Дванадесетата възглавница"',
  type: 'hotel',
  cuisine: 'Хотел',
  description:
    'Ако на единадесетата не си заспал, на дванадесетата ще успееш. Голяма градина и маса за закуска на открито.',
  rating: 4.2,
  reviewCount: 318,
  priceLevel: 2,
  address: 'ул. „Преброени овце" 12, 2770 Банско, България',
  phone: createFakePhoneNumber('101 112'),
  tags: ['хотел', '3 звезди', 'градина', 'закуска'],
};

const nearEverySite = [spyashtiyatKalpak, sedemteOdeyala, mecheshkaProzyavka];

/** The five sites of Банско are close together and have most of their venues in common. */
export const banskoVenues: Record<number, Venue[]> = {
  1: createVenuesNearSite(1, [
    kutsataLamya,
    zmeyovaLazhitsa,
    trimataTalasama,
    ...nearEverySite,
    oblakPodNaem,
    tihataHala,
  ]),
  2: createVenuesNearSite(2, [
    halaIPolovina,
    kutsataLamya,
    zmeyovaLazhitsa,
    ...nearEverySite,
    oblakPodNaem,
    tihataHala,
  ]),
  3: [
    ...createVenuesNearSite(3, [zmeyovaLazhitsa, trimataTalasama]),
    gladniyatKarakondzhul,
    ...createVenuesNearSite(3, [...nearEverySite, oblakPodNaem]),
    snezhniyatChovek,
  ],
  4: createVenuesNearSite(4, [
    kutsataLamya,
    halaIPolovina,
    zmeyovaLazhitsa,
    ...nearEverySite,
    oblakPodNaem,
    tihataHala,
  ]),
  5: [
    ...createVenuesNearSite(5, [trimataTalasama, kutsataLamya, halaIPolovina, ...nearEverySite, tihataHala]),
    dvanadesetataVazglavnitsa,
  ],
};
