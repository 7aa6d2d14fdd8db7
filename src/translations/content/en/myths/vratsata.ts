import type { PlaceTaleTexts } from '../../language';

export const texts: PlaceTaleTexts = {
  legendBg:
    'A dragon fell in love with a girl on the other side of the mountain. The rock was all of one piece, and he flew over it above the clouds, where the hala lay in wait for him. The girl lit a candle in the window for him. One night the hala lay down in front of the light. The dragon saw nothing and struck with his tail right through the stone. First he came through the gap, then the river, then the wind. Since then, they say, Vratsa has kept this door open. Just in case.',
  historyBg:
    'Vratsata is a gorge through which you enter the mountains above Vratsa. A fortress guarded it, and the little "door" in the rock gave the town its name.',
  funFactBg:
    'The cliffs are hundreds of meters high and among the biggest in the Balkans. For climbers this is the only door you go through from above.',
  folkTaleBg:
    'After Botev\'s death one of his men reached Vratsata with the pursuers at his heels. Bare rock, nowhere to hide. "Open," he whispered in despair. The river sank just far enough for a man to pass and rose again behind his back. The pursuers looked at the water for a long time. The rebel lived to have a white beard, and every spring, the people of Vratsa remembered, he came to give thanks. They asked him if he was talking to the river. "To the door," he answered. "The river only holds it."',
  beliefsBg:
    "You don't go through the gate in the rock with your head down: it was made for a dragon and doesn't like small steps. People who have quarreled go through one after the other, and the first to turn around forgives. Otherwise the argument stays there and waits.",
};
