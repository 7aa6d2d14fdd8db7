/** "Още {count} обекта" with its values put in. A word in braces without a value stays as it is. */
export const fill = (text: string, values: Readonly<Record<string, string | number>>): string =>
  text.replace(/\{(\w+)\}/g, (hole, name: string) =>
    Object.prototype.hasOwnProperty.call(values, name) ? String(values[name]) : hole,
  );

/** The text under a key that is put together at run time, such as "rarity" + "Epic"; undefined when there is none. */
export const textOf = (section: Readonly<Record<string, string>>, key: string): string | undefined =>
  Object.prototype.hasOwnProperty.call(section, key) ? section[key] : undefined;
