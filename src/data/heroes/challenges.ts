/** A task that the player must do for one of the three highest badges of a hero. */
export interface HeroChallenge {
  tier: 3 | 4 | 5;
  taskType: 'photo' | 'explore';
  /** The badges screen shows a camera button if the text contains "Снимай", so explore tasks avoid this word. */
  text: string;
  /** What the photo must show to be accepted. */
  photoPrompt?: string;
  xp: number;
}

export const HERO_CHALLENGES: Record<string, HeroChallenge[]> = {
  levski: [
    {
      tier: 3,
      taskType: 'photo',
      text: 'Снимай паметник на Левски в твоя град',
      photoPrompt: 'паметник или бюст на Васил Левски',
      xp: 30,
    },
    { tier: 4, taskType: 'explore', text: 'Прочети биографията на Левски в приложението', xp: 20 },
    {
      tier: 5,
      taskType: 'photo',
      text: 'Снимай Къкринското ханче край Ловеч',
      photoPrompt: 'сградата на Къкринското ханче',
      xp: 50,
    },
  ],
  botev: [
    {
      tier: 3,
      taskType: 'photo',
      text: 'Снимай паметник на Ботев и цвете до него',
      photoPrompt: 'паметник или бюст на Христо Ботев с цвете',
      xp: 30,
    },
    { tier: 4, taskType: 'explore', text: 'Прослушай „Хаджи Димитър" в раздела с поезия', xp: 20 },
    {
      tier: 5,
      taskType: 'photo',
      text: 'Снимай каменния кръст на връх Околчица',
      photoPrompt: 'големият каменен кръст на връх Околчица',
      xp: 50,
    },
  ],
  vazov: [
    {
      tier: 3,
      taskType: 'photo',
      text: 'Снимай родната къща на Вазов в Сопот',
      photoPrompt: 'къщата музей на Иван Вазов в Сопот',
      xp: 30,
    },
    { tier: 4, taskType: 'explore', text: 'Прослушай стиховете на Вазов за детето от Батак', xp: 20 },
    {
      tier: 5,
      taskType: 'photo',
      text: 'Снимай книга на Вазов на фона на планина',
      photoPrompt: 'книга на Иван Вазов, зад която се вижда планина',
      xp: 50,
    },
  ],
  kableshkov: [
    {
      tier: 3,
      taskType: 'photo',
      text: 'Снимай къщата на Каблешков в Копривщица',
      photoPrompt: 'къщата музей на Тодор Каблешков в Копривщица',
      xp: 25,
    },
    { tier: 4, taskType: 'explore', text: 'Прочети Кървавото писмо в раздела с поезия', xp: 20 },
    {
      tier: 5,
      taskType: 'photo',
      text: 'Снимай моста, на който гръмва първата пушка',
      photoPrompt: 'каменният мост на Първата пушка в Копривщица',
      xp: 50,
    },
  ],
  rayna: [
    {
      tier: 3,
      taskType: 'photo',
      text: 'Снимай знаме или герб с лъв',
      photoPrompt: 'знаме или герб с изобразен лъв',
      xp: 25,
    },
    { tier: 4, taskType: 'explore', text: 'Прослушай песента за знамето на Райна Княгиня', xp: 20 },
    {
      tier: 5,
      taskType: 'photo',
      text: 'Снимай къщата на Райна Княгиня в Панагюрище',
      photoPrompt: 'къщата музей на Райна Княгиня в Панагюрище',
      xp: 50,
    },
  ],
  paisiy: [
    {
      tier: 3,
      taskType: 'photo',
      text: 'Снимай паметник на Паисий Хилендарски',
      photoPrompt: 'паметник или бюст на Паисий Хилендарски',
      xp: 30,
    },
    { tier: 4, taskType: 'explore', text: 'Прочети предговора на Паисий към неговата история', xp: 20 },
    {
      tier: 5,
      taskType: 'photo',
      text: 'Снимай думите „Знай своя род и език", написани от твоята ръка',
      photoPrompt: 'лист с ръкописния текст „Знай своя род и език"',
      xp: 40,
    },
  ],
  stambolov: [
    {
      tier: 3,
      taskType: 'photo',
      text: 'Снимай Стамболовия мост във Велико Търново',
      photoPrompt: 'Стамболовият мост над Янтра във Велико Търново',
      xp: 30,
    },
    { tier: 4, taskType: 'explore', text: 'Прочети стиховете на младия бунтовник Стамболов', xp: 20 },
    {
      tier: 5,
      taskType: 'photo',
      text: 'Снимай влак на някоя българска гара',
      photoPrompt: 'влак, спрял на железопътна гара',
      xp: 40,
    },
  ],
  asparuh: [
    {
      tier: 3,
      taskType: 'photo',
      text: 'Снимай старите каменни зидове на Плиска',
      photoPrompt: 'каменни руини в археологическия резерват Плиска',
      xp: 30,
    },
    { tier: 4, taskType: 'explore', text: 'Прочети биографията на Аспарух в приложението', xp: 20 },
    {
      tier: 5,
      taskType: 'photo',
      text: 'Снимай кон, достоен за ханската конница',
      photoPrompt: 'кон',
      xp: 40,
    },
  ],
  kaloyan: [
    {
      tier: 3,
      taskType: 'photo',
      text: 'Снимай Балдуиновата кула на Царевец',
      photoPrompt: 'Балдуиновата кула на крепостта Царевец',
      xp: 30,
    },
    { tier: 4, taskType: 'explore', text: 'Научи защо наричали Калоян Ромеоубиец', xp: 20 },
    {
      tier: 5,
      taskType: 'photo',
      text: 'Снимай рицарски шлем, щит или меч',
      photoPrompt: 'средновековен шлем, щит или меч',
      xp: 40,
    },
  ],
  'ivan-asen': [
    {
      tier: 3,
      taskType: 'photo',
      text: 'Снимай църквата „Св. 40 мъченици" край Янтра',
      photoPrompt: 'църквата „Св. 40 мъченици" във Велико Търново',
      xp: 30,
    },
    { tier: 4, taskType: 'explore', text: 'Научи как Иван Асен II побеждава при Клокотница', xp: 20 },
    {
      tier: 5,
      taskType: 'photo',
      text: 'Снимай морето: царството на Иван Асен стигало до три',
      photoPrompt: 'море, което се вижда до хоризонта',
      xp: 40,
    },
  ],
  krum: [
    {
      tier: 3,
      taskType: 'photo',
      text: 'Снимай Мадарския конник',
      photoPrompt: 'скалният релеф Мадарски конник',
      xp: 30,
    },
    { tier: 4, taskType: 'explore', text: 'Научи какво забранявали Крумовите закони', xp: 20 },
    {
      tier: 5,
      taskType: 'photo',
      text: 'Снимай лоза, оцеляла въпреки закона на Крум',
      photoPrompt: 'лоза или лозе',
      xp: 40,
    },
  ],
  simeon: [
    {
      tier: 3,
      taskType: 'photo',
      text: 'Снимай Кръглата църква във Велики Преслав',
      photoPrompt: 'Кръглата (Златна) църква във Велики Преслав',
      xp: 30,
    },
    { tier: 4, taskType: 'explore', text: 'Научи защо наричаме времето на Симеон Златен век', xp: 20 },
    {
      tier: 5,
      taskType: 'photo',
      text: 'Снимай рисувана керамика, достойна за царски дворец',
      photoPrompt: 'рисувана керамична плочка, чиния или съд',
      xp: 40,
    },
  ],
  orpheus: [
    {
      tier: 3,
      taskType: 'photo',
      text: 'Снимай скалите на Триградското ждрело',
      photoPrompt: 'отвесните скали на Триградското ждрело',
      xp: 30,
    },
    { tier: 4, taskType: 'explore', text: 'Прочети легендата за Орфей и Евридика', xp: 20 },
    {
      tier: 5,
      taskType: 'photo',
      text: 'Снимай скалния град Перперикон',
      photoPrompt: 'изсечени в скалата стени и стъпала на Перперикон',
      xp: 50,
    },
  ],
  samuil: [
    {
      tier: 3,
      taskType: 'photo',
      text: 'Снимай паметника на цар Самуил при Самуиловата крепост',
      photoPrompt: 'паметник на цар Самуил',
      xp: 30,
    },
    { tier: 4, taskType: 'explore', text: 'Научи какво се случва при Беласица през 1014 г.', xp: 20 },
    {
      tier: 5,
      taskType: 'photo',
      text: 'Снимай Беласица така, че да се вижда билото ѝ',
      photoPrompt: 'планината Беласица с нейното било',
      xp: 50,
    },
  ],
  'asen-petar': [
    {
      tier: 3,
      taskType: 'photo',
      text: 'Снимай четиримата конници на паметника „Асеневци"',
      photoPrompt: 'паметникът „Асеневци" с четирима конници във Велико Търново',
      xp: 30,
    },
    { tier: 4, taskType: 'explore', text: 'Научи с какво започва въстанието на Асен и Петър', xp: 20 },
    {
      tier: 5,
      taskType: 'photo',
      text: 'Снимай църквата „Св. Димитър" във Велико Търново',
      photoPrompt: 'църквата „Св. Димитър Солунски" във Велико Търново',
      xp: 50,
    },
  ],
  'ivan-shishman': [
    {
      tier: 3,
      taskType: 'photo',
      text: 'Снимай портата на Царевец',
      photoPrompt: 'входната порта на крепостта Царевец',
      xp: 25,
    },
    { tier: 4, taskType: 'explore', text: 'Прослушай песента за войската на Иван Шишман', xp: 20 },
    {
      tier: 5,
      taskType: 'photo',
      text: 'Снимай крепостта „Баба Вида" край Дунав',
      photoPrompt: 'крепостта „Баба Вида" във Видин',
      xp: 50,
    },
  ],
  rakovski: [
    {
      tier: 3,
      taskType: 'photo',
      text: 'Снимай паметник на Раковски',
      photoPrompt: 'паметник или бюст на Георги Раковски',
      xp: 30,
    },
    { tier: 4, taskType: 'explore', text: 'Прочети откъса от „Горски пътник" в приложението', xp: 20 },
    {
      tier: 5,
      taskType: 'photo',
      text: 'Снимай горска пътека, по която би минал хайдутин',
      photoPrompt: 'пътека в гора',
      xp: 40,
    },
  ],
  konstantinov: [
    {
      tier: 3,
      taskType: 'photo',
      text: 'Снимай къщата на Алеко в Свищов',
      photoPrompt: 'къщата музей на Алеко Константинов в Свищов',
      xp: 30,
    },
    { tier: 4, taskType: 'explore', text: 'Прочети откъса от „До Чикаго и назад" в приложението', xp: 20 },
    {
      tier: 5,
      taskType: 'photo',
      text: 'Снимай раницата си горе в планината',
      photoPrompt: 'раница на фона на планина',
      xp: 50,
    },
  ],
  kliment: [
    {
      tier: 3,
      taskType: 'photo',
      text: 'Снимай буква от глаголицата, където и да я откриеш',
      photoPrompt: 'поне една глаголическа буква',
      xp: 30,
    },
    { tier: 4, taskType: 'explore', text: 'Прочети похвалното слово на Климент в приложението', xp: 20 },
    {
      tier: 5,
      taskType: 'photo',
      text: 'Снимай името си, написано с глаголица',
      photoPrompt: 'дума, написана на ръка с глаголически букви',
      xp: 50,
    },
  ],
  neofit: [
    {
      tier: 3,
      taskType: 'photo',
      text: 'Снимай музея „Неофит Рилски" в Банско',
      photoPrompt: 'къщата музей „Неофит Рилски" в Банско',
      xp: 30,
    },
    { tier: 4, taskType: 'explore', text: 'Научи как Неофит показвал целия свят в класната стая', xp: 20 },
    {
      tier: 5,
      taskType: 'photo',
      text: 'Снимай глобус, обърнат с България към теб',
      photoPrompt: 'глобус, на който се вижда Европа',
      xp: 40,
    },
  ],
  jovkov: [
    {
      tier: 3,
      taskType: 'photo',
      text: 'Снимай къщата паметник на Йовков в Добрич',
      photoPrompt: 'къщата паметник „Йордан Йовков" в Добрич',
      xp: 30,
    },
    { tier: 4, taskType: 'explore', text: 'Прочети откъса от „По жицата" в приложението', xp: 20 },
    {
      tier: 5,
      taskType: 'photo',
      text: 'Снимай птици, накацали по жица',
      photoPrompt: 'птици, кацнали на жица',
      xp: 50,
    },
  ],
  volov: [
    {
      tier: 3,
      taskType: 'photo',
      text: 'Снимай паметник на участници в Априлското въстание',
      photoPrompt: 'паметник на участници в Априлското въстание',
      xp: 25,
    },
    { tier: 4, taskType: 'explore', text: 'Научи на кого Волов отстъпва водачеството', xp: 20 },
    {
      tier: 5,
      taskType: 'photo',
      text: 'Снимай Янтра, реката на последния път на Волов',
      photoPrompt: 'река Янтра',
      xp: 40,
    },
  ],
  benkovski: [
    {
      tier: 3,
      taskType: 'photo',
      text: 'Снимай Бенковски на кон над Копривщица',
      photoPrompt: 'паметникът на Георги Бенковски на кон в Копривщица',
      xp: 30,
    },
    { tier: 4, taskType: 'explore', text: 'Научи защо наричат четата на Бенковски Хвърковата', xp: 20 },
    {
      tier: 5,
      taskType: 'photo',
      text: 'Снимай паметника в местността Оборище',
      photoPrompt: 'паметникът в местността Оборище',
      xp: 50,
    },
  ],
  'zahari-stoyanov': [
    {
      tier: 3,
      taskType: 'photo',
      text: 'Снимай черешово топче',
      photoPrompt: 'дървено черешово топче',
      xp: 30,
    },
    { tier: 4, taskType: 'explore', text: 'Прочети биографията на Захари Стоянов в приложението', xp: 20 },
    {
      tier: 5,
      taskType: 'photo',
      text: 'Снимай свой записан разказ за това пътуване',
      photoPrompt: 'ръкописна страница',
      xp: 40,
    },
  ],
};
