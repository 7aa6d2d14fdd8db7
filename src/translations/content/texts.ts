/**
 * The translation of a record: the same fields, ids and lists as in `src/data`, but only the texts. So no translation
 * has to repeat the Bulgarian text.
 */
export type TextsOf<T> = T extends string
  ? string
  : T extends readonly (infer Item)[]
    ? readonly TextsOf<Item>[]
    : T extends object
      ? { readonly [Field in keyof T]?: TextsOf<T[Field]> }
      : never;

/** Translations into one language, by the exact Bulgarian text. */
export type TranslationLookup = Map<string, string>;

/** Adds each text of a record to `lookup`, with the text at the same place in the translation. */
export function addTranslations(bulgarian: unknown, translated: unknown, lookup: TranslationLookup): void {
  if (typeof translated === 'string') {
    if (translated && typeof bulgarian === 'string') lookup.set(bulgarian, translated);
  } else if (isRecordTree(bulgarian) && isRecordTree(translated)) {
    for (const key of Object.keys(translated)) addTranslations(bulgarian[key], translated[key], lookup);
  }
}

export type RecordTree = Readonly<Record<string, unknown>>;

export const isRecordTree = (value: unknown): value is RecordTree =>
  typeof value === 'object' && value !== null;
