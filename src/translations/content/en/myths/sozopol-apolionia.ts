import type { PlaceTaleTexts } from '../../language';

export const texts: PlaceTaleTexts = {
  legendBg:
    "The governor of the fortress died, a man they called Krivich because he walked with a limp, and his word limped even more. On the fortieth night the familiar limp was heard under the windows. The men took iron and a lantern. The youngest told the same thing all his life. It was not the dead man's rosy face that frightened them. What frightened them was that he looked displeased at their being late.",
  historyBg:
    'Apollonia was founded by settlers from Miletus in the 7th century BC. In 2012 archaeologists in Sozopol discovered a medieval grave where the dead man was pinned through the chest with iron.',
  funFactBg:
    'The coins of Apollonia bear an anchor, and its bronze Apollo was about thirteen meters tall. The Romans took it and carried it off to their capital.',
  folkTaleBg:
    'A fisherman turned up on the quay who fished only at night and never salted his fish. Everyone liked him except Despina\'s cat. He asked for Despina\'s hand. "Very well," she said, and gave him an old net. "Just count the knots, I need to know how much thread to buy." A vampire can\'t pass by a thing uncounted. The roosters found him at two thousand and eight. They say that is why torn nets hang by the doorsteps here.',
  beliefsBg:
    'Nothing is passed from hand to hand over the dead, and cats stay with the neighbors. Garlic skins are scattered at the door, so that anyone who comes back will remember that they have already left.',
};
