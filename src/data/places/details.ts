/** A place that is not one of the national sites. A hero tells about it. */
export interface PlaceDetail {
  name_bg: string;
  town: string;
  description_bg: string;
  /** The length of a visit. */
  minutes: number;
  /** In metres. */
  geofence_radius: number;
  xp_reward: number;
  /** The slug of the hero, and the hero's title in two lines. */
  hero: string;
  title: readonly [string, string];
  meet: string;
  ask: string;
  stories: readonly PlaceStory[];
  fun_facts_bg: readonly string[];
  food: readonly { name: string; icon: 'restaurant' | 'local-dining' }[];
  sights: readonly string[];
  stamps: readonly { slug: string; name: string }[];
  badge: string;
}

interface PlaceStory {
  title: string;
  /** Paragraphs are separated by empty lines. */
  content: string;
  era: string;
}

export const PLACE_DETAILS: Readonly<Record<string, PlaceDetail>> = {
  'b1b2c3d4-0001-4000-8000-000000000001': {
    name_bg: 'Къща музей Васил Левски',
    town: 'Карлово',
    description_bg:
      'Това е родната къща на Васил Левски, когото хората наричат Апостола на свободата. Тук, в Карлово, той се ражда на 18 юли 1837 година.',
    minutes: 25,
    geofence_radius: 50,
    xp_reward: 75,
    hero: 'levski',
    title: ['Апостолът', 'на свободата'],
    meet: 'Срещни Левски в AR!',
    ask: 'Попитай Васил Левски за това място',
    stories: [
      {
        title: 'Раждането на Апостола',
        content:
          'В къщата на Иван и Гина Кунчеви в Карлово през лятото на 1837 година се ражда Васил. Баща му боядисва гайтани, а майка му държи дома и учи децата на труд и на честна дума.\n\nБащата умира рано и семейството обеднява. Момчето отива при вуйчо си, учи се за свещеник и става монах с името Игнатий. Пее толкова хубаво, че хората идват в църквата, за да го чуят.\n\nРасото обаче не стига на човек, който иска да види народа си свободен. През 1862 година дяконът тръгва за Белград, записва се в легията на Раковски и се връща с ново име: Левски.',
        era: 'Възраждане (1837-1873)',
      },
      {
        title: 'Вътрешната революционна организация',
        content:
          'Левски разбира, че свободата няма да дойде отвън, ако хората вътре не са готови за нея. Затова обикаля градове и села под чужди имена, основава тайни комитети и ги свързва в една организация с център Ловеч.\n\n„Ако спечеля, печеля за цял народ – ако загубя, губя само мене си."',
        era: 'Възраждане (1869-1872)',
      },
    ],
    fun_facts_bg: [
      'Името Левски идва от думата „лъв" и го дават другарите му от легията в Белград.',
      'Левски носи със себе си малко тефтерче, в което записва и най-дребния разход. То е запазено и до днес.',
      'В параклиса до къщата се пази кичур от косата на Апостола.',
    ],
    food: [
      { name: 'Механа Старата круша', icon: 'restaurant' },
      { name: 'Ресторант България', icon: 'local-dining' },
    ],
    sights: ['Къща музей Ботев', 'Водопад Сучурум'],
    stamps: [
      { slug: 'levski', name: 'Левски' },
      { slug: 'botev', name: 'Ботев' },
      { slug: 'vazov', name: 'Вазов' },
    ],
    badge: 'Революционер',
  },
};

/** The heroes for AR photos, in the order of the menu. */
export const AR_HEROES = {
  levski: {
    name: 'Васил Левски',
    era: '1837–1873',
    quote: '„Ако спечеля — печеля за цял народ.\nАко загубя — губя само мене си."',
  },
  botev: {
    name: 'Христо Ботев',
    era: '1848–1876',
    quote: '„Тоз, който падне в бой за свобода,\nтой не умира…"',
  },
  vazov: {
    name: 'Иван Вазов',
    era: '1850–1921',
    quote: '„Отечество любезно, как хубаво си ти!\nКак чудно се синее небето ти безкрайно!"',
  },
} as const;
