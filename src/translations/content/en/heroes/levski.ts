import type { LifeTexts } from '../../language';

export const texts: LifeTexts = {
  biographyBg:
    'Vasil Ivanov Kunchev was born on 18 July 1837 in Karlovo. He lost his father early, sang beautifully and became Deacon Ignatius. But he cut his hair, left the cassock behind and set out to seek freedom for all.\n\nIn Rakovski\'s legion he cleared in one leap a ditch so wide that they called him Levski, the lion-like. He understood that no one from outside would free the Bulgarians if they were not ready themselves. So he went from town to town, dressed now as a merchant, now as a beggar, and founded secret committees. He had a little notebook where he wrote down every penny spent, because the money belonged to the people. He dreamed of a "pure and sacred republic" in which Bulgarians, Turks, Jews and everyone else would be equal.\n\nPeople called him the Apostle.\n\nAt the end of December 1872 he was caught near the Kakrina inn outside Lovech. Before the court he betrayed none of his comrades. On 18 February 1873 he was hanged near Sofia.\n\nNo one knows where his grave is. But nearly every Bulgarian town has a street with his name. You may well have walked down one today.',
};
