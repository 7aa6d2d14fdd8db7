import type { HeroVoice } from './types';

type Voice = () => Promise<{ voice: HeroVoice }>;

/** One file a hero, loaded when the talk begins. */
export const HERO_VOICES: Readonly<Record<string, Voice>> = {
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
