/** The text of a poem. Stanzas and paragraphs are separated by empty lines. */
export interface PoemText {
  /** The first lines, for lists. */
  excerptBg: string;
  /** When and why it was written. */
  contextBg: string;
  /** After the poem there can be notes. The reader recognises them by their long lines. */
  fullTextBg: string;
}
