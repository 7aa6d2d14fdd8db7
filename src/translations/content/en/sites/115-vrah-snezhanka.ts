import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      "On Mount Snezhanka above Pamporovo stands a tower that can be seen from all over the Middle Rhodopes, and from it you can see all over the Middle Rhodopes. You're at 1,926 m, and from the platform you can pick out Rila, Pirin, the Balkan Mountains and, with luck, the Aegean. In winter the longest ski runs start here, in summer forest paths lined with raspberries.",
    workingHours: 'Open all year (tower 09:30–16:30)',
    admission: 'Chairlift: 15 leva (€7.50) round trip',
    tips: 'The chairlift runs outside the ski season too, but not every day, so ask in advance. On foot it is about an hour from the resort, through the forest.',
  },
  content: {
    heroSubtitle: 'A white tower with a map of the south around it',
    fullDescription:
      "On Mount Snezhanka an elevator does the last few meters for you. Step out onto the platform and the forest below turns to moss, the ski runs to white scratches and Pamporovo to a handful of roof tiles. Grandpa will surely look for the Aegean. Grandma will look for a window that shuts. They're both right, because the view is big and the wind is bigger.",
    history: [
      {
        title: 'Spruces and shepherds',
        year: 'Before the resort',
        text: 'Flocks grazed along the ridge, and snow was a reason to stay at home. No one paid to slide down it. At most they paid to be dug out of a drift.',
      },
      {
        title: 'Snow changes jobs',
        text: 'The first hotels and ski tows appeared in the forest. The local lads first carried luggage, then gave ski lessons. Sun and gentle slopes made Pamporovo a favorite with beginners.',
      },
      {
        title: 'A tower among the clouds',
        year: 'The 1970s',
        text: 'A television tower over 150 meters high rose on the summit. It brings pictures to distant villages and, with its viewing platform, guests to the top. No one looks for it on the map, they simply look up.',
      },
      {
        title: 'A roll call of mountains',
        year: 'Every clear day',
        text: 'From the tower you can make out Rila, Pirin and the Balkan Mountains. To the south the ridges fade away into Greece. Whoever sees the sea has the right to mention it all through dinner.',
      },
    ],
    relatedPeople: [
      {
        name: 'The instructors of Pamporovo',
        role: 'Ski instructors',
        connection: 'They have taught generations of beginners to fall softly and get up with dignity.',
      },
    ],
    nearbySites: [
      { name: 'The tower platform', distance: '0 m', description: 'Mountains unfolded like a map' },
      {
        name: 'The runs below the summit',
        distance: '50 m',
        description: 'Red noses in winter, blueberries in summer',
      },
    ],
    nearbyAttractions: [
      { distance: '2.3 km', description: 'Rocks for listening to the wind' },
      { distance: '10 km', description: 'Masks and bagpipes in Smolyan' },
      { distance: '11 km', description: 'One more tower, only this one is for stars' },
    ],
    restaurants: [
      { name: 'The Snowplow at Noon Eatery', description: 'Soup and meatballs with a view of the ski run' },
      {
        name: 'Grandpa Saw the Sea, restaurant',
        distance: '1 km',
        description: 'Trout, potatoes and arguments about the horizon',
      },
      { name: 'The Seven Mittens Teahouse', description: 'Hot chocolate for five and two that got lost' },
      {
        name: 'The Snow Parked Out Front, hotel',
        distance: '1.5 km',
        description: 'A locker for your skis, a bed for you',
      },
    ],
    mission: {
      title: 'Mission: A Horizon for Rent',
      description: 'Find a border without crossing it.',
      tasks: [
        { text: 'Find out the name of one mountain you can see' },
        { text: 'Photograph the tower among the trees' },
        { text: 'Point to where the sea is and say how sure you are, from one to ten' },
        {
          text: "Answer: what does the tower send to people's homes?",
          quizQuestion: 'What comes from the tower on Snezhanka to homes in the Rhodopes?',
          quizAnswer: 'Television',
          quizHint: 'Its remote keeps getting lost in the couch.',
        },
      ],
      reward: { badge: 'Snowy Horizon', title: 'Mapmaker of the Sky' },
    },
    funFact:
      'The tower is so tall that sometimes its lower half is in fog and its upper half in sunshine. The elevator needs less than a minute to change the weather.',
    quiz: { answers: ['Electricity', '', 'Artificial snow', 'Drinking water'] },
  },
  gallery: [
    { caption: 'The television tower on Snezhanka above the snowy forest' },
    { caption: 'Skis leaning on the wall of a hut beside the slopes' },
    { caption: 'Sheep on the ridge, as it looked before the skis arrived' },
    { caption: 'The tower at dusk, when the lifts stop and silence falls' },
  ],
};
