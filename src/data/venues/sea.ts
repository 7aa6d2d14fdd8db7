import { createVenuesNearSites, createFakePhoneNumber } from './venueBuilders';
import type { Venue } from './types';

export const seaVenues: Record<number, Venue[]> = {
  ...createVenuesNearSites(
    [13],
    [
      {
        id: 'oktopodat-notarius',
        name: 'Ресторант „Октоподът нотариус"',
        type: 'restaurant',
        cuisine: 'рибна',
        description:
          'Риба на скара, миди и маса, от която се вижда как лодките се прибират. Октоподът подписва сметката с осем ръце.',
        rating: 4.5,
        reviewCount: 2140,
        priceLevel: 3,
        address: 'ул. „Солен вятър"',
        phone: createFakePhoneNumber('013 101'),
        hours: '11:00 – 23:00',
        tags: ['рибен ресторант', 'тераса', 'гледка към морето', 'скара'],
      },
      {
        id: 'chayka-pod-naem',
        name: 'Кафене „Чайка под наем"',
        type: 'cafe',
        cuisine: 'десерти',
        description:
          'Кафе, лимонада и палачинки между две стари църкви. Чайката се държи прилично, ако пазиш палачинката си.',
        rating: 4.2,
        reviewCount: 386,
        priceLevel: 2,
        address: 'ул. „Мокра пейка"',
        phone: createFakePhoneNumber('013 102'),
        hours: '08:30 – 21:00',
        tags: ['кафене', 'палачинки', 'сладолед', 'открити маси'],
      },
      {
        id: 'sanliviyat-far',
        name: 'Хотел „Сънливият фар"',
        type: 'hotel',
        cuisine: 'Хотел',
        description:
          'Малък хотел в новата част, на петнадесет минути пеша от провлака. Фарът светва само ако не можеш да заспиш.',
        rating: 4.3,
        reviewCount: 720,
        priceLevel: 2,
        address: 'ул. „Последна вълна"',
        phone: createFakePhoneNumber('013 103'),
        tags: ['хотел', '3 звезди', 'балкон', 'паркинг'],
      },
    ],
  ),
  ...createVenuesNearSites(
    [20],
    [
      {
        id: 'safridat-admiral',
        name: 'Гостилница „Сафридът адмирал"',
        type: 'restaurant',
        cuisine: 'рибна',
        description:
          'Цаца, сафрид и салата с козе сирене на каменна тераса над скалите. Адмиралът е малък, но командва кухнята.',
        rating: 4.4,
        reviewCount: 1675,
        priceLevel: 2,
        address: 'ул. „Смълчана котва"',
        phone: createFakePhoneNumber('020 101'),
        hours: '11:30 – 23:00',
        tags: ['гостилница', 'риба', 'тераса', 'бяло вино'],
      },
      {
        id: 'amfora-s-izgled',
        name: 'Хотел „Амфора с изглед"',
        type: 'hotel',
        cuisine: 'Хотел',
        description:
          'Шест стаи в дървена къща със скърцащи стълби. От най-горната се вижда островът, а от най-долната – котката.',
        rating: 4.6,
        reviewCount: 298,
        priceLevel: 2,
        address: 'ул. „Сини кепенци"',
        phone: createFakePhoneNumber('020 102'),
        tags: ['хотел', 'дървена къща', 'гледка към морето', 'закуска'],
      },
    ],
  ),
  ...createVenuesNearSites(
    [50, 51],
    [
      {
        id: 'kaktusat-v-smoking',
        name: 'Ресторант „Кактусът в смокинг"',
        type: 'restaurant',
        cuisine: 'средиземноморска',
        description:
          'Миди от местните ферми, рибена чорба и маси с бели покривки. Облеклото е свободно, смокинг носи само кактусът.',
        rating: 4.4,
        reviewCount: 834,
        priceLevel: 3,
        address: 'ул. „Бодливо конте"',
        phone: createFakePhoneNumber('050 101'),
        hours: '12:00 – 22:30',
        tags: ['ресторант', 'миди', 'тераса', 'край морето'],
      },
      {
        id: 'kralitsata-zakasnyava',
        name: 'Хотел „Кралицата закъснява"',
        type: 'hotel',
        cuisine: 'Хотел',
        description:
          'Бяла сграда на стръмна улица, близо до ботаническата градина. Чаят се сервира в пет, защото никой не иска да чака до шест.',
        rating: 4.2,
        reviewCount: 412,
        priceLevel: 2,
        address: 'ул. „Втори чайник"',
        phone: createFakePhoneNumber('050 102'),
        tags: ['хотел', '3 звезди', 'градина', 'следобеден чай'],
      },
    ],
  ),
};
