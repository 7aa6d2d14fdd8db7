import type { PlaceTaleTexts } from '../../language';

export const texts: PlaceTaleTexts = {
  legendBg:
    'A fisherman spent the night in the bay and tied his boat to a big black log. He woke up out at sea, still tied. The log was swimming slowly past the red cliffs. Then it opened an eye as big as a baking tray and looked first at the rope and then at the fisherman. It said nothing. It simply waited. The fisherman undid the knot and said: "Excuse me, grandmother." They say that to the end of his life his nets never once tore.',
  historyBg:
    'The bay lies at the mouth of a red canyon and is part of the Kaliakra reserve. Its cliffs hold caves where people lived in antiquity, and migrating birds rest by the marsh.',
  funFactBg:
    'The cliffs are red from the iron in them. At sunset the water in the bay turns red as well, although by day it is as green as glass.',
  folkTaleBg:
    'Two sea serpents used to come here to shed their skins. A soldier found one of the skins and made himself boots that let in no water. He put them on, and they set off for the sea by themselves. He clung to the rock and squeezed until the stone turned red. In the morning they found the boots on the sand, side by side, dry and polished. The soldier, the locals insist, was close by, barefoot and very polite to everything that crawls.',
  beliefsBg:
    "You enter Bolata facing the sun, so that the sea remembers you. Someone else's boat tied with three knots is not to be touched: one is its owner's, the second is for luck, and the third nobody ever tied.",
};
