import type { PlaceTaleTexts } from '../../language';

export const texts: PlaceTaleTexts = {
  legendBg:
    'Every army that left the Kaleto left one guard behind and told him: "We\'re coming back." The Thracian waited. The Roman waited. The Bulgarian waited. They say that at night the three light one fire and understand each other without words. A boy from Mezdra fell asleep on the wall and woke up covered with three cloaks. At sunrise they turned to grass. Only a buckle was left, and nobody can say which army it belongs to.',
  historyBg:
    'People lived on the hill above the Iskar about seven thousand years ago. Later Thracians, Romans and Bulgarians fortified it, and today their walls can be seen one on top of another.',
  funFactBg:
    'On the Kaleto time is measured from top to bottom: the deeper you dig, the older the neighbors you find.',
  folkTaleBg:
    'In Mezdra they tell of a father and daughter who were playing hide-and-seek among the walls. He found her at once, because she was giggling. "And who is the other one, who is counting?" he asked. "What other one?" Behind the wall someone was counting slowly, in a language they did not know, and plainly taking care not to look. The two exchanged a glance and hid. He did not find them. The next day a wreath of dandelions was waiting in the same place, a little clumsily woven. It was for the winner.',
  beliefsBg:
    'Whoever is the first to climb the hill in the morning says "relief." Then the old guard can sit down until noon. A broken pot is left where it is: he has been putting them together for centuries and has almost finished.',
};
