import type { PlaceTaleTexts } from '../../language';

export const texts: PlaceTaleTexts = {
  legendBg:
    "The fortress was burning, and forty girls were left at the very tip of the cape. Behind them came torches; before them was only the sea. The eldest undid her hair and braided it into the next girl's, so that none would be afraid and none would be left alone. Then they took each other's hands and stepped forward. Fishermen say that in a north wind their song can still be heard. And that if you count the voices, there are forty-one.",
  historyBg:
    'The cape cuts two kilometers into the sea and has been a fortress since Thracian times. In the 14th century Dobrotitsa, the ruler of Dobrudzha, governed from here, and his ships troubled even Genoa.',
  funFactBg:
    'Kaliakra is a Greek word and means "beautiful cape." Before that the Thracian Terizi called the place Tirizis.',
  folkTaleBg:
    'In a cave under the cape a seven-headed dragon held two royal daughters. Sari Saltik, a dervish with a wooden sword, went down to him and cut off the heads one by one. But a sly fellow gathered up the tongues and claimed the reward. The king put them both in a cauldron of boiling water. The liar was cooked, and the dervish merely broke into a sweat. The Christians listened, nodded and said: "That was Saint Nicholas."',
  beliefsBg:
    "If you are here for the first time, leave the wind a thread from your clothes, so that it doesn't take something bigger. Girls don't braid their hair at the tip of the cape: there the braids are already promised to the sea.",
};
