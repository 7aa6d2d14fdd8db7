/** A text as it is typed in a hurry: small letters without accents. */
export const removeAccents = (text: string): string =>
  text.toLowerCase().normalize('NFD').replace(/\p{M}/gu, '');
