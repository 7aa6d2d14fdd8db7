/** An achievement of a place. The field names are the columns of the table "place_achievements". */
export interface PlaceAchievement {
  tier: number;
  name_bg: string;
  description_bg: string;
  icon_name: 'school' | 'explore' | 'military-tech' | 'whatshot' | 'emoji-events';
  medal: keyof typeof MEDAL_CONFIG;
  /** The achievement is reached with `points_required`, and the next one with `points_max`. */
  points_required: number;
  points_max: number;
  requirements_bg: readonly string[];
  xp_reward: number;
}

export const MAX_PLACE_POINTS = 100;

export const MEDAL_CONFIG = {
  bronze: { color: '#CD7F32', bg: '#CD7F3220', border: '#CD7F3260', label: '🥉' },
  silver: { color: '#C0C0C0', bg: '#C0C0C020', border: '#C0C0C060', label: '🥈' },
  gold: { color: '#FFD700', bg: '#FFD70020', border: '#FFD70060', label: '🥇' },
} as const;

export const PLACE_ACHIEVEMENT_LADDER: readonly PlaceAchievement[] = [
  {
    tier: 1,
    name_bg: 'Ученик на Левски',
    description_bg: 'Първата крачка към опознаването на Апостола.',
    icon_name: 'school',
    medal: 'bronze',
    points_required: 0,
    points_max: 20,
    requirements_bg: ['Прочети кратката история', 'Разгледай 3 снимки', 'Гледай кратко видео (1 мин)'],
    xp_reward: 50,
  },
  {
    tier: 2,
    name_bg: 'Изследовател на Карлово',
    description_bg: 'Започваш да следваш стъпките на Левски.',
    icon_name: 'explore',
    medal: 'bronze',
    points_required: 20,
    points_max: 40,
    requirements_bg: ['Разгледай AR предмети', 'Отговори на 2 въпроса', 'Разгледай картата на града'],
    xp_reward: 75,
  },
  {
    tier: 3,
    name_bg: 'Следовник на Апостола',
    description_bg: 'Ти вече познаваш мисията на Апостола.',
    icon_name: 'military-tech',
    medal: 'silver',
    points_required: 40,
    points_max: 60,
    requirements_bg: ['Реши исторически куиз', 'Намери 3 скрити факта', 'Отключи AR Левски'],
    xp_reward: 100,
  },
  {
    tier: 4,
    name_bg: 'Революционер',
    description_bg: 'Духът на свободата живее в теб.',
    icon_name: 'whatshot',
    medal: 'silver',
    points_required: 60,
    points_max: 80,
    requirements_bg: ['Мини пътя на Левски на картата', 'Посети 2 допълнителни обекта'],
    xp_reward: 150,
  },
  {
    tier: 5,
    name_bg: 'Апостол на свободата',
    description_bg: 'Поздравления! Ти отключи наследството на Апостола.',
    icon_name: 'emoji-events',
    medal: 'gold',
    points_required: 80,
    points_max: 100,
    requirements_bg: ['Събери всички знания', 'Отговори на финалния тест', 'Активирай AR сцената с Левски'],
    xp_reward: 250,
  },
];

/** The points for each action at a place. The server has its own table "action_points". */
export const ACTION_POINTS = {
  checkin: 5,
  read_story: 5,
  view_photos: 5,
  watch_video: 10,
  view_ar: 10,
  answer_quiz: 15,
  explore_map: 5,
  find_fact: 10,
  unlock_ar_character: 20,
  complete_quiz: 15,
  walk_route: 15,
  visit_linked_place: 25,
  final_test: 20,
  activate_ar_scene: 20,
} as const;

/** The actions that the page of a place lists as ways to earn points. */
export const WAYS_TO_EARN_POINTS: readonly {
  text: string;
  icon: 'place' | 'auto-stories' | 'photo-library' | 'play-circle' | 'quiz' | 'view-in-ar' | 'link';
  action: keyof typeof ACTION_POINTS;
}[] = [
  { text: 'Чекин на място', icon: 'place', action: 'checkin' },
  { text: 'Прочети история', icon: 'auto-stories', action: 'read_story' },
  { text: 'Разгледай снимки', icon: 'photo-library', action: 'view_photos' },
  { text: 'Гледай видео', icon: 'play-circle', action: 'watch_video' },
  { text: 'Отговори на въпрос', icon: 'quiz', action: 'answer_quiz' },
  { text: 'AR сцена', icon: 'view-in-ar', action: 'activate_ar_scene' },
  { text: 'Посети свързан обект', icon: 'link', action: 'visit_linked_place' },
];
