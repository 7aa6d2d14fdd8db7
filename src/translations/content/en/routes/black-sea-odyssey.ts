import type { RouteTexts } from '../../language';

export const texts: RouteTexts = {
  description:
    'Fourteen stops on the coast and close to it: Thracians, sailors, mosaics, pelicans and salt around every bend.',
  outcome: 'Title "Sea Wolf"',
  stages: [
    {
      subtitle: 'A Thracian sanctuary',
      description:
        'Huge stones lie in the forest above the sea as if someone had arranged them and forgotten to say why. One looks like a bed, another balances on just two points, and a third tells the time as soon as the sun is up.',
      keyFacts: [
        'Archaeologists have worked here since the start of this century',
        'The biggest stones weigh tens of tons',
        'Before that the place lay in a closed hunting ground',
        'The mouth of the Ropotamo is close by',
      ],
      interactiveIdeas: ['AR: sunrise among the stones', 'Put the stones in order'],
    },
    {
      subtitle: 'The river of white lilies',
      description:
        'The boat goes slowly, for there is no reason to hurry. Lianas hang on both sides, turtles warm themselves on the logs, and at Arkutino the water lilies open their flowers in the morning.',
      keyFacts: [
        'The Ropotamo rises in Strandzha and flows into the sea',
        'The woods by the river have creepers like a jungle',
        'Off the shore lies St. Thomas Island, overgrown with cacti',
        'The reserve protects sea eagles too',
      ],
      interactiveIdeas: ['The sounds of the river', 'Quiz: who lives in Arkutino?'],
    },
    {
      title: 'Archaeological Museum — Sozopol',
      subtitle: 'Apollonia Pontica',
      description:
        'Before Sozopol there was Apollonia, a city of Greek seafarers with an enormous bronze statue of Apollo. The Romans carried it off as a trophy, but the amphorae, anchors and painted vases stayed on the seabed and in the ground until the museum gathered them.',
      keyFacts: [
        'The city was founded at the end of the 7th century BC',
        'The statue of Apollo stood about thirteen meters tall',
        'The stone anchors are among the oldest exhibits',
        'Relics linked to John the Baptist were found on the island nearby',
      ],
      interactiveIdeas: ['Dive for an amphora'],
    },
    {
      subtitle: 'The town of forty churches',
      description:
        'Nesebar is a peninsula where almost every step takes you from one century to another. Tradition gives it forty churches. Count them if you can: some have no roof, others no walls, and one stands at the very end, right by the waves.',
      keyFacts: [
        'Its old name is Mesembria',
        'On the UNESCO list since 1983',
        'Rows of red brick adorn the church of Christ Pantocrator',
        'A narrow isthmus ties it to the shore',
      ],
      interactiveIdeas: ['AR: the church of St. Sophia with its roof on', 'Find the old windmill'],
    },
    {
      subtitle: 'The white craft of Pomorie',
      description:
        'The museum stands among working salt pans, and its most important exhibit is new every summer. In spring they let sea water into the shallow basins, by autumn it has dried up, and the bottom is left white.',
      keyFacts: [
        'Anchialos was already making salt in antiquity',
        'The little wagons outside the museum carried salt',
        'The salt makers gather the salt with wooden rakes',
        'The museum is the only one of its kind in Bulgaria',
      ],
      interactiveIdeas: ['Make salt in a minute'],
    },
    {
      subtitle: 'A crossroads of birds',
      description:
        'The lake is saltier than the sea and so it is full of life that likes exactly that: tiny shrimps, algae, and birds that have flown in to eat them. The Via Pontica, the great road of the sky, passes above it.',
      keyFacts: [
        'Over 250 kinds of birds have been seen above the lake',
        'The black-winged stilt wades on long pink legs',
        'Sandwich terns nest on islands made for them',
        'The black mud of the lake is used for healing',
      ],
      interactiveIdeas: ['Know the bird by its voice'],
    },
    {
      title: 'Poda',
      subtitle: 'Pelicans beside Burgas',
      description:
        'Cars fly past toward the sea, and a few meters from the road cormorants nest on old electricity pylons and Dalmatian pelicans doze in the shallows. You watch them from the terrace through a telescope without troubling them.',
      keyFacts: [
        'Poda is one of the Burgas lakes',
        'The center opened in 1998',
        'Spoonbills nest here in a colony',
        'It is liveliest during the autumn migration',
      ],
      interactiveIdeas: ["Fill a young birdwatcher's diary"],
    },
    {
      subtitle: 'The torpedo boat Drazki',
      description:
        'In the yard, resting on dry land, stands a small warship with a great deal of luck. In November 1912 the Drazki slipped through the dark and hit the far bigger cruiser Hamidiye.',
      keyFacts: [
        'The cruiser was hit in the night of 20–21 November 1912',
        'The museum keeps anchors, guns and sea charts',
        'The halls hold models of famous ships',
        'The yacht Cor Caroli stands beside it',
      ],
      interactiveIdeas: ['You are on the bridge of the Drazki', 'A 3D model of the ship'],
    },
    {
      title: 'Roman Baths — Varna',
      subtitle: 'The baths of Odessos',
      description:
        'If you want to know what kind of city Odessos was, step into its baths. The walls are still several stories high, and under the floor you can see how hot air warmed the marble beneath bare feet.',
      keyFacts: [
        'Built toward the end of the 2nd century',
        'They cover about seven thousand square meters',
        'The largest ancient public building in Bulgaria',
        'There were rooms for cold, tepid and hot water',
      ],
      interactiveIdeas: ['AR: the baths, full of steam and people'],
    },
    {
      subtitle: 'Cells in the rock',
      description:
        'The monks of the 13th century chose a room with a view: cells hollowed out of the white rock above the forest. The name Aladzha means many-colored, after wall paintings of which only hints remain today.',
      keyFacts: [
        'The rock is about forty meters high',
        'The rooms are on two levels',
        'Older cave dwellings, the catacombs, are close by',
        'Tradition speaks of the ghost of a guardian monk',
      ],
      interactiveIdeas: ['The guardian monk tells his story'],
    },
    {
      subtitle: '10 November 1444',
      description:
        'The king of Poland and Hungary was twenty when he marched against the sultan near Varna. The battle was still undecided when Vladislav charged the janissaries and fell. Today the park is quiet, and no one is in a hurry.',
      keyFacts: [
        'János Hunyadi was his ally',
        'After the battle the king was called Varnenchik, "he of Varna"',
        'The mausoleum is symbolic and is built into a Thracian mound',
        "The museum has knights' armor and weapons",
      ],
      interactiveIdeas: ['A timeline of the battle'],
    },
    {
      title: 'Museum of Mosaics — Devnya',
      subtitle: 'The face of Medusa',
      description:
        'Medusa looks you straight in the eye, and you may well turn to stone for a minute. Thousands of little stones make up her face on the floor of a rich house in Marcianopolis, exactly where the museum found it.',
      keyFacts: [
        'The mosaics date from the late Roman age',
        "The ancient city bears the name of Emperor Trajan's sister",
        'In another mosaic an eagle carries off the boy Ganymede',
        'Strong karst springs well up near Devnya',
      ],
      interactiveIdeas: ['Put the mosaic together'],
    },
    {
      title: 'The Palace — Balchik',
      subtitle: "Queen Marie's Quiet Nest",
      description:
        'Queen Marie of Romania came to see the coast and then kept coming back for years. She built a white villa with a minaret, a chapel, little bridges and fountains, and called it the Quiet Nest. Her royal bench still looks out to sea.',
      keyFacts: [
        'The palace was built in the 1920s and 1930s',
        'Bulgarian, Moorish and Byzantine motifs meet in it',
        'The chapel is called Stella Maris',
        'A stone throne stands in the yard',
      ],
      interactiveIdeas: ['A walk with Queen Marie'],
    },
    {
      title: 'Botanical Garden — Balchik',
      subtitle: 'Cacti with a sea view',
      description:
        'Several thousand kinds of plants grow among the walls and paths of the palace. The prickliest residents are the cacti, so many that the collection is among the largest outdoors in Europe.',
      keyFacts: [
        'The garden was created in 1955',
        'Its founder was Academician Daki Yordanov',
        'Among the rare trees is the ginkgo, a contemporary of the dinosaurs',
        'Thousands of tulips bloom here in spring',
      ],
      interactiveIdeas: ['Which cactus are you?', 'Finale: the title "Sea Wolf"'],
    },
  ],
};
