import type { RouteTexts } from '../../language';

export const texts: RouteTexts = {
  description:
    "Eight stops from the haiduks' forest to the bank of the Danube, on the trail of Botev, Levski and the rebels of 1876.",
  outcome: 'Title "Rebel"',
  stages: [
    {
      title: "Kalofer — Botev's home",
      subtitle: 'Hristo Botev, 1848',
      description:
        'The story goes that Kalofer was founded by a haiduk, Kalifer Voyvoda. Its most famous son set out with a band as well. In the house where Hristo Botev grew up you see how short the road was from a school desk to legend.',
      keyFacts: [
        'Botev was born at Christmas by the old calendar',
        'His father Botyo Petkov was one of the best-known teachers of his day',
        'At 19 Botev gave a fiery speech in Kalofer',
        'He set out with his band at 28',
      ],
      interactiveIdeas: ['Botev reads "Farewell in 1868"', "Quiz: which verse is Botev's?"],
    },
    {
      title: 'Panagyurishte — headquarters of the uprising',
      subtitle: 'Where the idea was born',
      description:
        'The headquarters was in Panagyurishte, but the decision came from this forest valley. The delegates traveled by night, guarded by armed men of the town. Today only the stream is heard at Oborishte.',
      keyFacts: [
        'The assembly lasted three days in April 1876',
        'Benkovski demanded full power to lead the uprising, and got it',
        'One of the delegates betrayed the decision to the authorities',
        'The place lies in Sredna Gora, close to Panagyurishte',
      ],
      interactiveIdeas: ['AR panorama: the clearing on the night of the assembly'],
    },
    {
      title: 'Oborishte — the decision to rise',
      subtitle: 'From the oath to the flag',
      description:
        'The decision of Oborishte needed a flag. Benkovski ordered it from the young teacher Rayna, and she sewed it in this house. Days later the lion was flying over Panagyurishte, carried by the hand that had sewn it.',
      keyFacts: [
        'Beside the lion stand the words "Freedom or Death"',
        'Rayna carried the flag on horseback at the head of the procession',
        'Her father, the priest Georgi Futekov, was killed after the defeat',
        'The house is now a museum',
      ],
      interactiveIdeas: ['See the flag up close in 3D'],
    },
    {
      title: 'Koprivshtitsa — the beginning',
      subtitle: '20 April 1876',
      description:
        'Policemen knocked at the door to arrest Todor Kableshkov. Instead of running, he led the people to the konak, the seat of Ottoman power. By evening Koprivshtitsa was free, and the courier with the "Bloody Letter" had long been galloping toward Panagyurishte.',
      keyFacts: [
        'The uprising broke out eleven days before the set date',
        "Kableshkov's house is the museum that you are visiting",
        'Kableshkov died a captive, not yet 26',
        'Nayden Popstoyanov was among the leaders in town',
      ],
      interactiveIdeas: ['Gallop with the letter to Panagyurishte'],
    },
    {
      title: "Sopot — Vazov's home",
      subtitle: "The house of Vazov's father",
      description:
        'Ivan Vazov was born here in 1850, above the noisy market of Sopot. As a child he listened to tales of haiduks and rebels, and as a writer he gave them back to everyone. Byala Cherkva in "Under the Yoke" is his Sopot.',
      keyFacts: [
        '"Under the Yoke" was written in exile, far from Sopot',
        'The house was rebuilt after the town was burned',
        'His brothers, the generals Georgi and Vladimir, were born in it too',
        "The convent of the novel is a few minutes' walk away",
      ],
      interactiveIdeas: ['A passage from "Under the Yoke," read in the yard'],
    },
    {
      title: 'Karlovo — Levski and Botev',
      subtitle: 'Winter in the old mill',
      description:
        'Levski was born in Karlovo and Botev in neighboring Kalofer, but they grew close far from here. In the winter of 1868 they shared an abandoned mill near Bucharest, hungry, freezing and full of songs.',
      keyFacts: [
        'Botev wrote that his friend Levski was "an unheard-of character"',
        "After the Apostle's death he wrote a poem for him",
        'The two walked different roads to one goal',
        'The museum keeps the house where Levski was born',
      ],
      interactiveIdeas: ['The talk in the mill'],
    },
    {
      title: 'Okolchitsa — the last battle',
      subtitle: '1 June 1876',
      description:
        "Botev's band held the rocks above Vratsa all day. Toward evening, as the fighting died down, a bullet found the voivode. Peaks, streets and schools bear his name today, and people come here to be silent.",
      keyFacts: [
        'By the old calendar the day was 20 May',
        'The exact spot of his death is disputed to this day',
        'At noon on 2 June sirens bring the whole country to a halt',
        'Every year a march from Kozloduy ends here',
      ],
      interactiveIdeas: ["AR scene: the band's last camp"],
    },
    {
      title: 'Kozloduy — the landing',
      subtitle: '17 (29) May 1876',
      description:
        'Gardeners with crates boarded the steamer Radetzky. Near Kozloduy the gardeners took out uniforms and rifles, and Botev made the captain stop at the Bulgarian bank. They went ashore, kissed the ground and set out for the Balkan Mountains.',
      keyFacts: [
        "The steamer's captain was Dagobert Engländer",
        'The band was about two hundred strong',
        "Today's Radetzky was rebuilt with coins collected by schoolchildren",
        'The song "Quiet White Danube" is set to verses by Ivan Vazov',
      ],
      interactiveIdeas: ['Step onto the deck in 3D', 'Finale: the title "Rebel"'],
    },
  ],
};
