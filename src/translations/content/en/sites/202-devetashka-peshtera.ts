import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Devetashka Cave welcomes you with an entrance as high as a ten-story block, and through seven holes in its ceiling fall sheaves of daylight. People lived in the great hall from the Stone Age onward, and after the war the military used it as a depot, so you can still see their concrete platforms. Further in, the cave splits into two branches, and a river runs in one of them. Thousands of bats winter and give birth here, so for part of the summer the cave takes a rest from people. When the sun is high, the beams draw circles on the floor, and everybody finds themselves on a stage.',
    workingHours: 'August–May: 09:00–17:00. In June and July the cave rests for the sake of its bats.',
    admission: '3 leva (€1.50). Children under 7 enter free.',
    tips: "Come around noon for the light, and speak softly for the bats. Don't plan a visit for June or July, when their young are growing up. The Krushuna Waterfalls are about twenty minutes away by car.",
  },
  content: {
    heroSubtitle: 'Seven windows in a stone sky',
    fullDescription:
      'Devetashka Cave is so high that whole flocks fly inside, and not one bird feels shut in. Light comes from above, through seven holes in the ceiling, and falls in circles on the green moss. Hunters of the Stone Age slept here, then army depots were lined up, and now the hosts are bats. Walk across the bridge, speak softly and leave the dark part to them.',
    history: [
      {
        title: 'Hunters at the entrance',
        year: 'Stone Age',
        text: 'The first residents chose the cave for its water, its shade and its way out to the forest. They lit fires where you walk past with a backpack today. Archaeologists found tools, bear bones and clay pots from different times.',
      },
      {
        title: 'Diggers with lanterns',
        year: 'The 1950s',
        text: 'Scholars from Sofia and Lovech excavated the floor before it was built over. The layers came out one below another like pages. Soon, however, the pages broke off, because soldiers and builders arrived.',
      },
      {
        title: 'The depot without windows',
        text: 'The army chose the cave for fuel depots and built foundations and a reinforced concrete bridge. Noisy years began for the bats. When the troops left, round concrete platforms remained, and then the original tenants came back.',
      },
      {
        title: 'A film is being shot',
        text: "The crew of a big action film set up cameras and stuntmen in the hall. The film's plane and soldiers were shot among the real columns. Afterward conservationists pointed out that the cave has hosts, and they are asleep.",
      },
      {
        title: 'The home closes for summer',
        year: 'Today',
        text: 'In June and July the bats raise their young, and people leave them in peace. Visitors are welcome again once the little ones have learned to fly. See what it says at the entrance before you set out.',
      },
    ],
    relatedPeople: [
      {
        name: 'Vasil Mikov',
        role: 'Archaeologist (1891–1970)',
        connection: 'He studied the prehistoric finds from the cave in the middle of the last century.',
      },
    ],
    nearbySites: [
      {
        name: 'The Great Hall',
        distance: '0 m',
        description: 'Circles of light that slowly cross the floor',
      },
      {
        name: 'The Osam River',
        distance: '200 m',
        description: 'Quiet waters right in front of the entrance',
      },
    ],
    nearbyAttractions: [
      { distance: '16 km', description: 'Turquoise terraces in the forest' },
      { description: 'The little inn where a great hope stopped' },
      { distance: '24 km', description: "The Apostle's belongings in old Lovech" },
    ],
    restaurants: [
      {
        name: 'The Sunbeam in the Soup Eatery',
        distance: '2 km',
        description: 'A dish of the day in the fullest daylight',
      },
      {
        name: 'The Echo Without Onions Grill',
        description: 'Kebapcheta (grilled minced-meat rolls) for those who have come out into the light',
      },
      { name: 'The Bat with a Croissant Café', description: 'Opens at sunset, closes early' },
      { name: 'The Socks for Cavers Guesthouse', description: 'A drying room, a yard and many stars' },
    ],
    mission: {
      title: 'Mission: Quiet Steps Under the Stone Sky',
      description: "Cross the hall so that the hosts don't notice.",
      tasks: [
        { text: 'Stand below one of the openings and see where the light falls' },
        { text: 'Photograph the openings in the ceiling of the cave' },
        { text: 'Keep silent for thirty seconds and count the sounds' },
        {
          text: 'Answer: who are the hosts that sleep upside down?',
          quizQuestion: 'Which animals raise their young in Devetashka Cave in June and July?',
          quizAnswer: 'Bats',
          quizHint: "They fly at night and aren't birds.",
        },
      ],
      reward: { badge: 'Guardian of Devetashka', title: 'A Quiet Guest' },
    },
    funFact:
      "Bats see with their ears: they call so high that people can't hear them, and the echo tells them where the wall is. To them the cave is a detailed map.",
    quiz: { answers: ['Eagles', 'Bears', '', 'Otters'] },
  },
  gallery: [
    { caption: 'A bat beneath the bright openings of Devetashka Cave' },
    { caption: "A bear on the threshold: its ancestors' bones lie within" },
    { caption: 'A clay vessel of the people who lit fires in the great hall' },
  ],
};
