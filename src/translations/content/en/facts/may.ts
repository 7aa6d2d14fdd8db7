import type { FactTexts } from '../../language';

export const texts: FactTexts = {
  '5-1': {
    text: 'May begins with storks on chimneys and dandelions on meadows. Blow one bare with a single puff and make a wish.',
    cta: 'Pick a meadow',
  },
  '5-2': {
    text: 'On this day in 1876 Todor Kableshkov wrote of the uprising in a letter, and signed it with blood.',
    cta: "See Kableshkov's house",
  },
  '5-3': {
    text: 'Rayna, a teacher of twenty, sewed the banner of the uprising: a lion and the words "Freedom or Death."',
    cta: "See Rayna's house",
  },
  '5-4': {
    text: 'Did you know that the Oborishte meeting was planned for Panagyurishte? It moved to the forest, so that nobody would hear.',
    cta: 'See Oborishte',
  },
  '5-5': {
    text: "Tomorrow is St. George's Day. Tonight people gather dewy herbs, and the swing waits on the strongest branch.",
    cta: 'Get ready to go',
  },
  '5-6': {
    text: "It is St. George's Day. Swing for health, get weighed, then eat lamb. Better in that order.",
    cta: 'Pick a festive place',
  },
  '5-7': {
    text: 'Nesebar once had about forty churches. Yet you can walk around the whole peninsula in half an hour.',
    cta: 'See Nesebar',
  },
  '5-8': {
    text: 'May dew was gathered with a cloth. Girls washed their faces with it and swore that it worked.',
    cta: 'Get up early',
  },
  '5-9': {
    text: 'It is Europe Day. Bulgaria joined the European Union in 2007 and brought it a third alphabet: Cyrillic.',
    cta: 'Pick a border place',
  },
  '5-10': {
    text: 'Did you know the legend of Kaliakra? Forty girls braided their hair together and leaped into the sea.',
    cta: 'See Kaliakra',
  },
  '5-11': {
    text: 'Today the church honors Cyril and Methodius. Schools and letters will have their own feast in thirteen days.',
    cta: 'See the church',
  },
  '5-12': {
    text: 'Roses are picked at dawn, while dew holds the scent. By noon the fields of Kazanlak smell only of sun.',
    cta: 'See the Museum of the Rose',
  },
  '5-13': {
    text: 'Did you know that the big cacti of Balchik spend the winter indoors? Every spring the gardeners carry them out by hand.',
    cta: 'See the garden',
  },
  '5-14': {
    text: 'Mountain dairies open when the sheep go up. Their cheese smells of thyme then.',
    cta: 'Find good food',
  },
  '5-15': {
    text: 'Queen Marie of Romania built a villa with a minaret in Balchik, and a chapel not far from it.',
    cta: 'See the Palace',
  },
  '5-16': {
    text: 'The frogs of Poda near Burgas drown out the trucks on the road. And over 250 kinds of birds have been seen here.',
    cta: 'See Poda',
  },
  '5-17': {
    text: 'Did you know that the ancient theater of Plovdiv still fills up? Romans sat on the same marble rows.',
    cta: 'See the theater',
  },
  '5-18': {
    text: 'It is Museum Day. Many stay lit until late, and the keeper tells what the label leaves out.',
    cta: 'Pick a museum',
  },
  '5-19': {
    text: "More than a hundred birds live in the mosaics of the Bishop's Basilica in Plovdiv.",
    cta: 'See the basilica',
  },
  '5-20': {
    text: 'Nettles go into the soup, sorrel into the rolls. In Bulgaria spring is first of all eaten.',
    cta: 'Find good food',
  },
  '5-21': {
    text: "It's the feast of Constantine and Helena. Strandzha's nestinari keep the old date and step onto embers only on June 3.",
    cta: 'See Strandzha',
  },
  '5-22': {
    text: 'Did you know that the porches of Bozhentsi were built to catch the sun? Plums dried there, and news was made.',
    cta: 'See Bozhentsi',
  },
  '5-23': {
    text: 'Tomorrow the streets will fill with pupils and wreaths. The wreaths are made tonight, of all that blooms.',
    cta: 'Find a flower',
  },
  '5-24': {
    text: 'Today Bulgaria celebrates its letters. Few countries have a day off in honor of an alphabet.',
    cta: 'Meet Saint Clement',
  },
  '5-25': {
    text: 'The bells in a park near Sofia come from over a hundred countries. You may ring almost all.',
    cta: 'See the bells',
  },
  '5-26': {
    text: 'The water lilies of Ropotamo open in the morning and close in the afternoon. The boat goes around them.',
    cta: 'See Ropotamo',
  },
  '5-27': {
    text: 'On this day in 927 Tsar Simeon died. He left books, royal Preslav and a time still known as the Golden Age.',
    cta: 'See Preslav',
  },
  '5-28': {
    text: "Lindens aren't in bloom yet, but elder is. Its flowers make a syrup that lasts until autumn.",
    cta: 'Pick a green walk',
  },
  '5-29': {
    text: 'On this day in 1876 Botev and two hundred men dressed as gardeners seized the steamer Radetzky.',
    cta: 'See the ship',
  },
  '5-30': {
    text: 'Did you know that at Bolata red cliffs drop straight into turquoise water?',
    cta: 'See Bolata',
  },
  '5-31': {
    text: "Thyme, lemon balm, St. John's wort: Bulgarian tea grows beside the path. Take a sprig, leave the root.",
    cta: 'Find an herb path',
  },
};
