import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Sofia has a two-thousander of its own: Cherni Vrah, 2,290 meters, the highest point of Vitosha. The stones along the ridge are covered with dark lichen, which is probably where the name "Black Peak" comes from. At the top there are a weather station and a shelter with tea, and every Saturday people with poles, dogs and children stream toward it. From there Rila seems one step away and the city on another planet.',
    workingHours: 'Open all year (any season in clear weather)',
    admission: 'Free',
    tips: 'From Aleko Hut it is about an hour and a half along a wide path. Bring something windproof even in July; the tea at the top is cash only.',
  },
  content: {
    heroSubtitle: 'A cup of tea 2,290 meters above the sea',
    fullDescription:
      "Few people can have their morning coffee in a capital and at noon stand in a cloud at 2,290 meters. Cherni Vrah is Sofia's two-thousander, and so the path has everything: runners, grandmothers with poles, little dogs in vests, students with one jacket for three. At the top a shelter with tea is waiting.",
    history: [
      {
        title: 'People without markings',
        year: 'Before the asphalt',
        text: 'Shepherds and charcoal burners knew the ridge long before the hikers. For them the weather was not a forecast but the color of a cloud. When the peak put its cap on, the flock started down.',
      },
      {
        title: 'Bowler hats on the ridge',
        text: "Three hundred people went up at Aleko Konstantinov's invitation, some of them in bowler hats and patent-leather shoes. At the summit they decided to found a hiking club and chose the writer Ivan Vazov as chairman and Aleko himself as secretary.",
      },
      {
        title: 'A house for the wind',
        text: 'A weather station was built, and observers stayed to live on the summit. In winter ice grows over the walls and turns the whole station into a cake. Whoever opens the door has to dig it out first.',
      },
      {
        title: 'Tea in gloves',
        year: 'Today',
        text: "The shelter welcomes the frozen and the overheated. In fog you count the marker poles, not the fine views. When the sky is clear you can pick out Rila, Pirin, the Balkan Mountains and someone's balcony in the Mladost district.",
      },
    ],
    relatedPeople: [
      {
        role: 'Writer and traveler (1863–1897)',
        connection:
          'He brought hundreds of people from Sofia here in 1895 and made the climb the beginning of organized hiking.',
      },
    ],
    nearbySites: [
      { name: 'The shelter', distance: '0 m', description: 'Tea, a table and people with red noses' },
      { name: 'The weather station', distance: '50 m', description: 'Here the clouds pass through the yard' },
    ],
    nearbyAttractions: [
      { distance: '3.1 km', description: 'A hut for before and after the summit' },
      { distance: '8 km', description: 'Stones that look like a river' },
      {
        name: 'The Torfeno Branishte Reserve',
        distance: '3 km',
        description: 'Soft peat bogs where rivers begin',
      },
    ],
    restaurants: [
      { name: 'The Pole and Spoon Eatery', description: 'Bean soup and a garlic roll' },
      { name: 'The Little Dog in a Vest Grill', description: 'Meatballs for two-legged hikers' },
      { name: 'The Cloud with a Slice of Lemon Teahouse', description: 'A cup that warms both hands' },
      { name: 'One Jacket for Three Hut', distance: '3.5 km', description: 'Warm rooms below the ridge' },
    ],
    mission: {
      title: 'Mission: Tea Above the Clouds',
      description: 'Climb your capital and wave to it.',
      tasks: [
        { text: 'Check the weather before you set out and tell someone which way you are going' },
        { text: 'Photograph the summit, the shelter or the station' },
        { text: 'Find Sofia from the ridge and show roughly where someone you know lives' },
        {
          text: 'Answer: of which mountain is Cherni Vrah the highest peak?',
          quizQuestion: 'Which mountain has Cherni Vrah as its highest peak?',
          quizHint: 'It rises right above Sofia.',
        },
      ],
      reward: { badge: 'Tea at 2,290', title: "Sofia's Two-Thousander" },
    },
    funFact:
      'Vitosha is so round that it has no single main ridge like other mountains. It looks like a huge dome for the capital to lean on.',
    quiz: { answers: ['', 'Lyulin'] },
  },
  gallery: [
    { caption: 'The weather station on Cherni Vrah at sunset' },
    { caption: 'A stone river on the slope of Vitosha below the summit' },
    { caption: "The summit station on a cold, clear winter's day" },
  ],
};
