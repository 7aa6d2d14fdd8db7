/** Messages that rules and stores return in Bulgarian. Screens translate them with `tc`. */
export const RESULT_MESSAGES = {
  shop: {
    tooPoor: 'Нямате достатъчно точки.',
    noCard: 'Картата не е намерена.',
    notForSale: 'Тази карта не може да бъде купена.',
    cardOwned: 'Вече притежавате тази карта.',
    allOwned: 'Вече притежавате всички карти от тази рядкост.',
    onlyOnTheSpot: 'Този обект изисква физическо посещение.',
    stampOwned: 'Вече притежавате този дигитален печат.',
    visited: 'Вече сте посетили този обект на място.',
    noStampsLeft: 'Достигнахте лимита от 2 дигитални печата за този месец.',
    noBooster: 'Бустерът не е намерен',
    boosterActive: 'Вече имате активен бустер',
    tooPoorForBooster: 'Нямате достатъчно точки',
    noReward: 'Наградата не е намерена.',
    rewardOwned: 'Вече притежавате тази награда.',
  },
  /** The server returns the same messages. */
  transfer: {
    signIn: 'Трябва да сте влезли в профила си.',
    least: 'Минимален трансфер: 50 точки.',
    most: 'Максимален трансфер: 5000 точки.',
    toOneself: 'Не можете да изпращате точки на себе си.',
    nobody: 'Получателят не е намерен.',
    limit: 'Достигнат дневен лимит от 10 трансфера.',
    failed: 'Трансферът не бе успешен.',
  },
  /** What XP was paid for. A name can follow after ": ". */
  gains: {
    bonus: 'Бонус',
    group: 'Група',
    dailyChallenge: 'Дневно предизвикателство',
    visit: 'Посетен обект',
  },
} as const;
