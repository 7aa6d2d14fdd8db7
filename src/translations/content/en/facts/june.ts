import type { FactTexts } from '../../language';

export const texts: FactTexts = {
  '6-1': {
    text: "It is Children's Day. The rule is simple: the smallest person in the car picks the route.",
    cta: 'Pick something for children',
  },
  '6-2': {
    text: 'At noon today sirens sound and the whole country stands still for a minute, for Botev and all like him.',
    cta: 'See Okolchitsa',
  },
  '6-3': {
    text: 'By the old calendar tonight belongs to the fire dancers. In the village of Balgari embers are spread on the square.',
    cta: 'See Malko Tarnovo',
  },
  '6-4': {
    text: "Over a million children paid for today's steamer Radetzky. They collected paper and herbs.",
    cta: 'See the ship',
  },
  '6-5': {
    text: 'It is Environment Day. Bears, wolves and lynx still live in Bulgarian forests, and avoid hikers.',
    cta: 'Set out quietly',
  },
  '6-6': {
    text: 'Did you know that every August thousands of people in white greet the day with a round dance at the Seven Rila Lakes?',
    cta: 'See the lakes',
  },
  '6-7': {
    text: 'The first cherries come in pairs and are worn over the ear. June has no finer earrings.',
    cta: 'Find good food',
  },
  '6-8': {
    text: "Mount Vihren is made of marble. That's why it shines even without snow.",
    cta: 'See Vihren',
  },
  '6-9': {
    text: 'Fireflies light up in early summer, and go out as soon as someone switches on a flashlight.',
    cta: 'Set out at dusk',
  },
  '6-10': {
    text: 'Did you know that a marble table of 1601 stands in the dining hall of Bachkovo Monastery?',
    cta: 'See Bachkovo',
  },
  '6-11': {
    text: "On St. Bartholomew's Day, people said, the sun turns back toward winter and puts on its fur coat.",
    cta: 'Catch the sun',
  },
  '6-12': {
    text: 'The trail along the Balkan Mountains starts at Mount Kom. The sea is over six hundred kilometers away.',
    cta: 'See Mount Kom',
  },
  '6-13': {
    text: 'Mowers start in the cool and stop when the crickets begin. Hay smells best at noon.',
    cta: 'Pick a meadow',
  },
  '6-14': {
    text: 'Did you know that people have smiled from the walls of Boyana Church near Sofia since 1259?',
    cta: 'Discover an old church',
  },
  '6-15': {
    text: "On St. Vitus' Day clothes came out of the chest to meet the sun. Moths stay away from feasts.",
    cta: 'See a Revival house',
  },
  '6-16': {
    text: 'Raysko Praskalo falls more than a hundred and twenty meters. No waterfall in Bulgaria beats it.',
    cta: 'See the waterfall',
  },
  '6-17': {
    text: 'Lavender is in bloom and the air hums. Bulgaria is among the largest makers of lavender oil in the world.',
    cta: 'Find a purple field',
  },
  '6-18': {
    text: 'Did you know that the Wonderful Bridges were once a cave? Its roof fell in, and two pieces stayed up.',
    cta: 'See the bridges',
  },
  '6-19': {
    text: 'The people around Sofia have a saying for long roads: "Slowly now, we\'re in a hurry."',
    cta: 'Go slowly',
  },
  '6-20': {
    text: "Orchids don't only grow in pots. Dozens of wild kinds bloom in Bulgarian mountains.",
    cta: 'Look for them',
  },
  '6-21': {
    text: 'The longest day is here. Fifteen hours of light are enough for a peak, a fortress and an ice cream.',
    cta: 'Pick three places',
  },
  '6-22': {
    text: 'Did you know that at Tatul the Thracians cut a tomb into the very top of the rock, under the open sky?',
    cta: 'See Tatul',
  },
  '6-23': {
    text: 'Tonight herbs are picked. The wreath has seventy-seven and a half kinds: the half is for the nameless illness.',
    cta: 'Find some herbs',
  },
  '6-24': {
    text: 'It is Midsummer. The sun dances at dawn, and whoever steps through the great wreath is well all year.',
    cta: 'Greet the sunrise',
  },
  '6-25': {
    text: 'In Etar water drives a mill, a lathe and a laundry. Carpets are washed in a wooden tub.',
    cta: 'See Etar',
  },
  '6-26': {
    text: 'Peppers are still green, and grandmothers are already counting jars. Bulgarians keep summer in the cellar.',
    cta: 'Find good food',
  },
  '6-27': {
    text: 'On this day in 1877 troops crossed the Danube at Svishtov. Before sunrise they stood on the Bulgarian bank.',
    cta: 'Discover the Danube',
  },
  '6-28': {
    text: 'Did you know that concerts are held in the cave of Saeva Dupka? Its acoustics took millions of years.',
    cta: 'See the cave',
  },
  '6-29': {
    text: "It is St. Peter's Day. Even the early apples and the young chickens are named after him, and served.",
    cta: 'Find good food',
  },
  '6-30': {
    text: 'The old houses of Sozopol are stone below and wood above. Downstairs they kept the wine and the nets.',
    cta: 'See Sozopol',
  },
};
