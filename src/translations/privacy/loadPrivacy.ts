import { entry } from '@/data/entry';

/** Shown as it stands: an empty line parts paragraphs, a line that begins with "- " is an item of a list. */
export type PolicySection = { title: string; text: string };
export type Privacy = { title: string; sections: readonly PolicySection[] };

const policies: Readonly<Record<string, () => Promise<Privacy>>> = {
  bg: async () => (await import('./bg')).bg,
  en: async () => (await import('./en')).en,
  zh: async () => (await import('./zh')).zh,
  es: async () => (await import('./es')).es,
  fr: async () => (await import('./fr')).fr,
  ro: async () => (await import('./ro')).ro,
  el: async () => (await import('./el')).el,
  ru: async () => (await import('./ru')).ru,
};

/** The privacy policy in one language; Bulgarian for a language that it is not written in. */
export const loadPrivacy = (locale: string): Promise<Privacy> => (entry(policies, locale) ?? policies.bg!)();
