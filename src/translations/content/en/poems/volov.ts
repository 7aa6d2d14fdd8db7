import type { PoemTexts } from '../../language';

export const texts: PoemTexts = {
  'volov-oborishte': {
    excerptBg:
      'A great number of secret couriers were sent to the four corners of the district to deliver these letters.',
    contextBg:
      'On 14 April 1876 envoys from dozens of villages gathered in secret in the forest near Panagyurishte. They were not deputies in neckties but shepherds, priests and teachers. Zahari Stoyanov remembered them by name.',
    fullTextBg:
      'A circular was written to all the villages of the Fourth District where a committee had already been set up. It announced the purpose of the assembly, named the day on which it would open and explained how the representatives were to be elected. Some hundred letters or more with the same contents were written. A great number of secret couriers were sent to the four corners of the district to deliver these letters.\n\n…\n\nBesides the apostles Georgi Benkovski and Panayot Volov, whom readers already know well, one of the apostles of Sliven, Georgi Ikonomov, had also arrived here some two days earlier. After the apostles came the deputies of about sixty villages of the Fourth District. I will give the names of some of them, for I flatter myself that history will accept, if not all, at least an insignificant part of them.',
  },
};
