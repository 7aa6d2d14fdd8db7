import type { RouteTexts } from '../../language';

export const texts: RouteTexts = {
  description:
    'Eleven stops in the footsteps of Vasil Levski, from the cradle in Karlovo to the little inn near Kakrina.',
  outcome:
    'On 18 February 1873 Levski was hanged near Sofia. His grave is unknown, but the web of committees survived and three years later gave people to the April Uprising. Botev and Vazov put him into verse, and Bulgarians still call him simply the Apostle.',
  stages: [
    {
      title: 'The birth of the Apostle',
      subtitle: '18 July 1837',
      description:
        'Vasil Ivanov Kunchev was born in this house in Karlovo. His father, a dyer, died early, and everything fell to his mother Gina. The boy sang beautifully and studied well, and his relatives dreamed of a priest. He did become a deacon, but then chose another service.',
      keyFacts: [
        'In 1858 he became a monk under the name Ignatius',
        "He earned the name Levski with a lion's leap in the Legion",
        'A lock of his hair is kept in the chapel by the house',
        'His mother Gina Kuncheva raised five children',
      ],
      interactiveIdeas: ['A walk through the yard in 1837', "A story in Grandma Gina's voice"],
    },
    {
      title: 'Sopot and the road below the Balkan Mountains',
      subtitle: 'The monk of St. Spas Monastery',
      description:
        'In the monastery above Sopot Levski took his vows, and in the convent down in town he later found a hiding place. Little Ivan Vazov was growing up a few streets away. Years later it was he who drew the Apostle in words, as everyone remembers him.',
      keyFacts: [
        'The hiding place in the convent can still be seen',
        'Vazov wrote the ode "Levski" for the Apostle',
        'Karlovo and Sopot are a few kilometers apart',
        "Vazov's house burned in 1877 and was rebuilt",
      ],
    },
    {
      title: 'Lovech — capital of the revolution',
      subtitle: 'The town of secret letters',
      description:
        "Lovech was the heart of the secret state that Levski built from 1869 on. Coded letters, receipts and seals set out from here, and the town's committee led all the others. The Apostle came and went in disguise, sometimes under the noses of the very policemen who were looking for him.",
      keyFacts: [
        "Levski often stayed at Nikola Sirkov's house",
        'Velichka Hashnova hid him and carried letters',
        'The museum keeps weapons of the Apostle',
        "Levski himself wrote the organization's rules",
      ],
      interactiveIdeas: ["Decode one of Levski's letters", "3D model of the committee's seal"],
    },
    {
      title: 'Troyan Monastery — the hideout',
      subtitle: 'The door in the cupboard',
      description:
        'In Troyan Monastery the revolutionaries wore cassocks. Abbot Makariy headed a secret committee made up of monks, and one of the cells had a cupboard with a false back. When the search party knocked at the gate, the Apostle vanished between two walls.',
      keyFacts: [
        'No other committee of monks alone is known',
        'The cell with the hiding place is open to visitors',
        'The church was painted by Zahari Zograf',
        'The monastery keeps the wonder-working icon of the Three-Handed Virgin',
      ],
      interactiveIdeas: ['AR: open the secret cupboard'],
    },
    {
      title: 'Teteven — a web of rebels',
      subtitle: 'The robbery at Arabakonak',
      description:
        "The Teteven committee was among the busiest in the Balkan Mountains. In September 1872 Dimitar Obshti, against Levski's word, robbed the state treasury in the Arabakonak pass, with men of Teteven beside him. Arrests followed, and the whole web was in danger.",
      keyFacts: [
        'The robbery took place on 22 September 1872',
        'Many of those sentenced were exiled to Diyarbakir',
        'Levski was against it because he saw what would follow',
        'The town lies in the valley of the Beli Vit',
      ],
    },
    {
      title: 'Pleven — the northern bastion',
      subtitle: 'The committee of 1869',
      description:
        'On his second tour of the country Levski founded one of the first secret committees in Pleven. They met in shops and inns, and he himself came now as a merchant, now as a monk, now as a beggar. The history museum lays the whole story out in the halls of a former barracks.',
      keyFacts: [
        'Anastas Hinov was among the first to be let into the secret in Pleven',
        "Levski traveled under other people's names and papers",
        'Eight years later a whole war was decided at Pleven',
      ],
    },
    {
      title: 'Vratsa — the western front',
      subtitle: 'West, to the Danube',
      description:
        "Through Vratsa Levski ran the threads of his organization westward. The committee outlived its founder: in May 1876 it was the people of Vratsa who waited for Hristo Botev's band. The museum brings both men under one roof, while in the next halls the silver of Rogozen gleams.",
      keyFacts: [
        'The Rogozen Treasure has 165 silver vessels',
        'Botev fell in the mountains above the town',
        'The museum also holds the golden wreath from the Mogilanska mound',
        'The Vratsa mountains rise straight above the streets',
      ],
    },
    {
      title: 'Veliko Tarnovo — capital of the spirit',
      subtitle: 'The town he did not reach',
      description:
        'At the end of December 1872 Levski set out from Lovech for Tarnovo, but the journey ended at Kakrina. The old capital saw him only afterward, in chains and under guard. One of his most loyal men lived here, Hristo Ivanov the Big, who later wrote down his memories.',
      keyFacts: [
        'He was recognized only in Tarnovo',
        'From there he was taken to trial in Sofia',
        'The town was the capital of the Second Bulgarian Empire',
        'The Tarnovo Constitution was passed here in 1879',
      ],
    },
    {
      title: 'Plovdiv — the southern center',
      subtitle: 'The man in the crowd',
      description:
        "Plovdiv was big and loud and full of merchants, and no one turned to look at one more traveler. Levski counted on exactly that: the market hid him better than the forest. From here the committees reached the villages of Thrace. The museum also keeps the town's next great date, the Unification of 1885.",
      keyFacts: [
        'The Unification was declared on 6 September 1885',
        'Levski toured Thrace many times between 1868 and 1872',
        'The building was built for the Regional Assembly of Eastern Rumelia',
        'Plovdiv is among the oldest living cities in Europe',
      ],
    },
    {
      title: 'Koprivshtitsa — the spirit of revolt',
      subtitle: 'Friends, quarrels and gunpowder',
      description:
        'Koprivshtitsa was the home of Lyuben Karavelov, with whom Levski shared his greatest hopes and his hardest quarrels. The Apostle came here and gathered the first conspirators. Later the cause passed to Todor Kableshkov, whose house you are now entering. The seed waited until 20 April 1876.',
      keyFacts: [
        'Karavelov headed the revolutionary committee in Bucharest',
        'Georgi Benkovski was from Koprivshtitsa too',
        'Hundreds of Revival buildings survive in the town',
        'The first shot of the April Uprising was fired here',
      ],
      interactiveIdeas: ['The quarrel between Levski and Karavelov: whose side are you on?'],
    },
    {
      title: 'Kakrina Inn — the capture',
      subtitle: '27 December 1872',
      description:
        "On the evening of 26 December Levski stopped at Hristo Tsonev's little inn. In the morning the yard was surrounded. He leaped over the fence, got caught and was wounded, and the guards did not yet know whom they had taken. The small building is now a museum in which people lower their voices without meaning to.",
      keyFacts: [
        'The innkeeper Hristo Tsonev was known as the Latin',
        'Nikola Tsvyatkov was traveling with Levski',
        'The inn is some twenty minutes by car from Lovech',
        'The Apostle was hanged in Sofia in February 1873',
      ],
      interactiveIdeas: ['Told live: the last night at the inn'],
    },
  ],
};
