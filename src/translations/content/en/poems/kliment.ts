import type { PoemTexts } from '../../language';

export const texts: PoemTexts = {
  'kliment-pohvalno': {
    excerptBg:
      'There is a sea that once a year drew back from the shore so that people could walk across its floor.',
    contextBg:
      "Saint Clement wrote eulogies to be read aloud in church to people who could not read. This one is for his namesake from Rome. Here it is told briefly and in today's words.",
    fullTextBg:
      "There is a sea that once a year drew back from the shore so that people could walk across its floor.\n\nIn the middle of that sea rested Saint Clement, the bishop of Rome. He had been a pupil of the apostles and taught people not to bow down to idols. For that he was banished far away, to the quarries of Cherson on the shore of the Black Sea.\n\nThe workers there had no water and carried it from afar. Clement prayed, saw a lamb scratching with its little hoof and dug in that very place. A spring gushed out. So many people believed that the ruler grew angry, tied the saint to an anchor and threw him into the deep.\n\nBut the sea did not want to hide him. Every year it opened for seven days, and people went to his grave as if down a dry street.\n\nCenturies passed. The brothers Cyril and Methodius looked for the saint's relics, found them and carried them all the way to Rome. With them walked a young pupil who had the same name.\n\nHe remembered the road, the sea and the anchor. And when he became a teacher, he wrote it all down in the new letters, so that the Bulgarians could hear it too.",
  },
};
