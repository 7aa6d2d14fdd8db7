import { entry } from '@/data/entry';

/** Replaces placeholders such as `{count}` with their values. A placeholder without a value stays in the text. */
export const fill = (text: string, values: Readonly<Record<string, string | number>>): string =>
  text.replace(/\{(\w+)\}/g, (placeholder, name: string) => String(entry(values, name) ?? placeholder));
