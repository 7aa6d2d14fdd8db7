import type { PlaceTaleTexts } from '../../language';

export const texts: PlaceTaleTexts = {
  legendBg:
    'A gray sea lamia used to come up the river and lie in wait for boats. From the rock a lion watched her, come from who knows where. For three nights they only looked at each other. On the fourth she reached for a child asleep in a boat, and the lion leaped. The water closed over them both. In the morning a head of stone looked down from the rock, and white flowers floated on the river. The lilies, they say, close in the evening, so as not to see whether she will come back.',
  historyBg:
    'The reserve protects the lower course of the river, with its flooded forest, dunes and a marsh of white water lilies. Ancient sailors knew the river mouth and hid in it from storms.',
  funFactBg:
    'You can hear the Greek word "potamos," river, in the name Ropotamo. Say "the river Ropotamo" and you call it twice, and it still takes its time.',
  folkTaleBg:
    'A ferrywoman took everyone across the river and never asked who they were. One night an old woman with a wet skirt stood on the bank, so heavy that the boat shipped water. "What do I owe you?" she asked on the other side. "A kind word." The old woman thought for a long time and could not find a single one. "I\'ll bring it to you," she said, and slid into the river. In the morning the boat was surrounded by white lilies. The lamia, say the boatmen, knew no words, so she brought what she could find.',
  beliefsBg:
    "You don't pick a lily on the Ropotamo, because it's guarding someone's dream. Below the stone lion you put a hand in the water and pull it out quickly. That tells him you aren't the one he is waiting for.",
};
