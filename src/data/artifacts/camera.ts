// The names and sounds of models in the camera.

export const ARTIFACT_AR_NAMES: Readonly<Record<string, string>> = {
  'rafailov-krast': 'Рафаилов кръст',
  'zlaten-riton-3d': 'Златен ритон',
  'coin-tsar-ivan-asen': 'Монета на Иван Асен II',
  'rev-orajia': 'Революционни оръжия',
  'bust-sevt-iii': 'Бюст на Севт III',
  'salzata-na-rila': 'Сълзата на Рила',
  'paisiy-istoriya': 'Славянобългарска история',
  'pechat-BRCK': 'Печат на БРЦК',
  'znameto-na-shipka': 'Руско-турска война',
  'tsar-samuil-korona': 'Короната на Самуил',
  'oborishte-scene': 'Събранието на Оборище',
};

export const MONUMENT_AR_NAMES: Readonly<Record<string, string>> = {
  'oganqt-na-shipka': 'Огънят на Шипка',
  'zlatoto-na-trakite': 'Златото на траките',
  'tarnovska-korona': 'Търновска корона',
  'pazitel-na-balgariq': 'Пазител на България',
  'salzata-na-rila': 'Сълзата на Рила',
};

export const ARTIFACT_AR_AUDIO: Readonly<Record<string, string>> = {
  'salzata-na-rila': 'assets/audio/artifacts/salzata-na-rila.mp3',
  'tsar-samuil-korona': 'assets/audio/artifacts/tarnovska-korona.mp3',
  'zlaten-riton-3d': 'assets/audio/artifacts/zlatoto-na-trakite.mp3',
  'bust-sevt-iii': 'assets/audio/artifacts/zlatoto-na-trakite.mp3',
  'oborishte-scene': 'assets/audio/oborishte-kletva.mp3',
};

export const DEFAULT_AR_AUDIO = 'assets/audio/artifacts/pazitelyat-na-bulgaria.mp3';

/** Models whose recording plays only once. All others repeat. */
export const NON_LOOPING_AUDIO_SLUGS: ReadonlySet<string> = new Set(['oborishte-scene']);

/** Creatures that fly above the player. */
export const SKY_MODE_SLUGS: ReadonlySet<string> = new Set(['hala']);
