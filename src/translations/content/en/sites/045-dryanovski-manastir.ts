import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Between sheer cliffs, where two rivers meet, Dryanovo Monastery shows itself only when you have reached it. In the spring of 1876 the band of Father Hariton and Bacho Kiro held out behind its walls for nine days against regular troops and cannons. The monastery was burned to the ground and built again, and the bones of the fallen were laid to rest in the courtyard. Today you hear mostly the river.',
    admission: 'Free',
    tips: 'Bacho Kiro Cave is a few minutes on foot along the riverside path. On weekends come early: the parking lot fills up fast.',
  },
  content: {
    heroSubtitle: 'Nine days behind the monastery wall',
    fullDescription:
      'The cliffs here are so close together that the day starts late and ends early. In this gorge the monastery gave refuge to monks, scribes and finally some two hundred rebels. Come for the shade and the river, but take time for the museum too: the names on the wall belong to teachers, craftsmen and students.',
    history: [
      {
        title: 'A monastery from the time of the Asens',
        year: '12th–14th century',
        text: 'The first monastery appeared higher up in the gorge, when Tarnovo was the capital. It was dedicated to the Archangel Michael. It was destroyed and moved more than once, but it always stayed by the same river.',
      },
      {
        title: 'The last move',
        text: 'The monastery was raised on its present site, and the local people brought stones, food and money. For several decades it was a quiet place for prayer and for meetings that were not to be overheard.',
      },
      {
        title: "Father Hariton's band",
        year: '29 April – 7 May 1876',
        text: 'The rebels entered the monastery to wait for help, but rain, troops and cannons got there faster. The call to surrender was turned down. On the ninth day the gate was broken, and the buildings burned.',
      },
      {
        title: 'Memory in the courtyard',
        text: 'In front of the rebuilt monastery a monument was raised with the names of the fallen. Their bones lie beneath it. Here people take off their hats without being told.',
      },
      {
        title: 'The river goes on',
        year: 'Today',
        text: 'In spring the cliffs drip and wild lilac blooms along the nature trail. The monks receive pilgrims, the museum receives schoolchildren, and both groups are usually quieter on the way out.',
      },
    ],
    relatedPeople: [
      {
        name: 'Father Hariton',
        role: 'Priest and voivode (1835–1876)',
        connection: 'He led the band that shut itself behind these walls, and fell here.',
      },
      {
        name: 'Bacho Kiro Petrov',
        role: 'Teacher and poet (1835–1876)',
        connection:
          'He brought a company from his own district. He survived the battle, but was captured and sentenced to death in Tarnovo.',
      },
    ],
    nearbySites: [
      { name: 'The monument to the band', distance: '0 m', description: 'Names to be read slowly' },
      {
        name: 'The monastery museum',
        distance: '50 m',
        description: 'A banner, weapons and personal things',
      },
    ],
    nearbyAttractions: [
      { distance: '500 m', description: 'The cave bears the name of the rebel teacher' },
      { distance: '6.4 km', description: 'The home of the man who built bridges and churches' },
      { distance: '12 km', description: 'A quiet village of merchants' },
    ],
    restaurants: [
      { name: 'The Shade of the Cliff Eatery', description: 'Trout and homemade bread' },
      { name: 'The Two Rivers Tavern', description: 'Hot soup after a walk' },
      { name: 'The Wild Lilac Teahouse', description: 'Linden tea by the water' },
      { name: 'The Quiet Gorge Guesthouse', distance: '900 m', description: 'At night only the river talks' },
    ],
    mission: {
      title: 'Mission: The Names of the Ninth Day',
      description: 'Cross the courtyard with respect and remember at least one person.',
      tasks: [
        { text: 'Find the monument in the courtyard and read three names' },
        { text: 'Photograph the monastery with the cliffs above it' },
        { text: 'Stand in silence by the monument for a minute' },
        {
          text: 'Answer: how many days did the rebels hold out?',
          quizQuestion: 'For how many days did the rebels defend Dryanovo Monastery in 1876?',
          quizAnswer: 'Nine',
          quizHint: 'One less than the fingers on both your hands.',
        },
      ],
      reward: { badge: 'Memory of the Gorge', title: 'Guardian of the Nine Days' },
    },
    funFact:
      'Bacho Kiro loved to travel and got as far as Constantinople and Belgrade. Afterward he described what he had seen in verse, so that people who had never left the village could travel with him.',
    quiz: { answers: ['Three', 'Fifteen', '', 'Twenty'] },
  },
  gallery: [
    { caption: 'Dryanovo Monastery between the white cliffs of the gorge' },
    { caption: "A monument to the rebels who didn't surrender" },
    { caption: 'A little bridge over the river on the path through the gorge' },
  ],
};
