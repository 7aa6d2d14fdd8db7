import type { Locale } from './useLanguageStore';

const count = (text: string, mark: string) => text.split(mark).length - 1;

/** Slips in punctuation that a machine can see. */
const SLIPS: Partial<Record<Locale, (text: string) => boolean>> = {
  // What opens a question or an exclamation also closes it.
  es: (text) => count(text, '¡') !== count(text, '!') || count(text, '¿') !== count(text, '?'),
  // An ordinary blank lets the mark fall to the next line.
  fr: (text) => / [;:!?»]|« /.test(text),
};

export const hasSlip = (text: string, locale: Locale): boolean => SLIPS[locale]?.(text) ?? false;
