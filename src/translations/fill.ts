import { entry } from '@/data/entry';

/** "Още {count} обекта" with its values put in. A word in braces without a value stays as it is. */
export const fill = (text: string, values: Readonly<Record<string, string | number>>): string =>
  text.replace(/\{(\w+)\}/g, (hole, name: string) => String(entry(values, name) ?? hole));
