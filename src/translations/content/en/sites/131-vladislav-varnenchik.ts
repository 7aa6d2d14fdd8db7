import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      "On 10 November 1444 the twenty-year-old King Vladislav III Jagiello galloped at the sultan's camp near Varna and didn't come back. His mausoleum is built into a Thracian mound in a quiet park, and in it a stone knight lies on an empty tomb, for the king's body was never found. The museum next to it has armor, banners and a map of the battle that shows how close they came to winning.",
    workingHours: '10:00–17:00 (Tue–Sun)',
    admission: '6 leva (€3)',
    tips: 'Walk up both mounds: the battle is easiest to understand from above. The park is shady and pleasant for children, and the battle is commemorated every autumn.',
  },
  content: {
    heroSubtitle: 'The park guards a knight without a grave',
    fullDescription:
      'Two rulers, one wide plain and a day that decided the fate of the Balkans. Today trees grow in the same place, and children climb the grassy mounds to see more. The swords in the museum look too heavy for people. They were carried by boys barely out of high school.',
    history: [
      {
        title: 'A march to the sea',
        year: 'Autumn 1444',
        text: 'An army of Poles, Hungarians, Czechs, Bulgarians and many other peoples set out for Varna. It was expecting ships and help. Instead it learned that Sultan Murad II had already crossed the straits with a huge army.',
      },
      {
        title: 'The king does not wait',
        year: '10 November 1444',
        text: "The battle hung in the balance. The seasoned János Hunyadi advised them to hold the line, but Vladislav saw the sultan's tent and led his knights straight at it. His horse went down, then he did.",
      },
      {
        title: 'The king who supposedly survived',
        text: 'His body was never found, although the story goes that it would have been easy to recognize: the king had six toes on one foot. Rumors went around Europe that he was alive and hiding as a hermit on a distant island. People found it easier to believe in a legend than in an empty throne.',
      },
      {
        title: 'A tomb in a Thracian mound',
        text: 'The people of Varna built a symbolic mausoleum and set it into a much older burial mound. So a Thracian noble whose name no one knows got a Polish king for a neighbor.',
      },
      {
        title: 'Enemies in one showcase',
        text: 'The museum shows armor, weapons and banners linked with both armies. In this room they stand calmly side by side. Sometimes history does manage to reconcile people, if a few centuries late.',
      },
    ],
    relatedPeople: [
      {
        name: 'Vladislav III Jagiello',
        role: 'King of Poland and Hungary (1424–1444)',
        connection: 'He fell beside these mounds. That is why history calls him Warneńczyk.',
      },
      {
        name: 'János Hunyadi',
        role: 'Hungarian commander (15th century)',
        connection:
          'He led the campaign together with the king and managed to get part of the army out after the defeat.',
      },
    ],
    nearbySites: [
      { name: 'The mausoleum', distance: '0 m', description: 'A stone knight in the old mound' },
      { name: 'The museum of the battle', distance: '100 m', description: 'Helmets, swords and a big map' },
    ],
    nearbyAttractions: [
      { distance: '4.9 km', description: 'Gold older than any king' },
      { distance: '5.8 km', description: 'The city baths of Odessos' },
      { distance: '19 km', description: 'Stone columns in the middle of the sand' },
    ],
    restaurants: [
      { name: 'The Helmet of Soup Eatery', description: 'A big bowl, no iron' },
      { name: 'The Royal Baggage Train Restaurant', description: 'Roasts, bread and vegetables' },
      { name: 'The Mound with Cream Café', description: 'Coffee under the trees' },
      {
        name: 'The Knight Took Off His Boots, hotel',
        distance: '1.2 km',
        description: 'Soft beds after a long march',
      },
    ],
    mission: {
      title: "Mission: The King's Decision",
      description: 'Look at the field and decide what you would have advised.',
      tasks: [
        { text: 'Find the stone knight in the mound and guess his age from his face' },
        { text: "Photograph Vladislav's mausoleum" },
        { text: 'Look at the map of the battle and show where the knights started from' },
        {
          text: 'Answer: how old was the king?',
          quizQuestion: 'How old was King Vladislav in the Battle of Varna?',
          quizAnswer: 'Twenty',
          quizHint: 'Two times ten.',
        },
      ],
      reward: { badge: 'Faithful Shield', title: 'Knight of Varna' },
    },
    funFact:
      'The Polish nickname "Warneńczyk" means a man from Varna. Vladislav spent only a few days near the city and has been a local ever since.',
    quiz: { answers: ['Twelve', '', 'Thirty-five', 'Fifty'] },
  },
  gallery: [
    { caption: "King Vladislav's mausoleum, built into a Thracian mound" },
    { caption: 'A white horse on the grassy field where the king fell' },
    { caption: 'A banner from the hall where the two armies stand in peace' },
  ],
};
