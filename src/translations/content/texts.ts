/**
 * The texts of a record in another language: the same fields, ids and lists as in `src/data`, holding only what is
 * read. So the Bulgarian stands in one place, and nothing can be filed under a misspelt text.
 */
export type TextsOf<T> = T extends string
  ? string
  : T extends readonly (infer Item)[]
    ? readonly TextsOf<Item>[]
    : T extends object
      ? { readonly [Field in keyof T]?: TextsOf<T[Field]> }
      : never;

/** Translations in one language, by the exact Bulgarian text. */
export type Lookup = Map<string, string>;

/** Walks through records and their translation side by side, and files each pair of texts. */
export function addTexts(bulgarian: unknown, translated: unknown, lookup: Lookup): void {
  if (typeof translated === 'string') {
    if (translated && typeof bulgarian === 'string') lookup.set(bulgarian, translated);
  } else if (isTree(bulgarian) && isTree(translated)) {
    for (const key of Object.keys(translated)) addTexts(bulgarian[key], translated[key], lookup);
  }
}

export type Tree = Readonly<Record<string, unknown>>;

export const isTree = (value: unknown): value is Tree => typeof value === 'object' && value !== null;
