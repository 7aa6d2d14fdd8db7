import type { PlaceTaleTexts } from '../../language';

export const texts: PlaceTaleTexts = {
  legendBg:
    'They say the priest of Begliktash kept time. Every day he pushed one stone by the width of a finger, and the day moved on. A mother came with a sick child: "Give him one more day." The priest did not push the stone. The sun stopped above the forest, and the birds sang themselves hoarse. The child opened its eyes. Then the priest moved the stone, and his hair turned white in an instant. Someone had to pay for that day.',
  historyBg:
    'The sanctuary near Primorsko was used by the Thracians for more than a thousand years. Carved circles, steps and channels can be seen in the huge rocks, and one cleft catches the sun on certain days.',
  funFactBg:
    'Beglik was a tax on sheep, and "tash" is a stone. People counted flocks here on a sanctuary where days had once been counted.',
  folkTaleBg:
    'A dragon and a shepherd made a bet on who could tell when it was noon. The dragon watched the sun, and the shepherd the shadow of his crook. Then a cloud covered everything. "Now," said the shepherd. "How do you know?" "I\'m hungry." The cloud drew aside, and the ray lay right in the cleft of the big stone. The dragon taught him to read the stones, and the shepherd taught the dragon to have lunch on time. That\'s why, they say, nobody hurries in this forest.',
  beliefsBg:
    'You pass between the two leaning stones once: the pure of heart squeeze through, however stout they are. Whoever is expecting a child sits on the stone bed at sunrise and says nothing until the sun reaches their hands.',
};
