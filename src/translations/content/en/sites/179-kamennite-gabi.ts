import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  content: {
    heroSubtitle: 'Mushrooms that need no basket',
    fullDescription:
      "In a field near the village of Beli Plast mushrooms taller than a person have come up. Their stems are pink, their caps greenish, and they taste of volcano. Wind and rain carved away the soft rock below and left the hard rock on top. They're at their best after rain, when the stone looks quite fresh.",
    history: [
      {
        title: 'The ash settles',
        year: 'About 30 million years ago',
        text: 'Volcanoes poured ash into a shallow sea. Layer upon layer, now softer, now harder. The upper one has volcanic glass in it, and that is why it would hold out longest.',
      },
      {
        title: "The charcoal burner's daughters",
        year: 'Legend',
        text: "The story goes that robbers chased the four daughters of Raduil, a charcoal burner. The girls spooked the chief's horse, and he fell. When another of the gang caught up with them, they turned into stone mushrooms, and he into a black rock.",
      },
      {
        title: 'Only the wind may carve',
        year: 'Since 1974',
        text: 'The rocks were declared a natural landmark. Since then no one may chip, scratch or climb them. Rare birds can be seen around them too, among them the Egyptian vulture.',
      },
    ],
    relatedPeople: [
      {
        role: 'Heroines of the old story',
        connection: 'Daughters of Raduil the charcoal burner. Even in stone they stand side by side.',
      },
    ],
    nearbySites: [
      { name: 'The mushroom field', distance: '0 m', description: 'Four big ones and a few shy ones' },
      { name: 'The rocky slope', distance: '200 m', description: 'Nests and hollows in the soft ash' },
    ],
    nearbyAttractions: [
      { distance: '9 km', description: 'A city growing out of the rock' },
      { distance: '16 km', description: 'A wedding that never broke up' },
    ],
    restaurants: [
      { name: 'The Mushroom Refuses Sauce, eatery', distance: '7 km', description: 'Porcini, but real ones' },
      { name: 'The Butter for Stone Bread Tavern', description: 'Katmi (thick pancakes) and honey' },
      { name: 'The Cap on a Pink Leg Teahouse', description: 'Herbal tea' },
      { name: 'The Falcon Does Not Pay, guesthouse', description: 'A terrace facing the hills' },
    ],
    mission: {
      title: 'Mission: Mushroom Picker Without a Knife',
      description: 'Nothing is picked. Everything is looked at.',
      tasks: [
        { text: 'Stand under a cap and check whether it gives shade' },
        { text: 'Photograph a whole stone mushroom, from foot to cap' },
        { text: 'Find at least three colors in one stone' },
        {
          text: "Explain why the cap hasn't fallen off",
          quizQuestion: 'Why are the caps of the stone mushrooms wider than their stems?',
          quizAnswer: 'Their rock is harder',
          quizHint: 'The wind eats the soft parts first.',
        },
      ],
      reward: { badge: 'Botanist of Stone', title: 'Fifth in the Row' },
    },
    funFact:
      "The pink and green come from minerals in the volcanic ash. Some thirty million years ago there was a sea here and fire, and clearly the two didn't get on.",
    quiz: {
      answers: ['', 'Snow used to pile up there', 'People carved the stems', 'The caps fell from above'],
    },
  },
  gallery: [
    { caption: 'The Stone Mushrooms near the village of Beli Plast' },
    { caption: 'At sunset the pink stems flare up red' },
    { caption: 'Sheep on the field, as if out to pick mushrooms' },
  ],
};
