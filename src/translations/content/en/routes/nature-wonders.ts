import type { RouteTexts } from '../../language';

export const texts: RouteTexts = {
  description:
    'Rocks, caves, lakes and peaks: fourteen places nature has been working on for millions of years.',
  outcome: 'Title "Nature Explorer"',
  stages: [
    {
      title: 'Belogradchik Rocks',
      subtitle: 'The giants of stone',
      description:
        'Wind and water have carved these red rocks for so long that people name them like neighbors: Adam and Eve, the Madonna, the Horseman. They are at their best toward evening, when the sun lights them from the side.',
      keyFacts: [
        'The rocks are over two hundred million years old',
        'Iron oxides give them their red color',
        'The belt of rocks is about thirty kilometers long',
        'Among them hides a fortress that goes back to Roman times',
      ],
      interactiveIdeas: ['Quiz: know the rock by its shadow'],
    },
    {
      subtitle: 'Seven blue eyes',
      description:
        'The glaciers left, and seven lakes stayed behind in Rila, set out like steps. Their names say it all: the Tear is the clearest, the Eye is the deepest, and the Kidney looks exactly like a kidney.',
      keyFacts: [
        'The highest lake lies at 2,535 m',
        'The Eye is more than thirty-seven meters deep',
        'The Twin covers the largest area',
        'In August people dance the paneurhythmy by the lakes',
      ],
      interactiveIdeas: ['A panorama of the seven lakes'],
    },
    {
      subtitle: 'The marble arch of the Rhodopes',
      description:
        'There was a cave here once. Its roof fell in, the river carried the rubble away, and two marble bridges remained, tall enough for an apartment building to fit underneath. Legend tells of a dragon that lived between them.',
      keyFacts: [
        'The big bridge is about 45 m high',
        'They stand at about 1,450 m above sea level',
        'The river still runs under the stone vault',
        'The rocks belong to the Rhodope marble massif',
      ],
      interactiveIdeas: ['AR: the cave before it fell in'],
    },
    {
      title: 'Devetashka Cave',
      subtitle: 'A cathedral with windows to the sky',
      description:
        'You step in and whisper, though no one has asked you to. There are seven openings over your head, and the light falls through them to the floor in shafts, while thousands of bats sleep up in the dark.',
      keyFacts: [
        'The entrance is about 35 m wide and 30 m high',
        'People lived here as early as the Stone Age',
        'In June and July the cave rests for the sake of the baby bats',
        'A scene of "The Expendables 2" was shot here',
      ],
      interactiveIdeas: ['The light in the cave through the day'],
    },
    {
      title: 'Pobiti Kamani',
      subtitle: 'The stone forest near Varna',
      description:
        'They stand in the sand like the columns of a temple no one built. Scientists have long argued about how they came to be, but children settle it faster: giants. Toward evening their shadows grow twice as long as the stones themselves.',
      keyFacts: [
        'The columns are about fifty million years old',
        'The tallest reach several meters',
        'Most are hollow and full of sand',
        'The plants here are used to sand and drought',
      ],
      interactiveIdeas: ['Build yourself a temple of stone columns'],
    },
    {
      subtitle: '2,914 m — Pirin',
      description:
        'Vihren is made of marble, so it shines even when the snow has gone. It is about three hours on foot from the Vihren hut, and from the top Pirin looks like a wave that stopped just before it broke.',
      keyFacts: [
        'The second highest peak in Bulgaria',
        'The third highest on the Balkan Peninsula',
        "The ancient Baykushev's pine grows in the national park",
        'Edelweiss and chamois live on the cliffs',
      ],
      interactiveIdeas: ['A 3D model of the marble peak'],
    },
    {
      title: 'Stob Pyramids',
      subtitle: 'A wedding of stone above Stob',
      description:
        'Rain draws these pyramids and touches them up every spring. The legend is about a wedding: the best man kissed the bride, and for shame the whole party turned to stone, guests, musicians, horses and all.',
      keyFacts: [
        'The stone "hats" keep the rain off the clay below',
        'Their color shifts from yellow to red',
        'The path starts at the edge of the village',
        'The colors are brightest when the sun is low',
      ],
      interactiveIdeas: ['Know the wedding guests by their outline'],
    },
    {
      description:
        'Thousands of years ago someone drew dancing women, hunters and a sun on this wall, and used bat guano for paint. The drawings still read like a comic that lacks only its last page.',
      keyFacts: [
        'There are more than seven hundred drawings',
        'One of them looks like a solar calendar',
        'The cave is about two and a half kilometers long',
        'Wine ages in one of the galleries',
      ],
      interactiveIdeas: ['Read the solar calendar'],
    },
    {
      subtitle: 'Seventy meters above the sea',
      description:
        'The steppe ends all at once. Under your feet are red cliffs and the sea, and dolphins sometimes pass below. In spring and autumn thousands of birds fly over, and the cape is their road sign.',
      keyFacts: [
        'The reserve protects both land and seabed',
        'The European shag nests on the cliffs',
        'The peonies bloom in May',
        'Bolata Bay with its sandy beach is close by',
      ],
      interactiveIdeas: ['Hear the sea below the cape'],
    },
    {
      subtitle: 'A small canyon by the border',
      description:
        'The Erma is quite a gentle river until it meets the rocks. There it squeezes through a gap so narrow that the sky becomes a ribbon. The path crosses little bridges and a tunnel above the water.',
      keyFacts: [
        'The walls of the gorge are more than a hundred meters high',
        'It is a protected natural landmark',
        'The river rises in Serbia, passes Tran and goes back again',
      ],
      interactiveIdeas: ['Go through the tunnel in AR'],
    },
    {
      subtitle: 'A fairy tale of ice',
      description:
        'The first hall of Ledenika fills with ice when everything outside is already in bloom. Then come the Concert Hall and the little lake where you dip a hand and make a wish. Just one.',
      keyFacts: [
        'The ice is loveliest in late winter and early spring',
        'The cave lies at about 830 m above sea level',
        'The great hall seats hundreds of listeners',
      ],
    },
    {
      subtitle: 'The oldest in Europe',
      description:
        'Here scientists found the remains of some of the first people of our own kind to set foot in Europe, about 45,000 years ago. They wore necklaces of bear teeth, so they liked to dress up too.',
      keyFacts: [
        'It is named after Bacho Kiro, who fought in the April Uprising',
        'Its galleries are over three kilometers long',
        'The monastery is a few minutes away on foot',
      ],
    },
    {
      subtitle: 'An underground maze',
      description:
        'The brothers Sayu and Seyo hid here from their pursuers and gave the cave their names. Its five halls are so rich in stalactites that in one spot people sing only to hear how the stone answers.',
      keyFacts: [
        'The cave is about 200 m long',
        'Roman coins have been found in the cave',
        'People lived in it in ancient times',
      ],
    },
    {
      subtitle: '2,016 m — Stara Planina',
      description:
        "Bulgaria's longest mountain trek starts at Kom: along the ridge all the way to Cape Emine on the sea. Ivan Vazov, then a judge in Berkovitsa, climbed up here and later told of the view in verse.",
      keyFacts: [
        'The Kom–Emine trek is over six hundred kilometers long',
        'Vazov wrote the poem "On Kom" about it',
        'On a clear day you see Rila and the Danubian Plain',
      ],
    },
  ],
};
