/** Notes run to the edge of the page; lines of verse end where the poet ended them. */
const LONG_LINE = 60;

/** A stanza, by the length of its lines. */
export function isVerseBlock(block: string): boolean {
  const lines = block.split('\n').filter((line) => line.trim());
  const letters = lines.reduce((sum, line) => sum + line.length, 0);
  return lines.length > 0 && letters / lines.length < LONG_LINE;
}

/** Stanzas or paragraphs, and what is told about a poem after its last stanza. */
export function splitPoemText(text: string, isProse: boolean): { piece: string[]; about: string[] } {
  const blocks = text.split('\n\n');
  const cut = isProse ? -1 : blocks.findIndex((block, index) => index > 0 && !isVerseBlock(block));
  return cut < 0 ? { piece: blocks, about: [] } : { piece: blocks.slice(0, cut), about: blocks.slice(cut) };
}

/** How wide a letter of the verse face is on average, as a share of its size; a little more than measured. */
const LETTER = 0.45;
const [SMALLEST, LARGEST] = [14, 20];

/** The size at which the longest line still fits: a line that turns is no line any more. */
export function verseSize(stanzas: readonly string[], width: number): number {
  const longest = Math.max(...stanzas.flatMap((stanza) => stanza.split('\n').map((line) => line.length)), 1);
  return Math.min(LARGEST, Math.max(SMALLEST, Math.floor(width / (longest * LETTER))));
}
