/** Lower case without accents, for searches: many people type without them. */
export const removeAccents = (text: string): string =>
  text.toLowerCase().normalize('NFD').replace(/\p{M}/gu, '');
