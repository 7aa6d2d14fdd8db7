import type { PlaceTaleTexts } from '../../language';

export const texts: PlaceTaleTexts = {
  legendBg:
    'A young man was so afraid of losing the girl he loved that he asked God for the secret of immortality. "Write my name in stones so that I can read it from above," came the answer. He set up pillars year after year. One letter was left. Then he looked up and saw that his love had grown white-haired on the doorstep, waiting for him. He dropped the last stone in the sand and went to her. The name still stands unfinished.',
  historyBg:
    'About fifty million years ago this was the bottom of the sea. The stone pillars are up to several meters tall, and the first to describe them was the Russian traveler Viktor Teplyakov, during the war of 1828–1829.',
  funFactBg:
    'Many of the columns are hollow and full of sand. According to one theory, gas once rose through them from the sea floor.',
  folkTaleBg:
    "A samodiva locked up the twelve springs of this land and took the eyes of the thirsty for a mouthful of water. Krali Marko came, dusty from the road, and struck the dry sand with his mace. At the first blow the earth groaned. At the second, stones stuck out like teeth. At the third the samodiva threw down the keys and flew off. Sharkolia drank until midnight. They say the mark of the mace's six flanges still fills with sand, however often it is cleaned.",
  beliefsBg:
    "Walk around a column three times and make a wish, but don't say what. A bare foot on warm sand gathers strength for the winter. After dark the stones aren't counted: there's always one too many.",
};
