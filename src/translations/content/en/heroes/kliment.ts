import type { LifeTexts } from '../../language';

export const texts: LifeTexts = {
  biographyBg:
    "We know little of Clement's childhood. He was born about 840, and while still young he followed two brothers who had invented something never seen before: letters for the language of the Slavs. Their names were Cyril and Methodius.\n\nWith them he traveled through many lands. When his teachers died, their books were banned in Moravia, and the pupils were thrown into a dungeon and driven out in the middle of winter. Clement, Naum and Angelarius crossed the Danube on a raft of linden trunks and reached Pliska. Prince Boris received them as honored guests: Bulgaria needed books of its own. He sent Clement to the southwest, to Ohrid and Devol. In seven years three thousand five hundred pupils were taught there.\n\nToday we would call that a university.\n\nClement wrote his sermons in simple words, so that even the poorest could understand. He even taught people how to graft fruit trees.\n\nHe died in Ohrid in 916. Sofia University bears his name. But every classroom where someone reads a whole word alone for the first time is a little his as well.",
};
