import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Batak is a name that in 1876 was heard in every capital of Europe. The museum tells without shouting how a hardworking Rhodope village rose, how thousands of its people were killed and how the reports of the American Januarius MacGahan shook the conscience of the world. Photographs, belongings and lists of names fill the halls. People talk quietly here, and afterward are silent for a long time.',
    admission: '4 leva (€2)',
  },
  content: {
    heroSubtitle: 'The name the world remembered',
    fullDescription:
      "Batak is a mountain town of woodcutters and builders whose name stood on Europe's front pages in 1876. The museum tells of the people before and after that spring: how they lived, why they rose and how the survivors built everything again. The visit is hard but necessary. With children, walk slowly and answer their questions honestly.",
    history: [
      {
        title: 'A village of woodcutters and craftsmen',
        year: '19th century',
        text: 'The people of Batak lived by the forest. They sawed boards, built bridges and houses and carted timber as far as Thrace. They had a fine school, a big stone church and the confidence of people who can do everything with their hands.',
      },
      {
        year: 'April 1876',
        text: 'The village rose together with the rest of the Fourth Revolutionary District. It was led by the voivode Petar Goranov and the local elders. For a few days Batak was free, posted sentries on the hills and waited for help that did not come.',
      },
      {
        title: 'Sveta Nedelya Church',
        year: 'May 1876',
        text: 'The bashi-bazouks, irregular Ottoman troops, surrounded the village. The last refuge of hundreds of people was the stone church, whose walls held long, but not to the end. Today it is a few minutes from the museum, and no words are needed there.',
      },
      {
        title: 'The world finds out',
        year: 'Summer 1876',
        text: 'Journalists and diplomats reached Batak and described what they saw. The newspapers reprinted their accounts, thousands filled the squares in England, and Europe began to ask why the Bulgarians had no state of their own.',
      },
      {
        title: 'Life afterward',
        year: 'Today',
        text: 'The survivors came back and built anew. In the museum saws, costumes and cradles stand beside the weapons and banners, for the memory of Batak is also the memory of people who chose to stay and live.',
      },
    ],
    relatedPeople: [
      {
        name: 'Petar Goranov',
        role: 'Voivode of rebel Batak',
        connection: 'He organized the defense of the village in April and May 1876.',
      },
      {
        name: 'Januarius MacGahan',
        role: 'American journalist (1844–1878)',
        quote: '"Since my letter of yesterday I have supped full of horrors."',
        connection: 'He arrived in Batak in the summer of 1876, and his reports went around the world.',
      },
      {
        name: 'Eugene Schuyler',
        role: 'American diplomat (1840–1890)',
        connection:
          'He investigated the events on the spot, and his report confirmed what the journalists had written.',
      },
      {
        role: 'Writer (1850–1921)',
        quote: '"I\'m from Batak, uncle. Do you know Batak?"',
        connection: 'He tells of the tragedy in the voice of a child left alone.',
      },
    ],
    nearbySites: [
      { distance: '150 m', description: 'The last refuge of the people of Batak' },
      { distance: '900 m', description: 'A monument to rebels and partisans' },
    ],
    nearbyAttractions: [
      { name: 'Batak Reservoir', distance: '7 km', description: 'Quiet bays in a pine forest' },
      { distance: '12 km', description: 'A small white cave near Peshtera' },
      { distance: '15 km', description: 'The fortress named after a dove' },
      { distance: '22 km', description: 'The town of the master builders' },
      {
        name: 'Golyam Beglik Reservoir',
        distance: '25 km',
        description: 'A mountain lake the color of the sky',
      },
    ],
    restaurants: [
      { name: 'The Waiting Boat Eatery', description: 'Fish and patatnik (potato pie) by the water' },
      { name: 'The Mossy Cap Tavern', description: 'Klin (savory pie) with rice and forest mushrooms' },
      { name: 'The Shade for All Grill', description: 'Tables under the spruces' },
      { name: 'The Blueberries and a Cloud Pastry Shop', description: 'Forest fruit preserve' },
      {
        name: 'The Mist with a Balcony Hotel',
        distance: '8 km',
        description: 'A view of the reservoir, once it lifts',
      },
      {
        name: 'The Seven Spruces and a Swing Guesthouse',
        distance: '500 m',
        description: 'A yard with a view of the mountains',
      },
      {
        name: 'The Pinecone and Son Hotel',
        distance: '6 km',
        description: 'Rooms in the middle of a pine forest',
      },
    ],
    mission: {
      title: 'Mission: The Voice of Batak',
      description: 'Hear the story to the end and tell it to someone else.',
      tasks: [
        { text: 'Enter the museum and read at least five of the names of the dead' },
        { text: 'Photograph the old cannon in the museum' },
        { text: 'Walk from the museum to Sveta Nedelya Church' },
        {
          text: 'Answer: which journalist told the world about Batak?',
          quizQuestion: 'Which journalist described what he saw in Batak for the "Daily News"?',
          quizAnswer: 'MacGahan',
          quizHint: 'He was American, and his surname begins with "Mac."',
        },
      ],
      reward: { badge: 'A Voice for Batak' },
    },
    funFact:
      'The news of Batak also reached a student in England, Oscar Wilde. He wrote a sonnet on the Christians killed in Bulgaria, years before he became world-famous.',
    quiz: { answers: ['Gladstone', 'Schuyler', 'Garibaldi'] },
  },
  gallery: [
    { caption: 'An old cannon from the time of the uprising' },
    { caption: 'The museum foyer — the first step into the story' },
    { caption: "The rebels' banners one floor up" },
    { caption: 'A mural of the April Uprising in Batak' },
    { caption: 'A statue and a showcase with belongings of the people of Batak' },
    { caption: 'A chopping block and an axe from the time of the uprising' },
  ],
};
