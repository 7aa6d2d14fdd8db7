import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Old Nesebar is a whole town on a rocky peninsula, tied to the mainland by a narrow strip of earth. Thracian Menebria, Greek Mesembria, a Byzantine fortress, a Bulgarian harbor: each built on top of the one before. There are so many churches that tradition rounds them up to forty. Christ Pantocrator, with its red bricks and the little green bowls on its front, is among the loveliest. The town has been on the UNESCO list since 1983.',
    workingHours: 'Open all year',
    admission: 'Free (churches and museum by ticket)',
    tips: "Come before ten in the morning or after sunset, when the streets are empty. Don't miss the Old Metropolitan Church of St. Sophia: no roof, but the finest sky.",
  },
  content: {
    heroSubtitle: 'A peninsula full of churches and gulls',
    fullDescription:
      "Old Nesebar is so small that you can walk around it in half an hour, and so old that one life isn't enough to see it all. There's a church on every corner, striped like a knitted sock: a row of stone, a row of brick, a row of green bowls. Between them nets dry, figs ripen, and the cats know every tourist by the smell of fish.",
    history: [
      {
        title: 'Sailors look for a harbor',
        year: '6th century BC',
        text: 'Greek settlers reached the Thracian village on the rock and decided there was no better place. They built walls, temples and two harbors, so as to hide from the wind whichever way it blew.',
      },
      {
        title: 'Khan Krum and the secret fire',
        text: 'The Bulgarians took the strong Byzantine fortress. In the stores they found the famous "Greek fire" and the copper tubes that shot it. The recipe, however, was missing, and without it even the most terrible weapon is just a pile of pipes.',
      },
      {
        title: 'Masters of red and white',
        year: '13th–14th century',
        text: 'The town grew rich on trade, and every wealthy family wanted to leave a church. The masons turned the fronts into a game: arches, suns, chessboards. That is why even the smallest church here looks dressed for a feast.',
      },
      {
        title: 'Count Amadeus and his knights',
        text: 'Count Amadeus VI of Savoy came with a fleet and took Nesebar from Tsar Ivan Alexander. He did not keep it long: he handed it to the Byzantine emperor, who was his cousin.',
      },
      {
        title: 'A house with room for a boat',
        text: "The old town became world heritage. The fishermen's wooden houses, with a stone ground floor for the boats and an overhanging upper one for the people, are protected together with the churches.",
      },
    ],
    relatedPeople: [
      {
        role: 'Ruler of Bulgaria (803–814)',
        connection: 'He took the town in 812 and made it part of the Bulgarian state for the first time.',
      },
      {
        name: 'Count Amadeus VI of Savoy',
        role: 'Knight and commander (1334–1383)',
        connection:
          'His fleet captured Nesebar in 1366, and the accounts of the campaign still tell what it cost.',
      },
    ],
    nearbySites: [
      {
        name: 'Christ Pantocrator Church',
        distance: '150 m',
        description: 'Look for the little green bowls on the front',
      },
      { name: 'The Old Metropolitan Church', distance: '300 m', description: 'It has the sky for a dome' },
    ],
    nearbyAttractions: [
      { name: 'The windmill', description: 'It stands on the isthmus and greets everyone' },
      { distance: '18 km', description: 'Pink and white birds in salt water' },
      { description: 'Where the sea turns to salt' },
    ],
    restaurants: [
      { name: 'The Mackerel Named Gull Restaurant', description: 'Fish that is in no hurry' },
      { name: "The Mason's Little Bowl Eatery", description: 'Mussels with rice and lemon' },
      { name: 'The Forty Spoons Pastry Shop', description: 'One for every church' },
      {
        name: 'The Peeping Fig Guesthouse',
        distance: '250 m',
        description: 'A wooden floor above a quiet street',
      },
      {
        name: 'The Wave at the Windowsill Hotel',
        distance: '1.5 km',
        description: 'Breakfast with a view of the peninsula',
      },
    ],
    mission: {
      title: 'Mission: The Little Green Bowl',
      description: 'Read the walls of the old town like a picture book.',
      tasks: [
        { text: 'Find a church with alternating stone and brick and count the arches on one wall' },
        { text: 'Photograph the front of Christ Pantocrator' },
        { text: 'Count the churches you pass: will you get to ten?' },
        {
          text: 'Answer: what did the ancient Greeks call the town?',
          quizQuestion: 'What was Nesebar called in ancient times?',
          quizAnswer: 'Mesembria',
          quizHint: 'It starts with "Me" and sounds almost like Nesebar.',
        },
      ],
      reward: { badge: 'Colorful Front', title: 'Citizen of Mesembria' },
    },
    funFact:
      'More than two thousand years ago the town was already minting its own coins. Some bear a battle helmet, others a wheel with four spokes.',
    quiz: { answers: ['Apollonia', 'Odessos', 'Anchialos'] },
  },
  gallery: [
    { caption: 'Old Nesebar on its rocky peninsula' },
    { caption: 'The wooden windmill on the way to the old town' },
    { caption: "A fisherman's house: stone for the boats, wood for the people" },
    { caption: 'A row of stone, a row of brick: the festive wall of an old church' },
  ],
};
