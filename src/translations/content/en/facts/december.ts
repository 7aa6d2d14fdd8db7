import type { FactTexts } from '../../language';

export const texts: FactTexts = {
  '12-1': {
    text: 'December begins with carol singers who still rehearse. They have a song for everyone, even the baby.',
    cta: 'Pick a winter place',
  },
  '12-2': {
    text: 'Snezhanka Cave is named after Snow White. One white figure in it looks just like her.',
    cta: 'See Snezhanka',
  },
  '12-3': {
    text: 'Pickles are opened on feast days and when people feel like it. They feel like it every day.',
    cta: 'Find good food',
  },
  '12-4': {
    text: "On St. Barbara's Day girls went from house to house and sang for health. So people also call it Women's Christmas.",
    cta: 'Discover an old church',
  },
  '12-5': {
    text: '"Barbara boils, Sava kneads, Nicholas serves." Tomorrow there will be carp.',
    cta: 'Get ready to feast',
  },
  '12-6': {
    text: "It is St. Nicholas' Day, feast of sailors and fish. A scale of the carp goes into the purse for luck.",
    cta: 'See the Naval Museum',
  },
  '12-7': {
    text: 'On this day in 1909 Nikola Vaptsarov was born in Bansko: stoker, mechanic and poet of faith in people.',
    cta: 'See his house',
  },
  '12-8': {
    text: 'Students celebrate, and tonight nobody studies. The first Bulgarian university began in 1888 with a few dozen.',
    cta: 'Pick a student town',
  },
  '12-9': {
    text: 'Did you know that near Panagyurishte three brothers dug up a Thracian treasure of pure gold?',
    cta: 'See the museum',
  },
  '12-10': {
    text: 'On this day in 1877 Pleven surrendered after five months. A hundred years later the Panorama opened.',
    cta: 'See the Panorama',
  },
  '12-11': {
    text: 'Snowflakes have six points, embroidered stars eight. Grandmothers always added something.',
    cta: 'Find some embroidery',
  },
  '12-12': {
    text: "It is St. Spyridon's Day, the feast of craftsmen. In Troyan the potter's wheel still turns.",
    cta: 'See the crafts',
  },
  '12-13': {
    text: 'Grass stays green under the snow of Pamporovo. Snow is its warmest blanket.',
    cta: 'See Mount Snezhanka',
  },
  '12-14': {
    text: 'A martenitsa, a cornel twig, a mask: Bulgarians greet every season with something made by hand.',
    cta: 'Pick a crafts place',
  },
  '12-15': {
    text: 'Did you know that the Golden Church of Preslav shone with mosaics and marble inside?',
    cta: 'See the Golden Church',
  },
  '12-16': {
    text: "When Skaklya near Vratsa freezes, it's a wall of ice. Climbers wait for it all year.",
    cta: 'See Skaklya',
  },
  '12-17': {
    text: 'The Christmas fire needs a yule log, an oak carried in like a guest. It must not go out.',
    cta: 'See a Revival house',
  },
  '12-18': {
    text: 'The earth pyramids of Stob wear stone hats. Where the hat falls, rain melts the pyramid.',
    cta: 'See Stob',
  },
  '12-19': {
    text: 'Tonight is for the tale of a dragon, three brothers and a golden apple. The youngest stays awake.',
    cta: 'Find a fairy-tale place',
  },
  '12-20': {
    text: "It is St. Ignatius' Day. Your first visitor brings the luck of the year. Let it be someone cheerful.",
    cta: 'Pick a cheerful place',
  },
  '12-21': {
    text: 'Tonight is the longest night. From tomorrow the day grows "by one step of a rooster."',
    cta: 'Catch the sun',
  },
  '12-22': {
    text: 'Did you know that the kitchen of Rila Monastery has a chimney over 20 meters high? It rises through all the floors.',
    cta: 'See Rila Monastery',
  },
  '12-23': {
    text: 'The New Year twig wears popcorn, red peppers and dried apples. The hard part is not to eat them before.',
    cta: 'Discover some crafts',
  },
  '12-24': {
    text: 'It is Christmas Eve: no meat, an odd number of dishes, and a coin hidden in the bread.',
    cta: 'Wish for a place',
  },
  '12-25': {
    text: 'Merry Christmas! The carol singers sang all night and carry ring-shaped loaves home.',
    cta: 'Pick a Christmas walk',
  },
  '12-26': {
    text: 'The second day of Christmas is for guests and leftovers. Banitsa tastes better than yesterday.',
    cta: 'Pick a short walk',
  },
  '12-27': {
    text: 'It is St. Stephen\'s Day, the last big name day of the year. Stefan means "wreath."',
    cta: 'Meet Stambolov',
  },
  '12-28': {
    text: 'Rose oil once traveled in hand-made copper flasks. The empty ones still smell.',
    cta: 'See the Museum of the Rose',
  },
  '12-29': {
    text: 'Before New Year debts are paid and the doorstep is washed. The new year likes it clean.',
    cta: 'See what is left',
  },
  '12-30': {
    text: 'The nearest place may still be waiting for your stamp. Two days of the year are left.',
    cta: 'Pick your next stop',
  },
  '12-31': {
    text: 'Tonight fortunes are baked into the banitsa, and at midnight the whole country dances the Danube horo.',
    cta: 'Pick the first road',
  },
};
