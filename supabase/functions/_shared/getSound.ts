import { removeAccents } from './removeAccents.ts';

const LETTERS = 'абвгдежзиклмнопрстуфхцъыэαβγδεζηθικλμνοπρσςτυφχωyw';
const SOUNDS = 'abvgdejziklmnoprstufhcaieavgdezitiklmnoprsstufhoiv';
const SOUND_OF_LETTER = new Map([...LETTERS].map((letter, index) => [letter, SOUNDS[index]!]));

/** Letters with several sounds, and other ways to write a sound, in the order in which they are replaced. */
const SPELLINGS: readonly (readonly [spelling: RegExp, sound: string])[] = [
  [/ь(?=o)/g, 'i'],
  [/ь/g, ''],
  [/ч|4(?=[a-z])/g, 'ch'],
  [/ш|6(?=[a-z])/g, 'sh'],
  [/щ/g, 'sht'],
  [/ю/g, 'iu'],
  [/я|q/g, 'ia'],
  [/ξ|x/g, 'ks'],
  [/ψ/g, 'ps'],
  [/ou/g, 'u'],
  [/ph/g, 'f'],
  [/th/g, 't'],
  [/kh|ch(?=r)/g, 'h'],
  [/c(?=[klrt])/g, 'k'],
  [/d?zh|dj/g, 'j'],
  // "Joana" and "Stojan" are Йоана and Стоян.
  [/j(?=[ou])|(?<=[aeiou])j(?=a)/g, 'i'],
  [/t[sz]/g, 'c'],
  [/([a-z])\1+/g, '$1'],
];

/**
 * A name as it sounds, the same in all alphabets and spellings: "Цветан", "Tsvetan" and "Cvetan" are one name. The
 * database finds players by the same rules, in `private.sound_of`. This file is not among the rules of the app, because
 * functions are deployed with their own folder only.
 */
export const getSound = (name: string): string =>
  SPELLINGS.reduce(
    (sound, [spelling, replacement]) => sound.replace(spelling, replacement),
    removeAccents(name).replace(/[а-эα-ωyw]/g, (letter) => SOUND_OF_LETTER.get(letter) ?? letter),
  );
