import type { PlaceTaleTexts } from '../../language';

export const texts: PlaceTaleTexts = {
  legendBg:
    'They say the stones were once people. On the longest night nobody knew whether the sun would return. They joined hands in a ring and promised not to move until it rose. They waited so long that they forgot how to move. The sun came back, saw them, and has been too ashamed to be late ever since. If you stand in the place of a missing stone and close your eyes, someone takes your hand. On both sides.',
  historyBg:
    'The stone circle near Dolni Glavanak was set up by the Thracians more than two and a half thousand years ago. It had about fifteen large stones. Nine still stand in their places, and clay vessels were found beside them.',
  funFactBg:
    '"Cromlech" is a Celtic word and means something like "bent stone." The most famous stone circles are in Britain, but this one has warmed itself in a stronger sun.',
  folkTaleBg:
    'A shepherd counted the stones out of boredom: fifteen. On the way back there were sixteen. The last was black and warm. The man sat down beside it, broke his bread and out of habit left half. "Nobody has left me any for a long time," said the stone. They talked of sheep and winters until sunrise. In the morning there were fifteen stones again. A crook lay in the grass, exactly a hand longer than his own. Just the kind, he used to say, he had been needing for years.',
  beliefsBg:
    "You enter the circle from the east and don't walk across the middle, because that is where the sun sits down. The sick squeeze between two stones without touching them. If they touch them, the stone will fall ill too.",
};
