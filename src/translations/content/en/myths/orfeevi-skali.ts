import type { PlaceTaleTexts } from '../../language';

export const texts: PlaceTaleTexts = {
  legendBg:
    "After he had lost Eurydice a second time, Orpheus climbed up to the rocks and was silent. The trees bent down, the wolves lay down, the rivers hushed. A deaf old woman who did not know what had happened pulled his sleeve: \"Why don't you sing something, lad?\" He sang for her. She did not hear a word, and wept exactly where one should. That's why, they say, the songs of the Rhodopes are slow. So that they reach even those who can't hear.",
  historyBg:
    'The crown of rocks rises above Smolyan, close to Snezhanka peak, and was left by ancient volcanoes. From here the ridges of the Rhodopes line up one behind another until they turn into sky.',
  funFactBg:
    "According to the myth Rhodope was a queen who declared herself the equal of Hera. The gods turned both her and her husband Haemus into mountains. Haemus is today's Balkan Mountains.",
  folkTaleBg:
    'Hades sent a shadow to bring him the song of Orpheus. It listened all day and set off down, humming, so as not to forget. A shepherd heard it and repeated it. Then his wife, then the whole village. When the shadow reached the gate, it no longer had the song. Hades, so it is told, was silent for a while and said: "Leave it up there. In the end everyone comes here. They will bring it to me."',
  beliefsBg:
    "You don't sing on the rocks to show off: whoever waits for applause hears only the wind. If you sing softly for someone far away, they say that person stops work and smiles without knowing why.",
};
