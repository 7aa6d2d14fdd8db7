/** Blocks with longer lines on average are notes about the poem, not verse. */
const MAX_VERSE_LINE_LENGTH = 60;

export function isVerseBlock(block: string): boolean {
  const lines = block.split('\n').filter((line) => line.trim());
  const totalLength = lines.reduce((sum, line) => sum + line.length, 0);
  return lines.length > 0 && totalLength / lines.length < MAX_VERSE_LINE_LENGTH;
}

/** `piece` has the stanzas or paragraphs, `about` the notes after the last stanza. */
export function splitPoemText(text: string, isProse: boolean): { piece: string[]; about: string[] } {
  const blocks = text.split('\n\n');
  if (isProse) return { piece: blocks, about: [] };
  const firstNote = blocks.findIndex((block, index) => index > 0 && !isVerseBlock(block));
  if (firstNote < 0) return { piece: blocks, about: [] };
  return { piece: blocks.slice(0, firstNote), about: blocks.slice(firstNote) };
}

/** The average width of a letter in the verse font, as a share of the font size. Slightly more than measured. */
const LETTER_WIDTH = 0.45;
const MIN_FONT_SIZE = 14;
const MAX_FONT_SIZE = 20;

/** The font size at which even the longest line needs no line break. */
export function getVerseFontSize(stanzas: readonly string[], width: number): number {
  const lineLengths = stanzas.flatMap((stanza) => stanza.split('\n')).map((line) => line.length);
  const longestLine = Math.max(...lineLengths, 1);
  const fittingSize = Math.floor(width / (longestLine * LETTER_WIDTH));
  return Math.min(MAX_FONT_SIZE, Math.max(MIN_FONT_SIZE, fittingSize));
}
