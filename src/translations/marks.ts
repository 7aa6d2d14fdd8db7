import type { Locale } from './useLanguageStore';

const count = (text: string, mark: string) => text.split(mark).length - 1;

/** Slips that a machine can see. */
const SLIPS: Partial<Record<Locale, (text: string) => boolean>> = {
  // The marks are the typed ones, everywhere.
  en: (text) => /[“”‘’]/.test(text),
  // What opens a question or an exclamation also closes it.
  es: (text) => count(text, '¡') !== count(text, '!') || count(text, '¿') !== count(text, '?'),
  // Six dots, not three; the marks are “…”; a blank stands between a number and 年.
  zh: (text) => /"|(^|[^…])…([^…]|$)|\.\.\.|\d年/.test(text),
  // The marks are „…” in Romanian and «…» in Greek. Romanian writes Bulgarian names as it hears them: Sviștov, not Svishtov.
  ro: (text) => /"|\p{Lu}\p{Ll}+[sz]h/u.test(text),
  el: (text) => text.includes('"'),
  // An ordinary blank lets the mark fall to the next line.
  fr: (text) => / [;:!?»]|« /.test(text),
  // The marks are «…», and a place has a «название»: only people and animals have an «имя».
  ru: (text) => /"|(?<!\p{L})им(я|ени|енем) (города|села|реки|крепости|пещеры|вершины)/iu.test(text),
};

export const hasSlip = (text: string, locale: Locale): boolean => SLIPS[locale]?.(text) ?? false;
