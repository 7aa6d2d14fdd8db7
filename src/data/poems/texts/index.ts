/** The text of a poem. Stanzas and paragraphs are separated by empty lines. */
export interface PoemText {
  /** The first lines, for lists. */
  excerptBg: string;
  /** When and why it was written. */
  contextBg: string;
  /** After the poem there can be notes. The reader recognises them by their long lines. */
  fullTextBg: string;
}

type LoadTexts = () => Promise<{ texts: Readonly<Record<string, PoemText>> }>;

/** Loads the texts of an author, by poem id. */
export const POEM_TEXTS: Readonly<Record<string, LoadTexts>> = {
  botev: () => import('./botev'),
  vazov: () => import('./vazov'),
  levski: () => import('./levski'),
  paisiy: () => import('./paisiy'),
  kableshkov: () => import('./kableshkov'),
  rakovski: () => import('./rakovski'),
  benkovski: () => import('./benkovski'),
  volov: () => import('./volov'),
  stambolov: () => import('./stambolov'),
  kliment: () => import('./kliment'),
  rayna: () => import('./rayna'),
  'ivan-shishman': () => import('./ivan-shishman'),
  konstantinov: () => import('./konstantinov'),
  jovkov: () => import('./jovkov'),
  debelyanov: () => import('./debelyanov'),
  smirnenski: () => import('./smirnenski'),
  yavorov: () => import('./yavorov'),
  'april-heroes': () => import('./april-heroes'),
  orpheus: () => import('./orpheus'),
  'hitar-petar': () => import('./hitar-petar'),
  'krali-marko': () => import('./krali-marko'),
  'narodni-prikazki': () => import('./narodni-prikazki'),
};
