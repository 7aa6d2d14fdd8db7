import type { FactTexts } from '../../language';

export const texts: FactTexts = {
  '9-1': {
    text: 'Swallows gather on the wires like notes. Whoever can read them knows the song of autumn.',
    cta: 'Pick an autumn road',
  },
  '9-2': {
    text: 'Zahari Stoyanov was a shepherd before he wrote the liveliest book about the April Uprising.',
    cta: 'See his house',
  },
  '9-3': {
    text: 'A stadium for about thirty thousand people hides under the main street of Plovdiv.',
    cta: 'See the stadium',
  },
  '9-4': {
    text: 'Plums become three things: jam, prunes and rakia. The order depends on who does the picking.',
    cta: 'Find good food',
  },
  '9-5': {
    text: 'Did you know that the Hindliyan House in Plovdiv has a fountain that once ran with rose water?',
    cta: 'See the house',
  },
  '9-6': {
    text: 'On this day in 1885 Plovdiv declared the Unification. Two Bulgarias became one in a few hours.',
    cta: 'See the Old Town',
  },
  '9-7': {
    text: 'On this day in 1964 Etar opened near Gabrovo, the first open-air museum in Bulgaria. Its mill still grinds.',
    cta: 'See Etar',
  },
  '9-8': {
    text: "It's the Nativity of Mary. Monasteries bake round loaves for everyone who comes.",
    cta: 'Pick a monastery',
  },
  '9-9': {
    text: 'Kolyo Ficheto built columns that turn. If they stop, the building has moved.',
    cta: 'See his museum',
  },
  '9-10': {
    text: 'Mushrooms go into a basket, not a bag, so that spores can fall. And only if you know them.',
    cta: 'Walk in the woods',
  },
  '9-11': {
    text: 'Did you know that people lived on Perperikon for thousands of years? Their steps wore the rock smooth.',
    cta: 'See Perperikon',
  },
  '9-12': {
    text: "The last days before school are the shortest. There's still time to go somewhere.",
    cta: 'Pick a weekend place',
  },
  '9-13': {
    text: 'The walls of the old church in Batak were left bare. Their wounds are kept.',
    cta: 'See the church',
  },
  '9-14': {
    text: 'On Holy Cross Day the grape harvest begins, and snakes go to their winter holes.',
    cta: 'Discover wine country',
  },
  '9-15': {
    text: "It's the first day of school. Two centuries ago pupils wrote in sand, and the teacher was the bell.",
    cta: 'See the museum',
  },
  '9-16': {
    text: 'Did you know that Elena trained teachers from 1843? People called the school "the teacher foundry."',
    cta: 'See the school',
  },
  '9-17': {
    text: 'Faith, Hope, Love and their mother Sofia have their day, and so has the capital, named after a church.',
    cta: 'See St. Sofia Church',
  },
  '9-18': {
    text: 'The oldest building in Sofia hides in a courtyard. The rotunda is from the 4th century.',
    cta: 'See the rotunda',
  },
  '9-19': {
    text: 'Pumpkins ripen slowly and wait for the oven. The first pumpkin pastry rarely lives until evening.',
    cta: 'Find good food',
  },
  '9-20': {
    text: 'Did you know that Emperor Constantine is said to have called Serdica his Rome? Its streets lie under Sofia.',
    cta: 'See Serdica',
  },
  '9-21': {
    text: "Goats in the Rhodopes choose their own path. Follow the bell, and you'll find water and shade.",
    cta: 'Follow the bell',
  },
  '9-22': {
    text: 'On this day in 1908 the independence of Bulgaria was read out in the church of the Forty Martyrs.',
    cta: 'See the church',
  },
  '9-23': {
    text: 'Autumn comes in equal parts, half light, half dark. The beeches of the Balkan Mountains notice first.',
    cta: 'Walk in the woods',
  },
  '9-24': {
    text: 'A rich house in old Plovdiv had Eirene, goddess of peace, on its floor.',
    cta: 'See the mosaic',
  },
  '9-25': {
    text: 'Walnuts fall by themselves, but children always help. Black fingers are the sign of a day well spent.',
    cta: 'Pick an old yard',
  },
  '9-26': {
    text: 'Did you know that Romans collected customs on the Danube at Belene? Fort Dimum guarded river and treasury.',
    cta: 'See Dimum',
  },
  '9-27': {
    text: 'It is World Tourism Day. Congratulations: it exists because of people like you.',
    cta: 'Pick the next place',
  },
  '9-28': {
    text: 'The bells of the Shipka church were cast with cartridge cases from the battlefield.',
    cta: 'See the church',
  },
  '9-29': {
    text: 'The painter Vladimir Dimitrov, called the Master, gave his pictures away. He needed little for himself.',
    cta: 'See his pictures',
  },
  '9-30': {
    text: "In September all Bulgaria smells of roast peppers. There's even a machine just for them: the chushkopek.",
    cta: 'Find good food',
  },
};
