import type { FactTexts } from '../../language';

export const texts: FactTexts = {
  '7-1': {
    text: 'This morning people wait for the sunrise by the sea with guitars. "July Morning" is a Bulgarian tradition.',
    cta: 'See Kaliakra',
  },
  '7-2': {
    text: 'Did you know that the sick were once taken to Kuklen Monastery? Its patron saints healed without pay.',
    cta: 'See the monastery',
  },
  '7-3': {
    text: 'A ripe watermelon cracks by itself when the knife touches it. Whoever eats two sleeps in the shade.',
    cta: 'Find good food',
  },
  '7-4': {
    text: 'The monks of Aladzha slept in rooms cut into a cliff. The rooms are cool even in July.',
    cta: 'See Aladzha',
  },
  '7-5': {
    text: 'Every village has a fountain that is "the coldest of all." Such arguments are settled with a cup.',
    cta: 'Pick your next stop',
  },
  '7-6': {
    text: 'Did you know that Musala is the highest peak of the Balkans? The way up passes icy lakes.',
    cta: 'See Musala',
  },
  '7-7': {
    text: 'On this day in 1877 General Gurko rode into Tarnovo. People threw flowers before they could believe it.',
    cta: 'See Tsarevets',
  },
  '7-8': {
    text: 'In July 1877 Elin Pelin was born in Baylovo. He invented Yan Bibiyan, the boy who made friends with a little devil.',
    cta: 'See his house',
  },
  '7-9': {
    text: 'On this day in 1850 Ivan Vazov was born in Sopot. He wrote "Under the Yoke" far from home, and homesick.',
    cta: "See Vazov's house",
  },
  '7-10': {
    text: "In Melnik wine waits in tunnels under the house. Kordopulov's cellar runs deep into the hill.",
    cta: 'See the house',
  },
  '7-11': {
    text: 'Tarator is a soup that is stirred, not cooked: yogurt, cucumber, dill, garlic and nothing else.',
    cta: 'Find good food',
  },
  '7-12': {
    text: 'Did you know that seals once lived at Tyulenovo? Fishermen remember them, and their caves are still there.',
    cta: 'See Tyulenovo',
  },
  '7-13': {
    text: 'Bees in Strandzha make a dark honey from oak. It comes from sweet dew on the leaves, not from flowers.',
    cta: 'See the Tsarevo museum',
  },
  '7-14': {
    text: "The standing stones near Varna are hollow inside. They're some fifty million years old.",
    cta: 'See the stones',
  },
  '7-15': {
    text: 'The three Hot Days begin. Nobody worked in the fields, lest they catch fire.',
    cta: 'Pick somewhere cool',
  },
  '7-16': {
    text: 'Did you know that Ledenika Cave grows icicles in winter and stays at about 8 °C in summer? Take a sweater.',
    cta: 'See Ledenika',
  },
  '7-17': {
    text: 'On this day in 1393, after three months of siege, the capital Tarnovo fell. Its hills still stand guard.',
    cta: 'See Trapezitsa',
  },
  '7-18': {
    text: 'On this day in 1837 Vasil Levski was born in Karlovo. His mother Gina dyed yarn to feed the family.',
    cta: 'See his birthplace',
  },
  '7-19': {
    text: 'Falcons like the same cliffs as monks did. Both wanted a view and some quiet.',
    cta: 'Pick a cliff',
  },
  '7-20': {
    text: "On St. Elijah's Day thunder is the saint driving his chariot. Better stay out of the sea, people say.",
    cta: 'Pick your next stop',
  },
  '7-21': {
    text: 'Did you know that in Zlatograd coffee is made on hot sand? Slowly, in a small pot, and never boiling.',
    cta: 'See Zlatograd',
  },
  '7-22': {
    text: "There are so many stars over Rozhen that the familiar ones are hard to find. Come when there's no moon.",
    cta: 'See the observatory',
  },
  '7-23': {
    text: 'The museum in Pomorie makes salt as it was made centuries ago. Sea comes in, sun does the work.',
    cta: 'See the museum',
  },
  '7-24': {
    text: 'Bilberries are ripening on the high slopes. Tongues stay blue until evening, so there are no secrets.',
    cta: 'Go up',
  },
  '7-25': {
    text: 'Did you know that a bird on stilts lives at Lake Pomorie? The black-winged stilt wades and keeps its belly dry.',
    cta: 'See the lake',
  },
  '7-26': {
    text: 'On this day in 811 Khan Krum defeated Emperor Nikephoros in a mountain pass.',
    cta: 'Meet Khan Krum',
  },
  '7-27': {
    text: "On St. Panteleimon's Day birds begin to flock. Storks are the first to think of Africa.",
    cta: 'Look up',
  },
  '7-28': {
    text: 'The pyramids of Melnik never stop changing. Every downpour carves them anew.',
    cta: 'See the pyramids',
  },
  '7-29': {
    text: "On this day in 1014 Samuil's army was trapped at Klyuch. His fortress keeps the memory.",
    cta: "See Samuil's Fortress",
  },
  '7-30': {
    text: 'On this day in 1868 Hadzhi Dimitar fought his last battle at Buzludzha. Botev wrote that such a man does not die.',
    cta: 'See Buzludzha',
  },
  '7-31': {
    text: 'On this day in 1877 volunteers saved the Samara flag near Stara Zagora. One bearer after another fell for it.',
    cta: 'See the ancient city',
  },
};
