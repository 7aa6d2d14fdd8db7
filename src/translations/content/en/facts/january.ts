import type { FactTexts } from '../../language';

export const texts: FactTexts = {
  '1-1': {
    text: 'Today children tap everyone with a cornel twig. Cornel blooms first, so it brings health for the whole year.',
    cta: 'Pick your first place',
  },
  '1-2': {
    text: 'These are the Unclean Days. People believed that goblins called karakondjuli walked the roads at night until Epiphany.',
    cta: 'Find a safe road',
  },
  '1-3': {
    text: "Did you know that Hrelyo's tower in Rila Monastery is five centuries older than the church beside it?",
    cta: 'See Rila Monastery',
  },
  '1-4': {
    text: "On this day in 1878 General Gurko's troops entered Sofia and the city was free.",
    cta: 'See the memorial cathedral',
  },
  '1-5': {
    text: 'On the eve of Epiphany the sky opens, people used to say. Whoever sees it may make one wish.',
    cta: 'Find open sky',
  },
  '1-6': {
    text: 'On this day in 1848 Hristo Botev was born. In Kalofer men dance a horo in the icy Tundzha river.',
    cta: "See Botev's house",
  },
  '1-7': {
    text: "It is St. John's Day. In many places everyone called Ivan gets splashed at the fountain, however cold it is.",
    cta: 'Pick your next stop',
  },
  '1-8': {
    text: 'The dancers on the walls of Magura Cave were painted with bat droppings.',
    cta: 'See Magura Cave',
  },
  '1-9': {
    text: 'On this day in 1878 the fighting for the Shipka Pass ended near the village of Sheynovo.',
    cta: 'See Shipka Peak',
  },
  '1-10': {
    text: 'Bulgarians shake their heads for yes and nod for no. Travelers have been confused for centuries.',
    cta: 'Discover more',
  },
  '1-11': {
    text: 'Embroidery runs along the edges of a shirt, because that, grandmothers said, is where evil slips in.',
    cta: 'Find some embroidery',
  },
  '1-12': {
    text: 'The Balkan Mountains, Stara Planina in Bulgarian, gave their name to the whole peninsula.',
    cta: 'See mountain places',
  },
  '1-13': {
    text: 'On this day in 1863 Aleko Konstantinov was born in Svishtov: father of Bai Ganyo and of Bulgarian hiking.',
    cta: "See Aleko's home",
  },
  '1-14': {
    text: 'In the old calendar today is New Year. Around Pernik masked men with heavy bells chase evil all night.',
    cta: 'Pick a winter walk',
  },
  '1-15': {
    text: 'Did you know that the oldest gold treasure in the world was found near Varna by a man digging a cable trench?',
    cta: "See Varna's gold",
  },
  '1-16': {
    text: "On this day in 1878 Captain Burago's horsemen rode into Plovdiv. There were only about sixty of them.",
    cta: 'Explore the Old Town',
  },
  '1-17': {
    text: "It is St. Anthony's Day: some regions cook no beans, so as not to anger the pox, and share honey bread.",
    cta: 'Find good food',
  },
  '1-18': {
    text: 'Today Saint Athanasius walks up the mountain in a silk shirt and shouts: "Go, winter! Come, summer!"',
    cta: 'Head for the mountains',
  },
  '1-19': {
    text: 'Bulgaria has more than six hundred mineral springs. In some of them the Romans bathed before us.',
    cta: 'Discover a warm place',
  },
  '1-20': {
    text: 'Today the church remembers Patriarch Evtimiy. In 1393 he stayed with his people in captured Tarnovo.',
    cta: 'See Tsarevets Fortress',
  },
  '1-21': {
    text: "It is Midwives' Day. Young mothers once brought the village midwife soap, a towel and warm bread.",
    cta: 'Pick a family walk',
  },
  '1-22': {
    text: 'One kilo of rose oil takes over three tons of petals, picked before noon.',
    cta: 'See the Museum of the Rose',
  },
  '1-23': {
    text: "The first Bulgarian primer, from 1824, is called the Fish Primer, because there's a whale on its last page.",
    cta: 'Discover an old school',
  },
  '1-24': {
    text: 'Did you know that tens of thousands of bats winter in Devetashka Cave? Right now they sleep upside down.',
    cta: 'See Devetashka Cave',
  },
  '1-25': {
    text: "In 1895 about three hundred people followed Aleko up Cherni Vrah. That's how hiking began in Bulgaria.",
    cta: 'Pick your peak',
  },
  '1-26': {
    text: 'The Madara Horseman was carved 23 meters above the ground and has ridden for 13 centuries.',
    cta: 'See the Madara Horseman',
  },
  '1-27': {
    text: 'Cyrillic is the third official alphabet of the European Union. You can find it on euro banknotes too.',
    cta: 'Discover an old book',
  },
  '1-28': {
    text: 'John Atanasoff, one of the fathers of the computer, was the son of a man from the Bulgarian village of Boyadzhik.',
    cta: 'Discover something clever',
  },
  '1-29': {
    text: 'In the Rhodopes a hundred deep bagpipes play together. They say the mountain hums along.',
    cta: 'Hear the Rhodopes',
  },
  '1-30': {
    text: 'In 1905 a student, Stamen Grigorov, found out what turns milk into yogurt: a bacterium named after Bulgaria.',
    cta: 'Find good food',
  },
  '1-31': {
    text: 'At the end of January Pernik fills with thousands of masks and bells. The Surva festival wakes the spring.',
    cta: 'Pick a winter adventure',
  },
};
