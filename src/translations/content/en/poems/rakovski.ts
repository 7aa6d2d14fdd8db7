import type { PoemTexts } from '../../language';

export const texts: PoemTexts = {
  'gorski-patnik': {
    excerptBg:
      'Brave of old, O my people,\nheavy is the yoke you bear today!\nYour freedom has vanished, departed,\nand Turkish evil weighs you down.',
    contextBg:
      "Bulgaria's first poem of rebellion, printed in 1857. Rakovski wrote before the language had rules, and he cut words short to fit them into the line. That is why it sounds strange, and yet young people read it at night and in the morning set out for the forest.",
    fullTextBg:
      'Brave of old, O my people,\nheavy is the yoke you bear today!\nYour freedom has vanished, departed,\nand Turkish evil weighs you down.\n\nLost are the thrones of the tsars!\nYour glory has gone dark!\nThe Turk has stripped you of splendor,\nhas clouded over your sky!\n\nThe bright sun to you is darkness,\nwrapped in a fog of need,\nthe green has withered in your fields!\nA black Fury hounds you!\n\n…\n\nAccept, my beloved people,\nthis little labor, my first;\nlet it be a token of love\nto hearts in which zeal is alight!',
  },
};
