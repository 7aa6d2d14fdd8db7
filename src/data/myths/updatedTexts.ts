/** Texts of the server that replace a built-in text (`was`). Without a translation of their own they use that of `was`. */
export const UPDATED_MYTH_TEXTS = new Map<string, { was: string; english?: string }>();
