import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      "The great canvas in the Pleven Panorama is 115 meters long and wraps the visitor in the third assault on the town. In front of it there is real earth, cannons and broken wheels, and the eye can't find where the object ends and the paint begins. It opened in December 1977, a hundred years after the town was liberated. You stand in the middle and the battle is everywhere, without sound and without end.",
    workingHours: 'Summer: 09:00–18:00 (daily), Winter: 09:00–17:00 (Tue–Sun)',
    admission: '10 leva (€5), 4 leva (€2) students',
    tips: 'Stand in one spot and turn slowly, without hurrying to the exit. Skobelev Park around it is on the battlefield itself.',
  },
  content: {
    heroSubtitle: 'The battlefield under one roof',
    fullDescription:
      'You climb some stairs, put your head out and find yourself in the middle of 11 September 1877. The Pleven Panorama has no corners for the eye to rest in: everywhere there is smoke, horses and people running. The artists painted not the victory but one of the bloodiest days before it. Afterward go out, onto the grass of Skobelev Park. The same place, the same sky, and how quiet.',
    history: [
      {
        title: 'The day in the picture',
        year: '11 September 1877',
        text: 'The third assault began in rain and fog. General Skobelev took two redoubts on this very hill, held them for a day and a night and was left without support. On the evening after the battle there were no victors, only wounded men.',
      },
      {
        title: 'A park instead of trenches',
        text: 'Thirty years after the war the field was turned into a park. The cannons were lined up, the trenches grew over with grass, and the bones of the fallen were laid to rest with honor. The people of Pleven still come here to stroll with baby carriages.',
      },
      {
        title: 'Thirteen artists and one canvas',
        text: 'Bulgarians and Russians painted together, up on a tall scaffold. They checked the uniforms, the redoubts and even the fog against the accounts of people who had been there. In the end they hid the seams, so that the picture has neither beginning nor end.',
      },
      {
        title: 'A hundred years later',
        year: '10 December 1977',
        text: "The Panorama opened its doors exactly on the anniversary of the town's liberation. The building looks like rings tightened one over another: it recalls the three assaults and the siege that decided everything in the end.",
      },
      {
        title: 'Where does the earth end?',
        year: 'Today',
        text: "Between the platform and the canvas there is real soil, with broken wheels, packs and weapons. The border is disguised so cunningly that children circle the platform several times. If you find it, don't tell those after you.",
      },
    ],
    relatedPeople: [
      {
        name: 'Nikolai Ovechkin',
        role: 'Painter',
        connection:
          'He led the group that painted the panorama and saw to it that thirteen different brushes looked like one.',
      },
      {
        name: 'Mikhail Skobelev',
        role: 'Russian general (1843–1882)',
        connection:
          'At the center of the canvas is his attack. The battle you see was fought on the hill under the building.',
      },
    ],
    nearbySites: [
      { name: 'The diorama', distance: '0 m', description: 'The last day of the siege in a hall of its own' },
      {
        name: 'Skobelev Park',
        distance: '50 m',
        description: 'Cannons and shady paths over the old trenches',
      },
    ],
    nearbyAttractions: [
      { distance: '2 km', description: 'The quiet church in the heart of the town' },
      { distance: '1.5 km', description: 'The story of the whole region in the old barracks' },
      { name: 'Kaylaka Park', distance: '4 km', description: 'Sheer cliffs, boats and wide meadows' },
    ],
    restaurants: [
      { name: 'The Canvas Ran Out, restaurant', description: 'Home cooking at tables in a circle' },
      { name: 'The Besieged Pot Eatery', description: 'Pleven dishes that nobody surrenders' },
      { name: 'The Horizon with Froth Café', description: 'A small coffee after a big canvas' },
      { name: 'The Quiet Redoubt Hotel', description: 'Thick walls and peaceful dreams' },
    ],
    mission: {
      title: 'Mission: The Line between Earth and Paint',
      description: 'Find the place where the picture deceives you.',
      tasks: [
        { text: 'Turn slowly in a circle on the platform and find the sun, or the smoke that hides it' },
        { text: 'Photograph the panorama building from outside' },
        { text: 'Point out an object in front of the canvas that looks half real and half painted' },
        {
          text: 'Answer: which assault is on the great canvas?',
          quizQuestion: 'Which of the three assaults on Pleven is painted on the great canvas?',
          quizAnswer: 'The third',
          quizHint: 'After the second and before the siege.',
        },
      ],
      reward: { badge: 'Eyewitness', title: 'Keeper of the Horizon' },
    },
    funFact:
      'Stretched out in a straight line, the great canvas is longer than a football field and as tall as a five-story house.',
    quiz: { answers: ['', 'The first', 'The second', 'None of them'] },
  },
  gallery: [
    { caption: 'The Pleven Panorama on the hill of the redoubts' },
    { caption: 'A cannon in the park where there once were trenches' },
    { caption: "A soldier's drum that fell silent after the siege" },
  ],
};
