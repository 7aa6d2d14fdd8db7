import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Lovech was the capital of an invisible state, invented and built by Vasil Levski. From here went out the letters, the statute and the couriers of the committees, and the museum in the Varosha quarter keeps his saber and the documents with which he bound hundreds of people to one cause. What strikes you most is how young he was: the Apostle was in his early thirties when he planned freedom for all faiths and peoples.',
    admission: '4 leva (€2)',
  },
  content: {
    heroSubtitle: 'The secret capital behind wooden gates',
    fullDescription:
      'If in 1871 an Ottoman policeman had stopped a Lovech man and asked "Where is the capital?" the man would have said "Constantinople" and smiled to himself. Here, behind the gates of Varosha, Vasil Levski was putting together, person by person, a state that did not yet exist. The museum keeps his saber, his clothes and his handwriting. Look at the handwriting. It\'s small and compact, and not one letter is for show.',
    history: [
      {
        title: 'A committee under the eaves',
        text: 'On his second journey Levski gathered some Lovech men in a room and swore them in. There was no list on the wall, no banner. There was one man who remembered the names, and people who knew how to keep quiet.',
      },
      {
        title: 'Rules for everyone',
        text: 'Levski wrote a statute: who pays what, who obeys whom, what happens to a traitor. He set rules for himself too. The real news was that the leader could be punished as well.',
      },
      {
        title: 'The bridge under a roof',
        text: 'Master Kolyo Ficheto built a wooden bridge with shops over the Osam. Under the same roof people did their shopping and whispered news of the Apostle, who was gone by then. The present bridge repeats his idea.',
      },
      {
        title: 'War at home',
        text: "The town was liberated, lost and liberated again, and its people paid dearly. Some of Levski's letters and belongings survived because ordinary people hid them in walls, quilts and attics.",
      },
      {
        title: 'A museum in the neighborhood',
        year: 'The 1950s',
        text: 'A museum devoted to the Apostle opened in Varosha. Later it got a bigger building, but the place is the same: a few steps from the homes he slept in. For a long time their owners could tell no one that he had been there.',
      },
    ],
    relatedPeople: [
      {
        role: 'Apostle of Freedom (1837–1873)',
        quote: '"People????"',
        connection:
          'He made Lovech the center of his network. The word with the four question marks is from his pocket notebook.',
      },
      {
        name: 'Velichka Hashnova',
        role: 'Committee courier (19th century)',
        connection: 'She hid the Apostle and carried his letters without raising suspicion.',
      },
      {
        name: 'Nikola Sirkov',
        role: 'Companion of Levski (19th century)',
        connection:
          'It was at his home that Levski stayed most often. The house is not big, but there was room for a hiding place.',
      },
    ],
    nearbySites: [
      { name: 'The old Varosha quarter', distance: '0 m', description: 'Red eaves, yards and narrow steps' },
      { name: 'Lovech Fortress', distance: '400 m', description: 'Steep, but worth every bend' },
    ],
    nearbyAttractions: [
      {
        name: 'The covered bridge',
        distance: '600 m',
        description: "Bulgaria's only street over a river with a roof and shop windows",
      },
      { distance: '19 km', description: 'The inn of the last free night' },
      { distance: '24 km', description: 'A huge cave with openings in its ceiling' },
    ],
    restaurants: [
      { name: 'The False-Bottomed Chest Eatery', description: 'Under the beans there are more beans' },
      { name: 'The Ten Groschen and a Bow Tavern', description: 'Lovech meat stew for a bill that adds up' },
      { name: 'Signed in Cream Pastry Shop', description: 'Meringues, éclairs and sugar seals' },
      {
        name: "Somebody Else's Name Guesthouse",
        distance: '200 m',
        description: 'You may also book under a pseudonym',
      },
      {
        name: 'The Eaves over the Osam Hotel',
        distance: '700 m',
        description: 'Quiet rooms facing the river',
      },
    ],
    mission: {
      title: "Mission: The Apostle's Cipher",
      description: 'Become a trusted agent for an hour.',
      tasks: [
        { text: 'Look over the showcases and find a weapon that belonged to Levski' },
        { text: 'Photograph a street in Varosha or the monument to Levski' },
        { text: 'Invent a secret pseudonym and whisper it to one person only' },
        {
          text: 'Answer: with which pseudonym did Levski sign?',
          quizQuestion: 'Which secret pseudonym did Vasil Levski sign with?',
          quizAnswer: 'Aslan Dervishoglu',
          quizHint: 'The first word is Turkish for "lion."',
        },
      ],
      reward: { badge: 'Lovech Courier', title: 'Member of the Network' },
    },
    funFact:
      '"Aslan" is Turkish for lion, and so is "lev," the root of Levski, in Bulgarian. The Apostle hid his nickname in the pseudonym itself, right under the noses of the people hunting him.',
    quiz: { answers: ['Chardafon the Great', '', '', 'Panayot Hitov'] },
  },
  gallery: [
    { caption: 'The covered bridge that keeps Lovech dry over the river' },
    { caption: 'The monument to Vasil Levski above the town' },
    { caption: 'The rules of the secret organization, written for free people' },
  ],
};
