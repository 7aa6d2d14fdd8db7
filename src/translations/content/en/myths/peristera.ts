import type { PlaceTaleTexts } from '../../language';

export const texts: PlaceTaleTexts = {
  legendBg:
    "The besieged let out their last white dove to find help, and it came back with an ear of wheat. They let it out again, and again it brought an ear. A girl sowed the grains in the cracks of the wall. They sprouted at night, and in the morning there was bread for one more day. All summer the enemy listened for weeping and heard only cooing. Wheat, they say, still grows on the wall. Don't pick it. You never know who is waiting.",
  historyBg:
    'Peristera is an early Byzantine fortress above the town of Peshtera. Archaeologists have found a cistern, a church and stores with jars big enough to hide a whole man.',
  funFactBg:
    '"Peristera" means dove in Greek. The hill has a second name as well, after Saint Petka, because one name isn\'t enough for a good place.',
  folkTaleBg:
    'Krali Marko fell asleep below the fortress, and the talasam came down to steal his horse. All his life he had walked around nothing but the same walls. Sharkolia looked over his shoulder, saw that there was nobody on his back and neighed with laughter. In three leaps they crossed Thrace, the Rhodopes and the sea. They were back before the roosters. Marko found the mane woven into two hundred braids. And the talasam, people noticed, frightened nobody for a long time. He had something to remember.',
  beliefsBg:
    "You don't chase a dove off the wall, for it may be carrying news for someone else. A horse below the fortress isn't tied with a knot: in the morning its mane is braided, and it looks as if it had seen the sea.",
};
