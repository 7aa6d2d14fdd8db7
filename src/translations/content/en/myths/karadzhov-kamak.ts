import type { PlaceTaleTexts } from '../../language';

export const texts: PlaceTaleTexts = {
  legendBg:
    'Karadzha the rebel leader hid his band\'s treasure under the rock that hangs over the drop and bound the mountain by an oath: "If someone comes for gold, crush him. If he comes for bread, give it to him." Years passed. An orphan climbed up and took one gold coin for flour. The stone did not stir. After him came the rich man with three mules. They say the mules came back alone, and the rock has hung a hand lower ever since.',
  historyBg:
    'Near the Rhodope village of Mostovo a huge block of rock is wedged between two cliffs above a drop. Around it you can see pits and steps carved by the Thracians, for whom high rocks were temples.',
  funFactBg:
    "The stone is held only by the two walls on either side. It looks as if it'll fall any moment, but it has kept more generations waiting than anyone remembers.",
  folkTaleBg:
    'A shepherd hid the shift of the youngest samodiva while her sisters were bathing, and she went with him. She bore him a son. At the christening the bagpipes struck up, and she stood with her hands under her apron. "Dance us a samodiva\'s dance, bride!" "Give me my shift," she said. In the third round her feet no longer touched the ground, and from the chimney came the words: "A samodiva makes no housewife." The child did not cry. It looked up and waved.',
  beliefsBg:
    'You pass under the hanging stone in silence and with empty pockets. Whoever wants to know if they have sinned stands below and counts to ten. They say even the most righteous finish at six.',
};
