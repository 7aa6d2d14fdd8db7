/** By these parts of words the guide and the heroes understand a question, in small letters. */
export const ASKED = {
  foodAndLodging: [
    'хапна',
    'ям',
    'яда',
    'ресторант',
    'храна',
    'кафе',
    'бар',
    'хотел',
    'нощувка',
    'спя',
    'отседна',
    'остана',
    'пренощувам',
    'eat',
    'food',
    'restaurant',
    'hotel',
    'cafe',
    'sleep',
    'stay',
  ],
  nearby: ['близ', 'наблизо', 'най-близ', 'до мен', 'около мен', 'nearby', 'near me', 'closest'],
  route: ['маршрут', 'план', 'последовател', 'route', 'обиколка', 'ден'],
  routeVeto: ['правя', 'какво'],
  fullDay: ['цял ден', 'цял'],
  tellMe: ['кажи', 'разкажи', 'какво е', 'кой е', 'tell me', 'нещо за', 'историята на'],
  secret: ['тайна', 'secret', 'скрит'],
  more: ['още', 'more'],
  legend: ['легенд', 'legend', 'истори', 'story', 'приказ', 'мит', 'още'],
  suggestion: ['какво', 'предложи', 'suggest', 'къде', 'препоръч', 'what', 'правя'],
  statistics: ['колко', 'статист', 'прогрес', 'progress', 'stats'],
} as const;

export const ASKED_A_HERO = {
  life: ['живот', 'биография', 'кой е', 'разкажи', 'представи се'],
  achievements: ['постижени', 'направил', 'факт', 'интересн', 'значим'],
  quote: ['цитат', 'казал', 'дум', 'мъдрост'],
  time: ['кога', 'век', 'година', 'епоха', 'период'],
  battle: ['битка', 'война', 'борба', 'враг', 'побед'],
  battleInFact: ['битка', 'война', 'побеждава', 'борба'],
} as const;

/** Beginnings of words. What the phone tells when there is nobody else to ask. */
export const EATING =
  'хапн яде яд яж глад обяд обед вечеря закус ресторант механ храна кафе бар eat food restaurant lunch dinner breakfast coffee cafe hungry'.split(
    ' ',
  );
export const SLEEPING =
  'хотел нощув спя спим отсед пренощ преспи hotel hostel sleep stay accommodation'.split(' ');
/** Somebody who asks this wants an hour or a price, not the history. */
export const ASKS_FOR_DETAILS =
  'час работ отвор затвор билет вход струва цена телефон open close hours ticket price cost fee phone much'.split(
    ' ',
  );
export const LEFT_TO_SEE = 'останал остават remain left'.split(' ');

/** Whole words that are often mistyped. */
export const OFTEN_MISTYPED =
  'наблизо маршрут легенда история приказка прогрес разкажи предложи препоръчай къде какво ресторант хотел тайна'.split(
    ' ',
  );
