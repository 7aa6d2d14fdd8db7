import type { PoemText } from '.';

export const texts: Readonly<Record<string, PoemText>> = {};
