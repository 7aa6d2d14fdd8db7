import type { PlaceTaleTexts } from '../../language';

export const texts: PlaceTaleTexts = {
  legendBg:
    "The four winds quarreled over whose the meadow was and tugged at it until it lay flat in the middle of the mountains. Just then a lost child fell asleep on it. The winds fell silent and sat down at its four ends, so that it would not be cold. In the morning it was found dry, and the snow stopped in a ring around it. That's why, they say, the middle of Bulgaria is here: at the spot from which four winds can hear one breath.",
  historyBg:
    'The meadows of Uzana lie about 1,200 meters up, above Gabrovo. The geographical center of Bulgaria is marked there, and for generations the place has drawn shepherds, skiers and vacationers.',
  funFactBg:
    'The people of Gabrovo have their own explanation of why the center is theirs: this way all guests pay the same for the journey, and nobody minds.',
  folkTaleBg:
    'A hala came to eat up the wheat. "Eat," said Sly Peter, "but first let me write you down, or you\'ll quarrel later about which of you it was." He took out a notebook. "What is your name?" "I have a thousand throats." "A thousand names, then. One at a time." By noon the hala had lost count and started again. By evening she was hoarse. She left hungry, and Peter reaped the field and, the people of Gabrovo swear, wrote on the last page: "Called in person, nothing owing."',
  beliefsBg:
    "If a cloud starts to spin above the meadow, shepherds turn their caps inside out, so that the hala doesn't know whom she is looking for. You don't wake a sleeper before a storm: he may be the very one who is holding it back.",
};
