import type { PoemTexts } from '../../language';

export const texts: PoemTexts = {
  'obesvaneto-na-levski': {
    excerptBg:
      'O mother of mine, O my dear homeland,\nwhy do you weep so sadly, so softly?\nAnd you, raven, you accursed bird,\non whose grave there do you croak so grimly?',
    contextBg:
      "Botev's last poem, printed in a calendar for 1876 under a portrait of Levski. The two had been friends and had shared a winter without bread and without a fire.",
    fullTextBg:
      'O mother of mine, O my dear homeland,\nwhy do you weep so sadly, so softly?\nAnd you, raven, you accursed bird,\non whose grave there do you croak so grimly?\n\nOh, I know, I know, you are weeping, mother,\nbecause you are a slave in black,\nbecause your sacred voice, my mother,\nis a voice without help, a voice in the desert.\n\nWeep! Over there, near the town of Sofia,\nI saw them stand, the black gallows stand,\nand one of your own sons, O Bulgaria,\nhangs from them with terrible force.\n\nThe raven croaks, it croaks grim and ominous,\ndogs and wolves are howling in the fields,\nold men pray fervently to God,\nthe women weep and the children scream.\n\nThe winter is singing its evil song,\nwhirlwinds chase thorns across the plain,\nand cold and frost and hopeless weeping\nblow sorrow into your heart.',
  },
  'levski-pismo': {
    excerptBg: 'We, too, are people and want to live like people: to be completely free in our own land.',
    contextBg:
      'Levski is writing to Karavelov, who published the newspaper "Svoboda" in Bucharest. In a few lines he gathers his whole dream: a state in which nobody is less than anybody else. This is the best-known passage.',
    fullTextBg:
      'We, too, are people and want to live like people: to be completely free in our own land, wherever the Bulgarian lives: in Bulgaria, Thrace and Macedonia.\n\nPeople of whatever nationality who live in this paradise of ours will be equal with the Bulgarian in everything.\n\nWe will have one flag, and on it will be written: "A sacred and pure republic."',
  },
  'koga-zashumyat': {
    excerptBg:
      'When the leaves begin to rustle, the beeches,\nwhen the leaves begin to rustle, the beeches.\nWhen the leaves begin to rustle,\nthey weep for the voivode, the captain.',
    contextBg:
      "A song about a voivode who did not come back from the mountains. People in Pirin and Macedonia sing it slowly, with their heads bowed. In your recording the tune is new, and only a kaval (shepherd's flute), a bagpipe and a tambura (lute) play it.",
    fullTextBg:
      "When the leaves begin to rustle, the beeches,\nwhen the leaves begin to rustle, the beeches.\nWhen the leaves begin to rustle,\nthey weep for the voivode, the captain.\n\nThe haiduks took to the mountains on St. George's Day, when the forest came into leaf and could hide them. They went their separate ways on St. Demetrius' Day, as soon as the leaves had fallen. That is why in so many songs it is the leaves that rustle first, and only then do you hear a human voice.\n\nThe song has many verses, and every village sings them a little differently. If your grandmother or grandfather knows it, ask them to sing you the rest.",
  },
};
