const digits = (folder: string): readonly string[] =>
  Array.from({ length: 10 }, (_, digit) => `assets/images/slots/${folder}digit-${digit}.webp`);

/** The pictures of the digits 0 to 9 on the slot machine that shows won XP. */
export const SLOT_DIGIT_IMAGES = digits('');
export const MYTH_SLOT_DIGIT_IMAGES = digits('miths/');
