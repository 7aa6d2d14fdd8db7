import type { PlaceTaleTexts } from '../../language';

export const texts: PlaceTaleTexts = {
  legendBg:
    'If you shout among these rocks, your voice doesn\'t come back. They say that souls without names live in the niches and take a stranger\'s word now and then, so that they have something to say to each other at night. From the ridge a woodcutter called his wife to lunch. In the evening she did not turn around at her name. He went back and stood before the rocks until morning, cap in hand. At dawn someone whispered from the topmost niche: "Elena." And gave it back to him.',
  historyBg:
    'Gluhite Kamani is one of the great rock sanctuaries of the Eastern Rhodopes. The Thracians carved hundreds of niches in the cliffs, and around them are tombs and cisterns hollowed out of the stone.',
  funFactBg:
    "The rocks are called the deaf ones because there's almost no echo among them. Try a whisper: they listen better than they answer.",
  folkTaleBg:
    'Orpheus wanted to hear his song from outside and began to play before the rocks. Nothing came back. He played more softly. Then, like young swallows, hundreds of little shadows looked out of the niches. They did not give the song back, because it was their first. On leaving, Orpheus stretched a string between the two highest rocks and left it to them. The wind finds it two or three times a year. Those who have heard it say that then the sheep stop grazing and the shepherds take off their caps.',
  beliefsBg:
    "In an empty niche you leave a grain or a flower, but never a slip of paper with a name. A child isn't called aloud among the rocks. You whistle to it, for a whistle belongs to everyone and there's nothing in it to take.",
};
