import type { PlaceTexts } from '../language';

export const texts: PlaceTexts = {
  details: {
    'b1b2c3d4-0001-4000-8000-000000000001': {
      name_bg: 'Vasil Levski House Museum',
      description_bg:
        'This is the house where Vasil Levski was born, the man people call the Apostle of Freedom. Here in Karlovo he came into the world on 18 July 1837.',
      title: ['The Apostle', 'of Freedom'],
      meet: 'Meet Levski in AR!',
      ask: 'Ask Vasil Levski about this place',
      stories: [
        {
          title: 'The birth of the Apostle',
          content:
            "In the summer of 1837 Vasil was born in the house of Ivan and Gina Kunchev in Karlovo. His father dyed braid, and his mother kept the home and taught the children hard work and keeping their word.\n\nThe father died early, and the family grew poor. The boy went to live with his uncle, studied for the priesthood and became a monk called Ignatius. He sang so beautifully that people came to church just to hear him.\n\nBut a cassock wasn't enough for a man who wanted to see his people free. In 1862 the deacon set out for Belgrade, joined Rakovski's Legion and came back with a new name: Levski.",
          era: 'The Revival (1837–1873)',
        },
        {
          content:
            'Levski understood that freedom wouldn\'t come from outside unless the people inside were ready for it. So he traveled from town to village under false names, founded secret committees and joined them into one organization with its center in Lovech.\n\n"If I win, I win for a whole people — if I lose, I lose only myself."',
          era: 'The Revival (1869–1872)',
        },
      ],
      fun_facts_bg: [
        'The name Levski comes from the word for lion; his comrades in the Belgrade Legion gave it to him.',
        'Levski carried a little notebook in which he wrote down even the smallest expense, and the notebook still exists.',
        "The chapel beside the house keeps a lock of the Apostle's hair.",
      ],
      food: [{ name: 'Old Pear Tavern' }, { name: 'Bulgaria Restaurant' }],
      sights: ['Botev House Museum', 'Suchurum Waterfall'],
      stamps: [{ name: 'Levski' }, { name: 'Botev' }, { name: 'Vazov' }],
    },
  },
  heroes: {
    levski: { quote: '"If I win — I win for a whole people.\nIf I lose — I lose only myself."' },
    botev: { quote: '"He who falls in battle for freedom\ndoes not die…"' },
    vazov: {
      quote: '"Dear fatherland, how beautiful you are!\nHow wondrously your endless sky is blue!"',
    },
  },
  ladder: [
    {
      description_bg: 'The first step toward knowing the Apostle.',
      requirements_bg: ['Read the short story', 'Look at 3 photos', 'Watch a short video (1 min)'],
    },
    {
      name_bg: 'Explorer of Karlovo',
      description_bg: "You begin to follow in Levski's footsteps.",
      requirements_bg: ['Look at the AR objects', 'Answer 2 questions', 'Look at the map of the town'],
    },
    {
      name_bg: 'Follower of the Apostle',
      description_bg: "You already know the Apostle's mission.",
      requirements_bg: ['Solve a history quiz', 'Find 3 hidden facts', 'Unlock Levski in AR'],
    },
    {
      description_bg: 'The spirit of freedom lives in you.',
      requirements_bg: ["Walk Levski's path on the map", 'Visit 2 more sites'],
    },
    {
      description_bg: "Congratulations! You have unlocked the Apostle's legacy.",
      requirements_bg: ['Gather all the knowledge', 'Pass the final test', 'Start the AR scene with Levski'],
    },
  ],
  earning: [
    { text: 'Check in on site' },
    { text: 'Read a story' },
    { text: 'Look at photos' },
    { text: 'Watch a video' },
    { text: 'Answer a question' },
    { text: 'AR scene' },
    { text: 'Visit a related site' },
  ],
};
