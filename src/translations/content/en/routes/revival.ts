import type { RouteTexts } from '../../language';

export const texts: RouteTexts = {
  description: 'Nine houses, schools and workshops: the places where the Bulgarians found their voice again.',
  outcome: 'Title "Revival Man"',
  stages: [
    {
      subtitle: 'The poet of engines and faith',
      description:
        'Nikola Vaptsarov was born in 1909 in this house, in the middle of Bansko. He became a mechanic and wrote poems in which engines sing and people believe. Eight decades later the young still know them by heart.',
      keyFacts: [
        'The only book of poems he published in his lifetime was "Motor Songs"',
        'His father Yonko Vaptsarov was a voivode',
        'His mother Elena was a teacher and his first reader',
        'He was shot on 23 July 1942',
      ],
      interactiveIdeas: ['Vaptsarov reads "Faith"'],
    },
    {
      subtitle: 'Patriarch of Bulgarian scholars',
      description:
        'Neofit Rilski was born in this house in Bansko: a monk who wrote a grammar, translated the New Testament and taught the boys of Gabrovo to think in Bulgarian. Generations of teachers went through his books.',
      keyFacts: [
        'He was born in 1793',
        "From 1835 he taught in Bulgaria's first secular monitorial school, where older pupils taught the younger",
        'He published one of the first Bulgarian grammars',
        'He made a globe with Bulgarian names',
      ],
      interactiveIdeas: ['A lesson in a monitorial school', "Spin Neofit's globe in 3D"],
    },
    {
      subtitle: 'The Blue Room',
      description:
        'Velyan Ognev came to Bansko to carve the iconostasis of Holy Trinity, and stayed. He covered the house he lived in with columns, cities and birds, until its walls seemed to disappear.',
      keyFacts: [
        'The master came from the Debar region',
        'The story goes that the Blue Room was a gift for his wife',
        'Thick walls and hiding places protected the house from raids',
        "They called him Grandpa Velyan, and the house Velyan's",
      ],
      interactiveIdeas: ['Step into the Blue Room'],
    },
    {
      title: 'Museum of Woodcarving — Tryavna',
      subtitle: "The masters' two suns",
      description:
        'Two carvers of Tryavna bet on who could make the finer ceiling. Six months later two wooden suns shone above the guests. The older man won, but visitors disagree to this day.',
      keyFacts: [
        'The ceilings are in the Daskalov House of the early 19th century',
        'The carvers were Dimitar Oshanetsa and his journeyman Ivan Bochukovetsa',
        'The Tryavna school gave generations of carvers and icon painters',
        'The museum also has wooden figures of the Bulgarian tsars',
      ],
      interactiveIdeas: ["Vote for the master's sun or the journeyman's"],
    },
    {
      title: 'Etar — a living museum',
      subtitle: 'Crafts driven by water',
      description:
        'Near Gabrovo the river does not just babble, it works: it turns grindstones, fulling mills and lathes. Craftsmen make bells, knives and braid before your eyes, and the bakery smells of warm rings of bread.',
      keyFacts: [
        'The open-air museum opened in 1964',
        'It was the idea of Lazar Donkov',
        'A real millrace drives the machines',
        'Sugar roosters are made on the spot',
      ],
      interactiveIdeas: ['Let the water in and turn the wheel'],
    },
    {
      title: 'Bozhentsi — a village from a tale',
      subtitle: 'Historic village',
      description:
        'Bozhentsi has no straight streets and no needless things. Stone roofs, wooden porches, a fountain and silence. Its merchants sold wool and hides as far as Vienna, but kept their houses warm and wise, without show.',
      keyFacts: [
        'The roofs are made of stone slabs',
        'The story goes that a noblewoman, Bozhana, founded the village',
        'The villagers paid for the school and the church themselves',
        'There are more than a hundred old houses',
      ],
      interactiveIdeas: ['Evening in Bozhentsi: sounds from the yard'],
    },
    {
      title: 'Ivan Vazov House Museum — Sopot',
      subtitle: 'Byala Cherkva of the novel',
      description:
        'In the yard of Vazov\'s house you learn where the voices of "Under the Yoke" came from. The shop, the mill, the convent, the hill above town: everything is in its place, only the names are different.',
      keyFacts: [
        'Ivan Vazov was born on 9 July 1850',
        'He wrote "Under the Yoke" in Odessa',
        'The novel has been translated into dozens of languages',
        'The house burned down in 1877 and was rebuilt decades later',
      ],
      interactiveIdeas: ['Which hero are you? A quiz on "Under the Yoke"'],
    },
    {
      description:
        'This is where Aleko Konstantinov grew up, the man who gave Bulgaria Bai Ganyo and its hiking movement. A man of much humor and little luck, he signed his sketches "the Lucky One."',
      keyFacts: [
        'On 27 August 1895 he led about three hundred people up Cherni Vrah',
        'He wrote "To Chicago and Back" after visiting the World\'s Fair',
        'The museum keeps his heart',
        'The house is among the largest in old Svishtov',
      ],
      interactiveIdeas: ['Set out with Aleko for Cherni Vrah'],
    },
    {
      title: 'Kordopulov House — Melnik',
      subtitle: '18th c.',
      description:
        'Four floors, twenty-four windows in the guest room and a cellar dug into the sandstone hill. The Kordopulov House was built for wine: it ripened below, it was bought above, and the windows are of colored Venetian glass.',
      keyFacts: [
        'It was built in 1754',
        'The cellar holds huge barrels, and the largest takes 12.5 tons',
        'The tunnels are equally cool in winter and summer',
        'Yane Sandanski stayed in the house too',
      ],
      interactiveIdeas: ['Go down to the cellar with a lantern', 'Finale: the title "Revival Man"'],
    },
  ],
};
