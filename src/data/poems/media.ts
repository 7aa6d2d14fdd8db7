import { SONG_VIDEO_PICTURES } from '@/data/media';

/** The recordings of poems and songs, by poem id. */
export const POEM_AUDIO: Readonly<Record<string, string>> = {
  'zhiv-e-botev': 'assets/audio/poetry/Hadji-dimiter-soound.mp3',
  'boyat-nastana': 'assets/audio/boyat-nastana.mp3',
  'tih-byal-dunav': 'assets/audio/tih-byal-dunav.mp3',
  'koga-zashumyat': 'assets/audio/poetry/koga-zashumyat-shumite.mp3',
  'ot-batak-sam': 'assets/audio/poetry/Ot batak sam chicho.mp3',
  'otkoga-se-e-zora': 'assets/audio/otkoga-se-e-zora.mp3',
  'rayna-zname': 'assets/audio/poetry/rayna-knyaginya.mp3',
  'po-patya-dreven': 'assets/audio/poetry/po-patya-dreven.mp3',
};

export const POETRY_AUTHOR_IMAGES: Readonly<Record<string, string>> = {
  botev: 'assets/images/heroes/botev.webp',
  vazov: 'assets/images/heroes/vazov.webp',
  levski: 'assets/images/heroes/levski.webp',
  'ivan-shishman': 'assets/images/heroes/ivan-shishman.webp',
  rakovski: 'assets/images/heroes/rakovski.webp',
  benkovski: 'assets/images/heroes/benkovski.webp',
  volov: 'assets/images/heroes/volov.webp',
  stambolov: 'assets/images/heroes/stambolov.webp',
  kliment: 'assets/images/heroes/kliment.webp',
  konstantinov: 'assets/images/heroes/konstantinov.webp',
  jovkov: 'assets/images/heroes/jovkov.webp',
  paisiy: 'assets/images/heroes/paisiy.webp',
  kableshkov: 'assets/images/heroes/kableshkov.webp',
  rayna: 'assets/images/heroes/rayna.webp',
  orpheus: 'assets/images/heroes/orpheus.webp',
  'april-heroes': 'assets/images/heroes/benkovski.webp',
  'hitar-petar': 'assets/images/cards/myths/Hitar-petar/hitar-petar.webp',
  'krali-marko': 'assets/images/cards/myths/krali-marko/krali-marko.webp',
};

const searchUrl = (query: string) =>
  `https://www.youtube.com/results?search_query=${encodeURIComponent(query)}`;

/** Links to videos of songs. They lead to a search, because a link to a single video can stop working. */
export const MUSIC_VIDEOS: readonly { titleBg: string; link: string; image: string }[] = [
  {
    titleBg: 'Кога зашумят шумите',
    link: searchUrl('Кога зашумят шумите народна песен'),
    image: SONG_VIDEO_PICTURES['koga-zashumyat'],
  },
  {
    titleBg: 'Мила моя майно льо',
    link: searchUrl('Мила моя майно льо народна песен'),
    image: SONG_VIDEO_PICTURES['mila-moya'],
  },
];
