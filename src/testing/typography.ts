const MARKS: [fault: string, pattern: RegExp][] = [
  ['blank at an end or doubled', /^\s|\s$|\s\s/],
  ['blank before punctuation', / [.,;:!?…]/],
  ['quotation mark other than „ and "', /[“”«»‘’]/],
  ['three dots for one …', /\.\.\./],
  ['hyphen for a dash', / -|- |\d-\d/],
  ['Latin letter inside a Cyrillic word', /[a-z][а-яѝ]|[а-яѝ][a-z]/i],
  ['Cyrillic І in a Roman number', /[ІЅЈ]/i],
];

/**
 * What a proofreader would mark in a line of Bulgarian content. Translations are found by the exact text,
 * so a mark that looks right and is another character costs a text its seven languages.
 */
export function typographyFaults(text: string): string[] {
  const faults = MARKS.filter(([, pattern]) => pattern.test(text)).map(([fault]) => fault);
  if (text !== text.normalize('NFC')) faults.push('letter in two pieces');
  if (!/^[^„"]*(„[^„"]+"[^„"]*)*$/.test(text)) faults.push('quotation without its pair');
  return faults;
}
