/** What a hero's own page tells. Paragraphs are parted by an empty line; the first one opens the story. */
export interface HeroLife {
  biographyBg: string;
}

type Life = () => Promise<{ life: HeroLife }>;

/** One file a hero, loaded when the page opens. */
export const HERO_LIVES: Readonly<Record<string, Life>> = {
  orpheus: () => import('./orpheus'),
  asparuh: () => import('./asparuh'),
  krum: () => import('./krum'),
  simeon: () => import('./simeon'),
  samuil: () => import('./samuil'),
  'asen-petar': () => import('./asen-petar'),
  kaloyan: () => import('./kaloyan'),
  'ivan-asen': () => import('./ivan-asen'),
  'ivan-shishman': () => import('./ivan-shishman'),
  paisiy: () => import('./paisiy'),
  rakovski: () => import('./rakovski'),
  levski: () => import('./levski'),
  botev: () => import('./botev'),
  vazov: () => import('./vazov'),
  stambolov: () => import('./stambolov'),
  kableshkov: () => import('./kableshkov'),
  rayna: () => import('./rayna'),
  kliment: () => import('./kliment'),
  neofit: () => import('./neofit'),
  konstantinov: () => import('./konstantinov'),
  jovkov: () => import('./jovkov'),
  benkovski: () => import('./benkovski'),
  volov: () => import('./volov'),
  'zahari-stoyanov': () => import('./zahari-stoyanov'),
};
