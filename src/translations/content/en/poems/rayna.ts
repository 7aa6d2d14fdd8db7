import type { PoemTexts } from '../../language';

export const texts: PoemTexts = {
  'rayna-zname': {
    excerptBg: 'Rayna sat down, she sat down,\nhigh on the veranda sat Rayna,\nsewing a banner and singing.',
    contextBg:
      'To this day people in Panagyurishte sing about Rayna Knyaginya. These words were composed for your recording after the manner of folk songs: with repetitions, a mother who asks and a girl who answers.',
    fullTextBg:
      'Rayna sat down, she sat down,\nhigh on the veranda sat Rayna,\nsewing a banner and singing.\n\n"What do you sew there, what do you stitch?\nIs it, my Rayna, gifts for a wedding?\nIs it a shirt for your brother?"\n\n"I am not sewing gifts, Mother,\nI am not sewing a shirt for my brother.\nI sew a lion with golden mane, Mother,\nto lead the young men to battle."\n\nDawn, oh my Rayna, is breaking,\nhigh in the tower the bells ring,\nRayna Knyaginya is riding,\nover her head waves the banner.',
  },
};
