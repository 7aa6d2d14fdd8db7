import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      "Only a narrow spit of sand divides Lake Pomorie from the sea, and its water is saltier than the sea's. So it is home to brine shrimp and algae, and they attract thousands of birds on the Via Pontica flyway. Stilts and avocets wade in the shallows, and Sandwich terns nest on artificial islets. The black mud from the bottom has been known for its healing power for centuries.",
    workingHours: 'Open all year',
    admission: 'Visitor center: 3 leva (€1.50)',
  },
  content: {
    heroSubtitle: 'A salty mirror for thousands of birds',
    fullDescription:
      'On one side of the narrow strip waves roar; on the other the water hardly stirs. In it stand birds with legs so long that they look drawn by a child. They come for the tiny shrimp and for the quiet. Take binoculars and stay by the path: here the most interesting part begins when you stop.',
    history: [
      {
        title: 'The sea makes itself a room',
        year: 'Thousands of years ago',
        text: 'The waves piled up sand and slowly cut off part of the bay. The water left behind evaporated and grew saltier and saltier. For most fish it is too much, for the small reddish shrimp just right.',
      },
      {
        title: 'Mud with a good name',
        year: 'Antiquity',
        text: 'The people of ancient Anchialos already knew the black mud and used it for aches. It forms slowly, from fine clay and the remains of algae and tiny shrimp. Modern doctors still prescribe it.',
      },
      {
        title: 'A highway with wings',
        text: 'Twice a year the Via Pontica runs above the shore, the route birds take to Africa and back. Storks, pelicans and marsh birds stop at the lake the way we stop at a gas station.',
      },
      {
        title: 'Islands made to order',
        year: 'The 2000s',
        text: 'Conservationists and volunteers built low islets for the Sandwich terns. The birds inspected them, approved and moved in. Since then there is more noise here in May than in a schoolyard.',
      },
      {
        title: 'A lake with an international passport',
        text: 'The lake joined the list of wetlands of international importance. That changes nothing for the avocet looking for breakfast, but a lot for the people who decide what gets built around it.',
      },
    ],
    relatedPeople: [
      {
        name: 'The guardians of the terns',
        role: 'Ornithologists and volunteers',
        connection:
          'They repair the islets every year, count the nests and protect them from uninvited guests.',
      },
    ],
    nearbySites: [
      {
        name: 'The visitor center',
        distance: '0 m',
        description: 'See the birds up close without scaring them',
      },
      { name: 'The sand spit', distance: '2 km', description: 'Sea on the left, lake on the right' },
    ],
    nearbyAttractions: [
      { distance: '200 m', description: 'What remains when the water leaves' },
      { distance: '3.7 km', description: 'An underground hall in the middle of a field' },
      { distance: '18 km', description: 'The gulls there have a view of churches' },
    ],
    restaurants: [
      { name: 'The Avocet Eats Soup, eatery', description: 'With a curved spoon' },
      { name: 'The One-Legged Bird Café', description: 'There are chairs too' },
      { name: 'The Pink Feather Pastry Shop', description: 'Raspberry ice cream by the water' },
      { name: 'The Sleeping Via Pontica Guesthouse', distance: '900 m', description: 'Storks wake you up' },
    ],
    mission: {
      title: 'Mission: The Invisible Observer',
      description: 'Try to see the birds before they see you.',
      tasks: [
        { text: 'Find a long-legged bird and say what it does with its beak' },
        { text: 'Photograph the lake from the path' },
        { text: 'Stand still for two minutes and count the different birds' },
        {
          text: 'Answer: is the water saltier than the sea?',
          quizQuestion: 'What is the water in Lake Pomorie like compared with the sea?',
          quizAnswer: 'Saltier',
          quizHint: 'The sun takes the water, but not the salt.',
        },
      ],
      reward: { badge: 'Quiet Binoculars', title: 'Friend of the Terns' },
    },
    funFact:
      'The stilt has some of the longest legs among birds for the size of its body. When it sits down to brood, it folds them back like a deck chair.',
    quiz: { answers: ['Less salty', 'Just as salty', 'Quite fresh'] },
  },
  gallery: [
    { caption: 'Lake Pomorie — a mirror right by the sea' },
    { caption: 'A stilt on its long pink legs' },
    { caption: 'Sandwich terns above the nesting colony' },
    { caption: 'The wooden lookout by the reeds' },
    { caption: 'Pelicans resting on their way along the Via Pontica' },
    { caption: 'Sunset over the shallow salt water' },
  ],
};
