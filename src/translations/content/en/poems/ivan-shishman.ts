import type { PoemTexts } from '../../language';

export const texts: PoemTexts = {
  'otkoga-se-e-zora': {
    excerptBg:
      'Since the dawn, my dear mother, since the dawn first broke,\nsince that day an army has been marching:\nhorse beside horse, hero beside hero.',
    contextBg:
      "One of Bulgaria's oldest heroic songs, first written down before the Liberation. Five centuries after the last tsar of Tarnovo, people still saw his army passing at dawn. In your recording the tune is new: a bagpipe walking ahead of the army.",
    fullTextBg:
      'Since the dawn, my dear mother, since the dawn first broke,\nsince that day an army has been marching:\nhorse beside horse, hero beside hero.\nTheir sabers are like the shining sun,\n\nfire flashes through the green forest;\ntheir voivode is Tsar Ivan Shishman himself.\nTsar Ivan Shishman himself gives answer:\n"Mighty God, O God the Creator,\n\nhelp me with strength and with courage!\nWe will do battle on the plain of Sofia,\nwe will shed blood in the name of Christ,\nwe will bring glory to the Christian faith."',
  },
};
