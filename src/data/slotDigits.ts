const digits = (folder: string): readonly string[] =>
  Array.from({ length: 10 }, (_, digit) => `assets/images/slots/${folder}digit-${digit}.webp`);

/** What stands on the reels that count XP. */
export const SLOT_DIGIT_IMAGES = digits('');
export const MYTH_SLOT_DIGIT_IMAGES = digits('miths/');
