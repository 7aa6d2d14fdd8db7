import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'The young teacher Rayna Popgeorgieva sewed the banner of the uprising, with a lion and the words "Freedom or Death." She was twenty when she waved it on horseback through Panagyurishte, and since then everybody has called her Rayna Knyaginya, Rayna the Princess. The house keeps her room, her needlework and the story of prison and of the years after it. Every year people bring her flowers here.',
    admission: '5 leva (€2.50)',
    tips: 'Look for the copy of the banner with the lion. The History Museum with the gold treasure is a few minutes away on foot.',
  },
  content: {
    heroSubtitle: 'A needle, a thread and a horse',
    fullDescription:
      'The banner of the April Uprising was sewn by a girl who at twenty was already a teacher and knew what she was risking. Her sewing basket, her portrait and the memory of that spring are in this house in Panagyurishte. Beside it today flies a copy of the banner: green, with a yellow lion standing on a foreign crescent. Look at the stitching closely. History is sometimes made with a needle and a lot of patience.',
    history: [
      {
        title: "A priest's daughter",
        text: 'Rayna was born in a home where people read. She finished school in Stara Zagora and at eighteen was already teaching others. In those days a girl with a book was a rarity, and a woman teacher in charge of twenty rascals an even greater one.',
      },
      {
        title: 'A secret order',
        year: 'April 1876',
        text: 'Benkovski wanted a banner, and quickly. Green cloth, yellow letters, a lion on a crescent. Rayna sewed for days on end and kept silent before everyone who was not to know. Every stitch could have cost her life.',
      },
      {
        title: 'The rider with the lion',
        year: '22 April 1876',
        text: 'The procession set off through the town, and at its head rode she, with a real saber and the banner she had sewn. The crowd saw the horse and her hair, and someone called out "princess." The nickname outran the news of the uprising.',
      },
      {
        title: 'The price',
        year: 'Summer 1876',
        text: 'Her father was killed. Rayna was captured, beaten and imprisoned in Plovdiv. She was saved by people from foreign countries who had heard what happened and spoke up for her. There are years she said little about.',
      },
      {
        title: 'Hands for new life',
        year: '19th–20th century',
        text: 'In Moscow she learned to help at births. She came back and welcomed hundreds of babies, and raised her own children too. In 1901 Panagyurishte wanted a banner again, and she sat down to sew once more.',
      },
    ],
    relatedPeople: [
      {
        name: 'Rayna Popgeorgieva',
        role: 'Teacher and midwife (1856–1917)',
        connection: 'She lived in this house, and in it she sewed the banner she would be remembered for.',
      },
      {
        name: 'Georgi Futekov',
        role: "Priest and Rayna's father",
        connection: 'He helped the uprising and was killed after its defeat.',
      },
      {
        role: 'Revolutionary (1843–1876)',
        connection: 'He ordered the banner and led the horsemen among whom it was waved.',
      },
    ],
    nearbySites: [
      { distance: '200 m', description: 'The gold vessels and the memory of the free days' },
      {
        name: 'The grave of Rayna Knyaginya',
        distance: '0 m',
        description: 'In the yard of the home she loved',
      },
    ],
    nearbyAttractions: [
      { distance: '9 km', description: 'The forest meadow of the oath' },
      { distance: '15 km', description: 'A town of roses and hot springs' },
      { distance: '27 km', description: 'The letter that set out from another gate' },
    ],
    restaurants: [
      { name: 'The Thimble of Broth Eatery', description: 'A small plate, a big ladle' },
      { name: 'The Green Cloth Tavern', description: 'Panagyurishte stew under the awning' },
      { name: 'The Stitch for Beauty Pastry Shop', description: 'Triguni (walnut pastries) and lemonade' },
      {
        name: 'The Ball of Yarn in the Window Guesthouse',
        distance: '250 m',
        description: 'Handwoven rugs in every room',
      },
    ],
    mission: {
      title: 'Mission: The Thread of Freedom',
      description: 'Follow how a piece of cloth becomes a banner.',
      tasks: [
        { text: 'Look around the house and find the banner with the lion' },
        { text: 'Photograph a banner or portrait connected with Rayna' },
        { text: 'Read the words on the banner and say them in a low voice' },
        {
          text: 'Answer: which animal is on the banner?',
          quizQuestion: 'Which animal did Rayna Knyaginya sew on the banner?',
          quizAnswer: 'A lion',
          quizHint: "It has a mane and is still on Bulgaria's coat of arms.",
        },
      ],
      reward: { badge: 'Princess of Panagyurishte', title: 'Keeper of the Banner' },
    },
    funFact:
      "Rayna wasn't of princely blood. People called her princess when they saw her on horseback with the banner in her hand, and in history the nickname took the place of her surname.",
    quiz: { answers: ['', 'A wolf', 'A falcon', 'An eagle'] },
  },
  gallery: [
    { caption: 'The house in Panagyurishte where Rayna Knyaginya was born' },
    { caption: 'A green banner like the one Rayna sewed in secret' },
    { caption: 'A horse ready to lead the procession through town' },
  ],
};
