import type { PlaceTaleTexts } from '../../language';

export const texts: PlaceTaleTexts = {
  legendBg:
    'They led Patriarch Evtimiy up to the city wall, to behead him in front of everyone. The executioner raised the sword, and his arm stayed in the air. Nobody was holding it. It was simply no longer his. Evtimiy looked at it and prayed for it. The sword fell by itself. They sent the old man into exile, and the whole city followed him to the last bend. "In whose care do you leave us?" someone cried. "In that of the Holy Trinity," he answered.',
  historyBg:
    'The patriarchal church rises at the top of Tsarevets. In 1393 Evtimiy, the last patriarch of Tarnovo, was taken into exile, and his pupils carried the books away to distant monasteries.',
  funFactBg:
    'The paintings in the church date from 1985 and are nothing like the old ones: the figures are dark and sharp, as if you remembered them from a dream.',
  folkTaleBg:
    'A pupil of the patriarch hid a book under his cassock, still wet with ink. "What are you carrying?" the guard stopped him. "Bread," lied the young man. "Break it." He took out the book, and it smelled like a warm loaf. The guard broke off a corner, chewed it and waved him on. They say the book is still read today. A corner is missing from the last page, and beside it another hand has added: "May he enjoy it."',
  beliefsBg:
    "On the hilltop you light a candle from another candle, not with a match. That's how, say the old people, the letters were saved too. Whoever wants to learn something by heart whispers it on the threshold, and on the way out already knows it.",
};
