import { getOwnEntry } from '@/data/getOwnEntry';

/** Replaces placeholders such as `{count}` with their values. A placeholder without a value stays in the text. */
export const fillPlaceholders = (text: string, values: Readonly<Record<string, string | number>>): string =>
  text.replace(/\{(\w+)\}/g, (placeholder, name: string) => String(getOwnEntry(values, name) ?? placeholder));
