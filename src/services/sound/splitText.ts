type Split = (part: string) => string[];

/** Joins parts as long as they fit into the limit. Parts that are too long are split further and stay separate. */
function joinParts(parts: string[], limit: number, separator: string, splitLongPart: Split): string[] {
  const pieces: string[] = [];
  let canAppend = false;
  for (const part of parts) {
    const last = pieces.length - 1;
    if (part.length > limit) pieces.push(...splitLongPart(part));
    else if (canAppend && pieces[last]!.length + separator.length + part.length <= limit)
      pieces[last] += separator + part;
    else pieces.push(part);
    canAppend = part.length <= limit;
  }
  return pieces;
}

/** Shortens a word, without leaving half of an emoji at its end. */
const shortenWord =
  (limit: number): Split =>
  (word) => [word.slice(0, limit).replace(/[\uD800-\uDBFF]$/, '')];

/**
 * Splits a text for a voice that accepts a limited number of characters. Splits between sentences if possible, otherwise at
 * commas, otherwise between words.
 */
export function splitText(text: string, limit: number): string[] {
  const sentences = text.split(/(?<=[.!?])\s+|(?<=[。！？])/).map((sentence) => sentence.trim());
  const spoken = sentences.filter((sentence) => /[\p{L}\p{N}]/u.test(sentence));
  const splitAtSpaces: Split = (part) => joinParts(part.split(/\s+/), limit, ' ', shortenWord(limit));
  const splitAtCommas: Split = (sentence) =>
    joinParts(sentence.split(/,(?!\d)\s*/), limit, ', ', splitAtSpaces);
  return joinParts(spoken, limit, ' ', splitAtCommas);
}
