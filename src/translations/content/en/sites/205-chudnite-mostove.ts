import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      "Thousands of years ago a river ran through a marble cave, the ceiling fell in, and the two pieces that didn't give way are now the Wonderful Bridges. The Big one is about 45 meters high, and a whole cathedral would fit under it; from under the Small one comes a cold breath even on the hottest day. People in the villages around say that a zmey (dragon) lived below, and that they drove him out with donkeys loaded with burning tinder. An old spruce forest grows around the bridges, and the huts offer patatnik (potato pie) and blueberries.",
    workingHours: 'Free access at any time. In winter the road may be icy.',
    admission: 'Free',
    tips: "Go down the steps below the Big Bridge: from above it looks like an ordinary meadow. You're at about 1,450 m, so bring something warm. The roads from Asenovgrad and from Chepelare have many bends.",
  },
  content: {
    heroSubtitle: 'A cave whose roof fell in',
    fullDescription:
      'At the top there are a meadow, spruces and a sign that somewhere nearby is one of the wonders of the Rhodopes. You go down the steps, and suddenly a marble vault stands above you with room to park a building. The Wonderful Bridges are what is left of a cave hollowed out by a small but stubborn river. Down here it is cool, the echo corrects you, and sparrows and swallows fly in the middle of the arch.',
    history: [
      {
        title: 'A river with a chisel',
        year: 'Thousands upon thousands of years',
        text: 'Water entered the cracks in the marble and widened them. A cave appeared, it grew high and then too high. Part of the ceiling fell in, the river carried off the rubble, and two vaults remained.',
      },
      {
        title: 'The donkeys and the zmey',
        year: 'Legend',
        text: "In the cave lived a zmey who loved other people's sheep. The shepherds loaded donkeys with tinder, lit it and sent them in to him. The zmey swallowed it. What became of the donkeys each storyteller decides according to the audience.",
      },
      {
        title: 'Bridges for a caravan',
        year: '19th century',
        text: 'Shepherds and merchants crossed the Big Bridge without thinking that there was nothing under their feet. Travelers heard of it and went down with a rope and a lantern. Some described the view for longer than they had looked at it.',
      },
      {
        title: 'No chisel, no ax',
        text: 'The rocks were among the first natural landmarks declared in the country. Since then no marble has been quarried here and no spruces felled.',
      },
      {
        title: 'The third, which lets no one through',
        year: 'Today',
        text: 'Besides the two famous vaults there is a third, so low that only the water gets through. The path leads you under the Big one and past the Small one. Hold on to the railing: marble is slippery even in dry weather.',
      },
    ],
    relatedPeople: [
      {
        name: 'Hristo Popkonstantinov',
        role: 'Teacher and local historian (1858–1899)',
        connection:
          "He traveled the Middle Rhodopes, wrote down their songs and old stories and opened the whole country's eyes to them.",
      },
    ],
    nearbySites: [
      { name: 'The Big Bridge', distance: '50 m', description: 'A vault as high as fifteen stories' },
      { name: 'The Small Bridge', distance: '200 m', description: 'Narrower, colder and more mysterious' },
    ],
    nearbyAttractions: [
      { distance: '18 km', description: 'Cave bears and stalactites in Chepelare' },
      { distance: '21 km', description: 'Humpbacked little bridges built by people' },
      { distance: '7 km', description: 'A Rhodope village of narrow streets and fragrant ovens' },
    ],
    restaurants: [
      {
        name: 'The Zmey Has Paid, eatery',
        distance: '300 m',
        description: 'Patatnik and beans from Chepelare',
      },
      { name: 'The Marble Spoon Grill', description: 'Kebapcheta (grilled minced-meat rolls) by the forest' },
      {
        name: 'The Tinder and Cinnamon Teahouse',
        description: 'Mursala mountain tea and a blueberry pancake',
      },
      { name: 'The Spruce in Pajamas Hut', distance: '400 m', description: 'Bunk beds and morning fog' },
      { name: 'Down Is Still Up, guesthouse', description: 'A balcony facing the Rhodopes' },
    ],
    mission: {
      title: 'Mission: Under the Stone Ceiling',
      description: 'Go down to where the zmey lived and come back with a photo to prove it.',
      tasks: [
        { text: 'Go down the steps and stand under the Big Bridge' },
        { text: 'Photograph the vault of the Big Bridge from below' },
        {
          text: 'Hold your palm above the ground in the shade, then in the sun, and describe the difference',
        },
        {
          text: 'Answer: what rock are the bridges made of?',
          quizQuestion: 'What rock are the Wonderful Bridges made of?',
          quizAnswer: 'Marble',
          quizHint: 'Statues are made of it too.',
        },
      ],
      reward: { badge: 'Victor over the Zmey', title: 'Marble Traveler' },
    },
    funFact:
      'If you have stood up on the meadow, you may have crossed the bridge already without knowing it. A forest grows on it, and from above it looks like ordinary ground.',
    quiz: { answers: ['', 'Granite', 'Sandstone', 'Basalt'] },
  },
  gallery: [
    { caption: 'The great arch of the Wonderful Bridges among the spruces' },
    { caption: 'The sheep that got the dragon of the legend into trouble' },
    { caption: 'Swallows above the river that carved the marble bridges' },
  ],
};
