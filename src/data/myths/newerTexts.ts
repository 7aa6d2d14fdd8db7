/** Texts of the server that replace a built-in text (`was`). Without a translation of their own they use that of `was`. */
export const NEWER_TEXTS = new Map<string, { was: string; english?: string }>();
