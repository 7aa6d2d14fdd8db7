/** What there is to read of a piece. Lines end with a line break, stanzas and paragraphs with an empty line. */
export interface PoemText {
  /** Its first lines, for a list. */
  excerptBg: string;
  /** When it was written, and why. */
  contextBg: string;
  /** Notes about the piece may follow after the verse, in long lines: the reader sets them apart. */
  fullTextBg: string;
}

type Texts = () => Promise<{ texts: Readonly<Record<string, PoemText>> }>;

/** One file an author, loaded when somebody opens the book. */
export const POEM_TEXTS: Readonly<Record<string, Texts>> = {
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
