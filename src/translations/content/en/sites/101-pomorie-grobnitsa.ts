import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'The burial mound near Pomorie hides a room that looks like a huge stone mushroom. In the middle rises a hollow column, and the vault opens out from it like an umbrella and comes down to the round wall. The tomb is from Roman times, probably the 2nd or 3rd century, and no other like it is known in the Balkans. A long walled corridor takes you to it, from the field straight under the mound.',
    admission: '4 leva (€2)',
    tips: 'The mound is a few kilometers west of the town, by the road to Burgas. Inside it is cool and half dark: wait a minute for your eyes to get used to it.',
  },
  content: {
    heroSubtitle: 'A stone tree under a grassy mound',
    fullDescription:
      "From outside it is a hillock in a field, and cars pass it without slowing down. Inside, the corridor brings you to a round room, and in the middle of it a column grows and spreads into the ceiling like a tree with a single crown. Who thought of this we don't know. He must have spent a long time explaining it to the masons.",
    history: [
      {
        title: 'A last home for a rich family',
        year: '2nd–3rd century',
        text: 'By the Roman city of Anchialos someone ordered a tomb unlike all the others around. Stone, brick and mortar were laid in a circle, and a mound was heaped on top. The name of the family has not reached us.',
      },
      {
        title: 'The master of the curved brick',
        text: 'The vault does not simply rest on the column; it opens out from it and comes down to the wall. Each row has to hold the next. If you have ever built a tower of blocks, you know how hard it is to make a ceiling obey.',
      },
      {
        title: 'A room where no one is alone',
        text: 'In the round wall there are five niches. They probably held urns with the ashes of the family and gifts for them. Instead of separate graves the family made itself one shared room.',
      },
      {
        title: 'A shelter and a secret',
        year: 'The centuries that followed',
        text: 'The tomb was opened, robbed and used for all kinds of things. But the column bore it all. People forgot who had built it, and the grass on top went on growing.',
      },
      {
        title: 'Light along the corridor',
        text: 'Archaeologists studied and strengthened the building, then opened it to guests. Now you walk the corridor without a flashlight and see the vault to the last brick.',
      },
    ],
    relatedPeople: [
      {
        name: 'The unknown architect',
        role: 'Builder of Roman times (2nd–3rd century)',
        connection: 'He invented a vault that engineers still admire.',
      },
    ],
    nearbySites: [
      { name: 'The domed hall', distance: '25 m', description: 'Walk around the column and look up' },
      { name: 'The mound', distance: '0 m', description: 'From outside nobody would guess' },
    ],
    nearbyAttractions: [
      { distance: '3.5 km', description: 'White heaps of sun and sea' },
      { distance: '3.7 km', description: 'Birds in a salty mirror' },
      { distance: '20 km', description: 'A town with a church at every turn' },
    ],
    restaurants: [
      { name: 'The Stone Mushroom Eatery', description: 'There are real ones too, stewed in butter' },
      { name: 'The Mound Smells of Kebapche, grill', description: 'Only beside it, not inside' },
      { name: 'The Umbrella without Rain Café', description: 'Iced coffee by the highway' },
      {
        name: 'Anchialos under the Quilt Hotel',
        distance: '4 km',
        description: 'Sea air after the underground kind',
      },
    ],
    mission: {
      title: 'Mission: Under the Stone Umbrella',
      description: 'Go into the hill and find what holds it up.',
      tasks: [
        { text: 'Walk down the corridor and count your steps' },
        { text: 'Photograph the entrance to the mound from outside' },
        { text: 'Walk around the column and find all the niches in the wall' },
        {
          text: 'Answer: what holds up the vault in the middle?',
          quizQuestion: 'What holds up the vault in the middle of the Pomorie tomb?',
          quizAnswer: 'A column',
          quizHint: 'The temples of Greece have many of them.',
        },
      ],
      reward: { badge: 'Stone Umbrella', title: 'Friend of the Mound' },
    },
    funFact:
      'The central column is hollow and as wide as a tiny room. Up its inner wall wound a stone staircase, all the way to the top of the mound. Who climbed it and why, nobody wrote down.',
    quiz: { answers: ['', 'A statue of a god', 'A wooden beam', 'Four arches'] },
  },
  gallery: [
    { caption: 'The dome of the ancient tomb near Pomorie' },
    { caption: 'The mound that hides the stone hall from the road' },
    { caption: 'A clay vessel of the kind left in the niches in memory' },
  ],
};
