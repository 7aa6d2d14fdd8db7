/**
 * A table's own record under a key that may come from outside: a stored id, an address, a backend row.
 * Plain indexing would also find what every object inherits, such as "constructor".
 */
export const entry = <T>(table: Readonly<Record<string, T>>, key: string): T | undefined =>
  Object.prototype.hasOwnProperty.call(table, key) ? table[key] : undefined;
