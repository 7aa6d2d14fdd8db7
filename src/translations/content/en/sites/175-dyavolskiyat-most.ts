import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      "Three stone arches have been leaping across the Arda near Ardino since the early 16th century and haven't budged yet. The bridge is 56 m long, and the highest arch rises almost 12 meters above the water. They say that the master finished his father's work by walling in his sweetheart's shadow, while another old story sees the footprint of the Devil himself in the stone. At noon the reflection closes the arch into a full circle.",
    workingHours: 'Open all year',
    admission: 'Free',
    tips: "It's about 10 km from Ardino, the last of them on a narrow dirt road. By the bridge the river is shallow and good for paddling, so bring spare shoes.",
  },
  content: {
    heroSubtitle: 'An arch that becomes a circle at noon',
    fullDescription:
      "The bridge over the Arda is half a thousand years old and uses no railings. It keeps the river as a mirror: in calm water the three arches close into circles. Some insist that there's a footprint of the Devil in the stone. Others look for the shadow walled in by the master. Everybody goes down to splash about.",
    history: [
      {
        title: 'A road for caravans',
        year: 'Early 16th century',
        text: 'Sultan Selim I ordered a bridge on the road between the Aegean coast and Upper Thrace. Caravans of horses and donkeys crossed it, and its stone parapet is only 12 centimeters high.',
      },
      {
        title: 'No nails, no iron',
        year: '16th century',
        text: 'The stones are wedges that prop each other up. The topmost, the keystone, holds all the others simply by not wanting to fall.',
      },
      {
        title: 'The footprint',
        year: 'Today',
        text: 'The locals will show you a hole that the Devil has not yet explained. The bridge is a cultural monument, and the Devil keeps quiet.',
      },
    ],
    relatedPeople: [
      {
        name: 'Dimitar of Nedelino',
        role: 'Master builder of the old story',
        connection: "He finished his father's bridge. His name survives only in tales, the bridge does not.",
      },
    ],
    nearbySites: [
      {
        name: 'The shallows under the bridge',
        distance: '50 m',
        description: 'Icy to the ankle, merry to the knee',
      },
      {
        name: "The Devil's footprint",
        distance: '0 m',
        description: "Ask a local, it's hard to find by yourself",
      },
    ],
    nearbyAttractions: [
      { distance: '24 km', description: 'A fortress in the sky' },
      { distance: '27 km', description: 'A museum with arches even the bridge would envy' },
    ],
    restaurants: [
      { name: 'The Devil Forgot His Shoe, eatery', distance: '8 km', description: 'Spit-roast lamb' },
      { name: 'The Keystone Tavern', description: 'Without it the menu falls down' },
      { name: 'The Shadow with Honey Teahouse', description: 'Mountain tea and katmi (thick pancakes)' },
      {
        name: 'Hush, the Bridge Is Asleep, guesthouse',
        distance: '9 km',
        description: 'The Arda sings you to sleep for free',
      },
    ],
    mission: {
      title: "Mission: The Master's Thread",
      description: 'Mind your shadow. They have experience with them here.',
      tasks: [
        { text: 'Cross right down the middle of the bridge without casting your shadow on anybody' },
        { text: 'Photograph the arch and its reflection' },
        { text: 'Find the keystone in the biggest arch' },
        {
          text: 'Say what the master walled in',
          quizQuestion: 'What did the master build into the bridge, according to the old story?',
          quizAnswer: "His sweetheart's shadow",
          quizHint: 'You have one when the sun shines.',
        },
      ],
      reward: { badge: 'Crossed Without a Shadow', title: 'Friend of the Arda' },
    },
    funFact:
      "Builders believed that if you measured a person's shadow with a thread and walled in the thread, the building wouldn't fall. So people hurried past building sites and made sure the sun wasn't behind them.",
    quiz: { answers: ['A gold coin', 'A sling and a stone', "A ram's horns"] },
  },
  gallery: [
    { caption: "The Devil's Bridge over the Arda on a quiet evening" },
    { caption: 'In calm water, arches and reflections close into circles' },
    { caption: 'A horse on the old road: only the brave crossed the bridge' },
  ],
};
