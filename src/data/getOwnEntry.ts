/**
 * Looks up a key that comes from outside, such as a stored id, a URL or a row of the server. `table[key]` would also
 * find properties that every object inherits, such as "constructor".
 */
export const getOwnEntry = <T>(table: Readonly<Record<string, T>>, key: string): T | undefined =>
  Object.prototype.hasOwnProperty.call(table, key) ? table[key] : undefined;
