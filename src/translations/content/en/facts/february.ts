import type { FactTexts } from '../../language';

export const texts: FactTexts = {
  '2-1': {
    text: "It is Trifon the Pruner's Day. Winegrowers cut three twigs from each vine and pour wine on its root.",
    cta: 'Discover wine country',
  },
  '2-2': {
    text: 'Here Candlemas is called "the Meeting." Today, people said, winter and summer meet on the road and tug at the weather.',
    cta: 'Pick your next stop',
  },
  '2-3': {
    text: "On the wolf days women tied their scissors shut, so that the wolf's mouth would stay shut too.",
    cta: 'Set out without fear',
  },
  '2-4': {
    text: "Did you know that most of the Seven Rila Lakes are named after what they look like? There's a Tear, an Eye and a Kidney.",
    cta: 'See the Seven Lakes',
  },
  '2-5': {
    text: 'The first train in these lands ran in 1866, between Ruse and Varna.',
    cta: 'Pick your next stop',
  },
  '2-6': {
    text: 'The first Bulgarian magazine, "Lyuboslovie," came out in 1844, and not in Bulgaria but in Smyrna.',
    cta: 'Discover a Revival house',
  },
  '2-7': {
    text: 'Levski walked past the guards now as a merchant, now as a monk, and nobody knew his face.',
    cta: 'Meet Levski',
  },
  '2-8': {
    text: 'The Kazanlak Tomb was found in 1944 by soldiers digging a shelter.',
    cta: 'See the Kazanlak Tomb',
  },
  '2-9': {
    text: 'A song from the Rhodopes travels beyond the Solar System: "Izlel e Delyo haydutin" flies with Voyager.',
    cta: 'Discover its homeland',
  },
  '2-10': {
    text: "On beekeepers' day in Blagoevgrad candles stand in jars of honey and burn in the shape of a cross.",
    cta: 'Explore Varosha',
  },
  '2-11': {
    text: "It is St. Blaise's Day, the feast of the oxen. They got the first piece of warm bread and a day off.",
    cta: 'Pick a village walk',
  },
  '2-12': {
    text: 'In February 1854 Stefan Stambolov was born in Tarnovo: poet, rebel and a prime minister with an iron hand.',
    cta: 'Meet Stambolov',
  },
  '2-13': {
    text: 'Over two hundred million years ago the rocks of Belogradchik were sand and gravel. Now a Madonna and a Horseman stand there.',
    cta: 'See the rocks',
  },
  '2-14': {
    text: "In the old calendar today is the vine growers' feast. Some villages celebrate it twice, to be on the safe side.",
    cta: 'Discover wine country',
  },
  '2-15': {
    text: 'By the old calendar today is Candlemas. In the Balkans they say: if the bear sees its shadow, it goes back to sleep.',
    cta: 'Pick a winter walk',
  },
  '2-16': {
    text: 'Storks trust Grandma March too: the first of them come back before the snow has melted everywhere.',
    cta: 'Find some birds',
  },
  '2-17': {
    text: 'Did you know that in Pernik visitors walk down the very galleries where miners once dug coal?',
    cta: 'Go underground',
  },
  '2-18': {
    text: 'On this day in 1873 Vasil Levski was hanged near Sofia. His grave was never found, but almost every town has his monument.',
    cta: 'See his birthplace',
  },
  '2-19': {
    text: 'Today many bring flowers for Levski. Two generations argued over the date, the 18th or the 19th. He deserves both.',
    cta: 'Meet the Apostle',
  },
  '2-20': {
    text: 'Embroidery was read like a letter: an apron told which village a girl came from, and whether she was engaged.',
    cta: 'Find some embroidery',
  },
  '2-21': {
    text: 'The stone mushrooms near Kardzhali are taller than a man. Their caps are green, their stems pink.',
    cta: 'See the stone mushrooms',
  },
  '2-22': {
    text: 'On this day in 1879 deputies met in Tarnovo to write the first constitution of Bulgaria.',
    cta: 'See the hall',
  },
  '2-23': {
    text: 'On the last Sunday before Lent children snap at halva swinging on a thread, no hands allowed.',
    cta: 'Find good food',
  },
  '2-24': {
    text: 'Kukeri leap high so that the wheat grows high. The costume with its bells weighs as much as a child, or more.',
    cta: 'Pick a kukeri village',
  },
  '2-25': {
    text: 'Did you know that Sozopol began as Apollonia, a town with a thirteen-meter statue of Apollo?',
    cta: 'See the Sozopol museum',
  },
  '2-26': {
    text: 'The first Bulgarian magazine for children came out even before the Liberation. It was called "Little Bee."',
    cta: 'Discover a Revival house',
  },
  '2-27': {
    text: 'A master and his apprentice in Tryavna carved two wooden suns on a bet, in six months.',
    cta: 'See the carvings',
  },
  '2-28': {
    text: 'Grandma March is at the door. Twist red and white thread: red for life, white for a long one.',
    cta: 'Pick a March walk',
  },
  '2-29': {
    text: 'Today comes once in four years. Promise yourself a place that you have never reached.',
    cta: 'Pick a rare place',
  },
};
