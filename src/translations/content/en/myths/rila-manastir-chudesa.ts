import type { PlaceTaleTexts } from '../../language';

export const texts: PlaceTaleTexts = {
  legendBg:
    'When Saint John settled in the hollow of a tree, the samodivi danced around him for three nights to drive him away. He did not lift his head. On the fourth the youngest asked: "Aren\'t you afraid?" "I am," said the hermit. "But the tree is yours, and it keeps me warm. Thank you." Nobody had thanked them for a thousand years. Since then, they say, the shadows of the forest go around the monastery on tiptoe at night.',
  historyBg:
    "The monastery was created in the 10th century by the pupils of Saint John of Rila. Hrelyo's Tower dates from 1335, and today's appearance comes from the great rebuilding after the fire of 1833.",
  funFactBg:
    'The relics of Saint John traveled more than he did: through Sredets, the Hungarian city of Esztergom and Tarnovo, and only then back to Rila.',
  folkTaleBg:
    'The Hungarians carried the relics of Saint John off to Esztergom. The archbishop there frowned: "I have never read of such a saint." He said it and was struck dumb. He wanted to call a doctor, but had nothing to call with. In the end he knelt before the coffin and stayed there until the candles burned down. His voice came back with one single word: "Forgive." The Hungarians bound the coffin in silver and hurried to return it. For the rest of his life the archbishop asked before he answered.',
  beliefsBg:
    "In the saint's cave you squeeze through a narrow opening and come out without your sins. Broad shoulders are no hindrance, say the monks. What gets in the way is whatever you have hidden in your coat and don't want to leave.",
};
