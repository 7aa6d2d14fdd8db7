import type { FactTexts } from '../../language';

export const texts: FactTexts = {
  '8-1': {
    text: 'From today to the twelfth people watched the weather: each day shows one month of the next year.',
    cta: 'Pick your next stop',
  },
  '8-2': {
    text: 'On this day in 1903 the Ilinden Uprising began in Macedonia. Its songs are still sung.',
    cta: 'Follow the rebels',
  },
  '8-3': {
    text: 'Did you know that at Begliktash the sun shines through a hole in a stone? It happens at sunrise on the longest day.',
    cta: 'See Begliktash',
  },
  '8-4': {
    text: 'Sea snails came to the Black Sea with ships from the Far East. Today they are eaten with butter and lemon.',
    cta: 'Find good food',
  },
  '8-5': {
    text: 'People once panned for gold at the Golden Bridges on Vitosha. You can hear water under the rocks.',
    cta: 'See the stone river',
  },
  '8-6': {
    text: "It's the Transfiguration. Only today people eat the first grapes, blessed in church and shared with neighbors.",
    cta: 'Discover wine country',
  },
  '8-7': {
    text: 'Did you know that the glaze of Troyan pottery drips on purpose? The pattern is called "the drop."',
    cta: 'See Troyan Monastery',
  },
  '8-8': { text: 'In a few nights the Perseids will rain down. Wishes are free.', cta: 'Find a dark sky' },
  '8-9': {
    text: 'Zheravna holds a festival where only folk costume is allowed. Phones stay in the bag.',
    cta: 'See Zheravna',
  },
  '8-10': {
    text: 'Lyutenitsa, the red pepper relish, is stirred with an arm-long spoon. It spits at beginners.',
    cta: 'Find good food',
  },
  '8-11': {
    text: 'Tonight lie on a blanket and look northeast. Every shooting star is a grain smaller than a pea.',
    cta: 'Find a dark sky',
  },
  '8-12': {
    text: 'Did you know that a Hollywood film was shot in Devetashka Cave? In early summer the bats rule again.',
    cta: 'See Devetashka Cave',
  },
  '8-13': {
    text: 'Corn is grilled over embers and salted with a wet hand. You can smell it from the parking lot.',
    cta: 'Find good food',
  },
  '8-14': {
    text: 'Hundreds of pilgrims gather at Bachkovo tonight. The monastery stays open until morning.',
    cta: 'See Bachkovo',
  },
  '8-15': {
    text: "On this day in 718 the Arabs gave up the siege of Constantinople. Khan Tervel's army had helped the city.",
    cta: 'Discover something ancient',
  },
  '8-16': {
    text: "Did you know that the dragon of Bulgarian songs doesn't spit fire but falls in love?",
    cta: 'Look for his cave',
  },
  '8-17': {
    text: 'On this day in 986, at the Gate of Trajan, Samuil put Emperor Basil II to flight.',
    cta: 'See the Gate of Trajan',
  },
  '8-18': {
    text: 'Saint John of Rila lived for years in a cave. People still squeeze through its narrow exit.',
    cta: 'See Rila Monastery',
  },
  '8-19': {
    text: 'On this day in 1903 Strandzha rose up. Its free republic lasted about twenty days.',
    cta: 'See Petrova Niva',
  },
  '8-20': {
    text: 'On this day in 917 Tsar Simeon won one of the greatest battles of his time by the river Achelous.',
    cta: 'Meet Tsar Simeon',
  },
  '8-21': {
    text: 'Did you know that the defenders of Shipka ran out of bullets and threw stones? They held the pass.',
    cta: 'See Shipka Peak',
  },
  '8-22': {
    text: 'Ayran, salted yogurt with water, is drunk from the froth down. A white mustache means it was good.',
    cta: 'Find good food',
  },
  '8-23': {
    text: 'This was the decisive day at Shipka in 1877. Today almost nine hundred steps lead to the top: count them aloud.',
    cta: 'See Shipka Peak',
  },
  '8-24': {
    text: 'In 1924 it took three days to consecrate Alexander Nevsky Cathedral. It has three altars, one for each day.',
    cta: 'See the cathedral',
  },
  '8-25': {
    text: 'Did you know that Uhlovitsa Cave is full of stone corals? Steep steps lead down to them.',
    cta: 'See Uhlovitsa',
  },
  '8-26': {
    text: 'On this day in 1934 the Freedom Monument on Shipka was opened. People had paid for it coin by coin.',
    cta: 'See the monument',
  },
  '8-27': {
    text: 'On this day in 1895, old style, Aleko led three hundred people up Cherni Vrah. "A whole fair," he wrote later.',
    cta: 'See Cherni Vrah',
  },
  '8-28': {
    text: "The river at Trigrad dives into the Devil's Throat, and nobody has followed it all the way.",
    cta: "See the Devil's Throat",
  },
  '8-29': {
    text: "On the day of John the Baptist's beheading no red fruit is eaten. Even tomatoes get a rest.",
    cta: 'Find good food',
  },
  '8-30': {
    text: "Did you know that Asen's Fortress stands where the mountain opens to the plain? It was the key to the road.",
    cta: "See Asen's Fortress",
  },
  '8-31': {
    text: "It's the last day of August. From tomorrow the sea is quieter, still warm, and more yours.",
    cta: 'Pick a seaside place',
  },
};
