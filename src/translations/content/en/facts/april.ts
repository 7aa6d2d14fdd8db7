import type { FactTexts } from '../../language';

export const texts: FactTexts = {
  '4-1': {
    text: 'On this day in 1972 Gabrovo opened its House of Humor. The date was no joke, though everybody laughed.',
    cta: 'See the House of Humor',
  },
  '4-2': {
    text: 'People of Gabrovo docked the tails of their cats, so the story goes, to shut the door sooner and keep the room warm.',
    cta: 'Find something funny',
  },
  '4-3': {
    text: 'On this day in 1879 Sofia became the capital. About twelve thousand people lived there then.',
    cta: 'See St. Sofia Church',
  },
  '4-4': {
    text: 'On Lazarus Saturday girls with flowers in their hair sing from house to house and get eggs for Easter.',
    cta: 'Pick a village walk',
  },
  '4-5': {
    text: 'Did you know that couples get married underground in Yagodina Cave? It has a hall for weddings.',
    cta: 'See the cave',
  },
  '4-6': {
    text: 'On Palm Sunday everyone named after a flower or a tree celebrates, from Yavor the maple to Violeta.',
    cta: 'Pick a flowery place',
  },
  '4-7': {
    text: 'Dozens of hot springs rise around Velingrad. The biggest spring in town, Kleptuza, is a cold one.',
    cta: 'See the Velingrad museum',
  },
  '4-8': {
    text: 'The first red egg of Easter is kept until the next one. People trusted it more than the lock on the door.',
    cta: 'Discover an old church',
  },
  '4-9': {
    text: 'Did you know that Rozhen has the largest telescope in the country? Its mirror is two meters wide.',
    cta: 'See the observatory',
  },
  '4-10': {
    text: 'On this day in 1979 Georgi Ivanov took off, the first Bulgarian in space. The engine failed him, his nerve did not.',
    cta: 'See the planetarium',
  },
  '4-11': {
    text: 'Easter bread is kneaded long and in the warm. If it pulls apart in threads, grandmother is pleased.',
    cta: 'Find good food',
  },
  '4-12': {
    text: 'In the Pleven Panorama the painting runs on into real trenches, and nobody sees where it ends.',
    cta: 'See the Panorama',
  },
  '4-13': {
    text: 'Vultures in the Eastern Rhodopes hardly flap. They wait for the warm air to lift them.',
    cta: 'See the vultures',
  },
  '4-14': {
    text: 'On this day in 1205 Tsar Kaloyan beat the knights near Adrianople and captured Emperor Baldwin himself.',
    cta: 'Meet Tsar Kaloyan',
  },
  '4-15': {
    text: "Did you know that the tower of Cherven survived almost whole? Baldwin's Tower in Tarnovo was rebuilt after it.",
    cta: 'See Cherven',
  },
  '4-16': {
    text: 'Today lawyers celebrate the Tarnovo Constitution of 1879. It banned slavery, and noble titles too.',
    cta: 'See the hall',
  },
  '4-17': {
    text: 'A carpet from Chiprovtsi looks the same on both sides. Its favorite pattern is made of triangles.',
    cta: 'See Chiprovtsi Monastery',
  },
  '4-18': {
    text: "It's the day of monuments. Some are thirty meters tall, others are a fountain with one name on it.",
    cta: 'Pick a monument',
  },
  '4-19': {
    text: 'In 1876 a church with thick walls was the last refuge of rebel Perushtitsa. The siege lasted for days.',
    cta: 'See the museum',
  },
  '4-20': {
    text: 'On 20 April 1876, old style, the uprising broke out in Koprivshtitsa. The first shot was fired at a little bridge.',
    cta: 'See Koprivshtitsa',
  },
  '4-21': {
    text: 'The rebels bored cannons out of cherry trees, bound them with hoops and lined them with pipes from brandy stills.',
    cta: 'See the Klisura museum',
  },
  '4-22': {
    text: "Today is Earth Day. Give her a present: come back from your walk with one bag of litter that wasn't yours.",
    cta: 'Pick a clean walk',
  },
  '4-23': {
    text: 'Did you know that children once learned letters in fine sand? A mistake was gone with one stroke of the palm.',
    cta: 'See the old convent',
  },
  '4-24': {
    text: 'On this day in 1877 Russia declared war on the Ottoman Empire. Bulgarian volunteers marched along.',
    cta: 'See the Pleven museum',
  },
  '4-25': {
    text: "On St. Mark's Day oxen rest. Krali Marko, they say, still sleeps in a cave and waits to be called.",
    cta: 'Find his footprints',
  },
  '4-26': {
    text: 'The very middle of Bulgaria is a meadow. The geographical center lies at Uzana, above Gabrovo.',
    cta: 'See Uzana',
  },
  '4-27': {
    text: "The Rhodopes have a tulip of their own that blooms among rocks. It's for looking at, not for picking.",
    cta: 'Head for the Rhodopes',
  },
  '4-28': {
    text: "Did you know that in Gabrovo's Museum of Education the desks still have holes for inkwells?",
    cta: 'See the museum',
  },
  '4-29': {
    text: 'The plane tree on the square remembers more than the textbook, and never asks for dates.',
    cta: 'Find an old tree',
  },
  '4-30': {
    text: 'The bridge near Ardino is over five hundred years old. They say the devil left a footprint on it.',
    cta: "See the Devil's Bridge",
  },
};
