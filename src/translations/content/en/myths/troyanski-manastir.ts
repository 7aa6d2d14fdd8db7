import type { PlaceTaleTexts } from '../../language';

export const texts: PlaceTaleTexts = {
  legendBg:
    'A monk from Mount Athos was carrying an icon of the Mother of God with three hands to Wallachia. He spent the night with the hermit by the river, and in the morning the horse took three steps and stumbled. They turned back. The third time the horse lay down and looked at the monk the way the icon looked at him. "She has come home," said the hermit. The monk wept and went on alone. At the bend he turned around. Someone was waving to him from the doorstep. But the hermit was standing with folded arms.',
  historyBg:
    'The monastery near Oreshak was founded about 1600, and its church was painted by Zahari Zograf. In 1872 Vasil Levski formed a secret committee among the monks themselves.',
  funFactBg:
    'The third hand of the icon recalls Saint John of Damascus. His severed hand grew back on, and out of gratitude he added a hand of silver to the icon.',
  folkTaleBg:
    'Policemen were looking for Levski in the cells. They opened a wall cupboard: cassocks and candles. But behind the cupboard steps could be heard. "Who is walking about in there?" "The talasam," said the abbot. "He has been here since the first monks." The steps stopped, and from inside came a sigh so old that the policemen left walking backward. They say Levski slipped out of his hiding place and smiled: "That was a good sigh, father." The abbot turned pale: "It wasn\'t me."',
  beliefsBg:
    'Before the three hands of the Mother of God you pray for three things: one for yourself, one for someone close to you and one for a person you are angry with. The third, say the monks, comes true first.',
};
