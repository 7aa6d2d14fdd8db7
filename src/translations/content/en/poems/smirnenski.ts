import type { PoemTexts } from '../../language';

export const texts: PoemTexts = {
  'smirnenski-da-bade-den': {
    excerptBg:
      "The night is black and full of menace,\nthe night is icy cold as death.\nOut of the earth's torn, wounded breast\nhot blood is slowly streaming.",
    contextBg:
      "Smirnenski's first book is full of laughter. The second, from 1922, is named after this poem. The war is over, the city is hungry, and the twenty-three-year-old poet wants only one thing: that day should break for everyone.",
    fullTextBg:
      'The night is black and full of menace,\nthe night is icy cold as death.\nOut of the earth\'s torn, wounded breast\nhot blood is slowly streaming.\nAmong the smoking ruins there\nthe eyeless demon of the war\nhas raised his greedy banners high,\nand sword on sword rings without end.\nDeep in the dense and sightless dark\nthere looms a shape that bodes no good,\nthe shape of some enormous cross,\nand crowds of thousands everywhere\nwalk toward it, driven on\nby the fury of the golden god.\nAnd the darkness deepens more and more,\nthe crowds can barely drag along.\nTheir breasts are thirsting for the air,\ntheir eyes are pleading for the light,\none single longing, one lone dream\nburns and is melting in their souls,\nand through the tears and bloody yoke,\nthe horror of the chilling dark,\na riotous cry booms far and wide:\n"Let there be day! Let there be day!"',
  },
};
