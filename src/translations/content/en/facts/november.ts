import type { FactTexts } from '../../language';

export const texts: FactTexts = {
  '11-1': {
    text: "It's the Day of the Awakeners. In 1762 the monk Paisius finished a small book and woke a whole people.",
    cta: 'Meet Paisius',
  },
  '11-2': {
    text: 'Neofit Rilski wrote one of the first Bulgarian grammars for schools. He was born in Bansko.',
    cta: 'See his house',
  },
  '11-3': {
    text: 'Cabbage goes into the barrel in November. The secret is salt and patience.',
    cta: 'Find good food',
  },
  '11-4': {
    text: 'Did you know that below the Madara Horseman lies a cave where Thracians honored the nymphs?',
    cta: 'See Madara',
  },
  '11-5': {
    text: 'The wind on the Danube has a name, koshava. When it blows, fishermen drink tea and wait.',
    cta: 'Discover the Danube',
  },
  '11-6': {
    text: 'A chandelier of about two tons hangs in Sofia Synagogue. People whisper under it.',
    cta: 'See the synagogue',
  },
  '11-7': {
    text: 'November is made for museums: warm, quiet and unhurried. Even the guard tells stories.',
    cta: 'Pick a museum',
  },
  '11-8': {
    text: "It's the day of the Archangels. In Arbanasi their church waits for everyone called Michael or Gabriel.",
    cta: 'See the church',
  },
  '11-9': {
    text: 'On this day in 1880 Yordan Yovkov was born in Zheravna. In his story a sick girl looks for a white swallow.',
    cta: 'See Zheravna',
  },
  '11-10': {
    text: 'On this day in 1444 King Vladislav, aged twenty, fell near Varna. History calls him Varnenchik.',
    cta: 'See the park museum',
  },
  '11-11': {
    text: "The wolf days of November begin. Nobody sews, and the scissors are tied, so that the wolf's jaws stay shut too.",
    cta: 'Set out without fear',
  },
  '11-12': {
    text: "Did you know that Karlovo keeps a lock of Levski's hair? He cut his hair when he gave up being a monk.",
    cta: 'See the museum',
  },
  '11-13': {
    text: 'Old maps call the Balkan Mountains Haemus. King Haemus called himself a god and was turned into a mountain.',
    cta: 'Head for the Balkan Mountains',
  },
  '11-14': {
    text: 'Master Velyan painted birds and cities on the walls of his house in Bansko. For love, they say.',
    cta: 'See the house',
  },
  '11-15': {
    text: 'The Christmas fast begins, and the table fills with beans, rice rolls and pumpkin. Nobody is sad.',
    cta: 'Find good food',
  },
  '11-16': {
    text: 'Did you know that ten places in Bulgaria are on the UNESCO list? Some are forests and mountains.',
    cta: 'Pick a world treasure',
  },
  '11-17': {
    text: 'In an old Sliven house the bedroom had no beds. Bedding was rolled up every morning.',
    cta: 'See the house',
  },
  '11-18': {
    text: 'A wolf can be heard for miles, but seldom is. Most nights it is only the chimney howling.',
    cta: 'Pick a winter walk',
  },
  '11-19': {
    text: 'On this day in 1885 the battle of Slivnitsa was won. People call it the victory of captains over generals.',
    cta: 'See the monument',
  },
  '11-20': {
    text: 'Did you know that old Vidin lies inside its own fortress walls, with gates toward land and river?',
    cta: 'See the Vidin museum',
  },
  '11-21': {
    text: 'On this day in 1912 the little torpedo boat Drazki hit the cruiser Hamidiye. Today it stands ashore in Varna.',
    cta: 'See the Drazki',
  },
  '11-22': {
    text: 'Ivy blooms in autumn. For bees it is the last candy store still open.',
    cta: 'Find an old wall',
  },
  '11-23': {
    text: 'Did you know that the Rhodope bagpipe is deeper than its Scottish cousin? All it needs is one voice and a valley.',
    cta: 'See Smolyan',
  },
  '11-24': {
    text: "On St. Catherine's Day mothers bake honey bread for the health of children. Strangers get a piece too.",
    cta: 'Find good food',
  },
  '11-25': {
    text: "It's the day of St. Clement of Ohrid. He taught thousands, and Sofia University bears his name.",
    cta: 'Meet Saint Clement',
  },
  '11-26': {
    text: 'Trapezitsa hill, across the river from Tsarevets, had about twenty churches.',
    cta: 'See Trapezitsa',
  },
  '11-27': {
    text: "The stove crackles and nobody wants to go out. That's when the mountain is quietest.",
    cta: 'Pick a mountain hut',
  },
  '11-28': {
    text: "Did you know that in Old Plovdiv people still walk through a gate of the Middle Ages? It's called Hisar Kapiya.",
    cta: 'See the Old Town',
  },
  '11-29': {
    text: 'The bear grows fat, the hedgehog sleeps, the squirrel counts. Winter waits for nobody.',
    cta: 'Walk in the woods',
  },
  '11-30': {
    text: 'On St. Andrew\'s Day people boil grain for the bear and throw it up the chimney: "There, bear!"',
    cta: 'Set out bravely',
  },
};
