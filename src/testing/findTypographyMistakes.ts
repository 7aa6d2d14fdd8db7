const MISTAKES: [name: string, pattern: RegExp][] = [
  ['leading, trailing or double space', /^\s|\s$|\s\s/],
  ['space before punctuation', / [.,;:!?…]/],
  ['quotation mark other than „ and "', /[“”«»‘’]/],
  ['three dots instead of …', /\.\.\./],
  ['hyphen instead of a dash', / -|- |\d-\d/],
  ['Latin letter inside a Cyrillic word', /[a-z][а-яѝ]|[а-яѝ][a-z]/i],
  ['Cyrillic І in a Roman number', /[ІЅЈ]/i],
];

/**
 * The typography mistakes in a Bulgarian text. They matter because translations are looked up by the exact text: one
 * wrong character that looks right, and all seven translations are lost.
 */
export function findTypographyMistakes(text: string): string[] {
  const found = MISTAKES.filter(([, pattern]) => pattern.test(text)).map(([name]) => name);
  if (text !== text.normalize('NFC')) found.push('accent as a separate character');
  if (!/^[^„"]*(„[^„"]+"[^„"]*)*$/.test(text)) found.push('unpaired quotation mark');
  return found;
}
