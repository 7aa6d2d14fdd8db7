type Cut = (part: string) => string[];

/** Fills each piece up to the limit. What is longer than that is cut further, and nothing joins its last piece. */
function pack(parts: string[], limit: number, glue: string, cut: Cut): string[] {
  const pieces: string[] = [];
  let open = false;
  for (const part of parts) {
    const last = pieces.length - 1;
    if (part.length > limit) pieces.push(...cut(part));
    else if (open && pieces[last]!.length + glue.length + part.length <= limit) pieces[last] += glue + part;
    else pieces.push(part);
    open = part.length <= limit;
  }
  return pieces;
}

/** Half of an emoji cannot be sent. */
const cutWord =
  (limit: number): Cut =>
  (word) => [word.slice(0, limit).replace(/[\uD800-\uDBFF]$/, '')];

/**
 * A text in pieces for a voice that takes so many characters at once: whole sentences, else parts between commas,
 * else words.
 */
export function splitText(text: string, limit: number): string[] {
  const sentences = text.split(/(?<=[.!?])\s+|(?<=[。！？])/).map((sentence) => sentence.trim());
  const spoken = sentences.filter((sentence) => /[\p{L}\p{N}]/u.test(sentence));
  return pack(spoken, limit, ' ', (sentence) =>
    pack(sentence.split(/,\s*/), limit, ', ', (part) => pack(part.split(/\s+/), limit, ' ', cutWord(limit))),
  );
}
