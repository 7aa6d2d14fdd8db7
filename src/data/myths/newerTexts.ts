/** Texts that are newer than the app, each with the one that it has replaced: that one is translated. */
export const NEWER_TEXTS = new Map<string, { was: string; english?: string }>();
