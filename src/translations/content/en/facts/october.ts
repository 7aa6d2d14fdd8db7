import type { FactTexts } from '../../language';

export const texts: FactTexts = {
  '10-1': {
    text: "It's the Protection of the Virgin. High peaks may already have their first snow.",
    cta: 'Pick your next stop',
  },
  '10-2': {
    text: "Did you know that the Ethnographic Museum in Plovdiv lives in a merchant's house with carved wooden skies?",
    cta: 'See the museum',
  },
  '10-3': {
    text: "The jay hides acorns for the winter and forgets half of them. That's how it plants oak woods.",
    cta: 'Walk in the woods',
  },
  '10-4': {
    text: 'The devils painted at Rila Monastery are funnier than they are scary. Look for the fortune tellers.',
    cta: 'See the murals',
  },
  '10-5': {
    text: 'Teachers have their day, and the class has a plan. The best lesson is one you walk to.',
    cta: 'Pick a school trip',
  },
  '10-6': {
    text: 'On this day in 1014 Tsar Samuil died. They say his heart broke at the sight of his blinded army.',
    cta: 'Meet Tsar Samuil',
  },
  '10-7': {
    text: 'Did you know that miners of the Rhodopes find crystals bigger than a lunch box? Smolyan shows them.',
    cta: 'See the crystals',
  },
  '10-8': {
    text: 'Boza, a thick sweet drink of grain, goes with banitsa. Nobody knows which of the two came first.',
    cta: 'Find good food',
  },
  '10-9': {
    text: "In Dobarsko some people see a rocket on a wall of 1614. It's light around Christ.",
    cta: 'See the church',
  },
  '10-10': {
    text: 'Autumn fog fills the valleys like milk. Whoever climbs comes out into the sun.',
    cta: 'Pick a peak',
  },
  '10-11': {
    text: 'Did you know that Preslav made icons of pottery? One is put together from twenty tiles.',
    cta: 'See Preslav',
  },
  '10-12': {
    text: 'A bagpipe hates rain, for its skin goes slack. So the piper carries it under his cloak.',
    cta: 'Hear the Rhodopes',
  },
  '10-13': {
    text: 'Some of the first modern humans in Europe left their traces in Bacho Kiro Cave.',
    cta: 'See the cave',
  },
  '10-14': {
    text: "It is St. Petka's Day. She looks after homes and women, and today no needle is touched.",
    cta: 'Discover an old church',
  },
  '10-15': {
    text: 'Did you know that in 1876 some two hundred rebels held Dryanovo Monastery for nine days against thousands?',
    cta: 'See the monastery',
  },
  '10-16': {
    text: 'It is Bulgarian Air Force Day. In 1912 two Bulgarians flew over Adrianople on one of the first combat flights ever.',
    cta: 'Pick a high place',
  },
  '10-17': {
    text: 'Quinces lie on top of the wardrobe to scent the coats. By Christmas it smells like an orchard.',
    cta: 'See a Revival house',
  },
  '10-18': {
    text: 'In 1801 only a few houses were left of Teteven. People came back and built the town again.',
    cta: 'See the Teteven museum',
  },
  '10-19': {
    text: "It's the day of St. John of Rila, patron of Bulgaria. They say he sent back Tsar Peter's gold and kept the fruit.",
    cta: 'See Rila Monastery',
  },
  '10-20': {
    text: "Did you know that Sandanski was once a bishop's town? Its church floors are still in place.",
    cta: 'See the basilica',
  },
  '10-21': {
    text: 'On this day in 1867 Georgi Rakovski died. He turned scattered rebels into bands with a plan.',
    cta: 'Meet Rakovski',
  },
  '10-22': {
    text: 'Beech leaves fall after the first frosty night. The most golden weekend comes only once.',
    cta: 'Go right now',
  },
  '10-23': {
    text: 'From the fortress of Tsepina Despot Slav ruled the Rhodopes like a king.',
    cta: 'See Tsepina',
  },
  '10-24': {
    text: 'Under Belasitsa mountain sweet chestnuts fall by themselves. Their feast smells of smoke.',
    cta: "See Samuil's Fortress",
  },
  '10-25': {
    text: 'Did you know that a painter from Bansko studied in Vienna? His family then painted half the region.',
    cta: 'See the icons',
  },
  '10-26': {
    text: "On St. Demetrius' Day in 1185 Asen and Peter rose up in Tarnovo. Winter began, and so did a kingdom.",
    cta: 'Meet the brothers',
  },
  '10-27': {
    text: 'On Mouse Day chests stay shut and nobody mentions mice, or they come to see who is talking.',
    cta: 'Discover an old house',
  },
  '10-28': {
    text: 'A bridge some 150 meters long leads into the fortress of Ovech. Under it there is a gorge.',
    cta: 'See Ovech',
  },
  '10-29': {
    text: 'When clocks go back, evenings are for tales. Dragons like short days too.',
    cta: 'Find a fairy-tale place',
  },
  '10-30': {
    text: 'Did you know that the author of the first Bulgarian primer later became a doctor? Petar Beron wrote it in his twenties.',
    cta: 'See the museum',
  },
  '10-31': {
    text: 'Tomorrow is the day of those who woke the people. Tonight is good for a book that nobody told you to read.',
    cta: 'Pick a storied place',
  },
};
