import type { PlaceTaleTexts } from '../../language';

export const texts: PlaceTaleTexts = {
  legendBg:
    "The best man was meant to guard the bride as far as the church. The wind threw back her veil, and he forgot everything else. He kissed her in front of the whole wedding. There was no thunder. It only grew very quiet. The shawms fell silent, the horses stopped, a tear stopped halfway down the bridegroom's cheek. Only the rain, they say, dared to move. It has washed them ever since, and they stand with their caps on, because nobody thought of taking them off.",
  historyBg:
    'The pyramids above the village of Stob are of reddish clay and gravel. Where a stone lies on top, it keeps the rain off the earth below, and a tall column with a stone cap remains.',
  funFactBg:
    'If the cap falls off, the rain soon melts the column too. Here a hat really does save your head.',
  folkTaleBg:
    'A she-dragon heard the wedding from afar and came, but everyone had already turned to stone. She breathed only on the musician. He woke up and began to play out of fear. "Another," she said. He played everything he knew. In the end he had only his mother\'s lullaby left. At the third verse the she-dragon fell asleep. The musician covered her with his coat and slipped away on tiptoe. She is still sleeping under the pyramids, they say. That\'s why people in Stob speak more softly when it rains.',
  beliefsBg:
    "At a wedding in Stob the best man watches the road and not the bride, at least until the first bend. You don't kick a stone that has fallen from a pyramid: it's someone's cap, and one day its owner will want to raise it.",
};
