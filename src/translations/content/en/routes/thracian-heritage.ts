import type { RouteTexts } from '../../language';

export const texts: RouteTexts = {
  description:
    'Tombs, sanctuaries and rock cities more than two thousand years old. The Thracians left no books: stone and gold speak for them.',
  outcome: 'Unlocks Thracian artifacts',
  stages: [
    {
      title: 'The Kazanlak Tomb',
      subtitle: 'Murals of the late 4th c. BC',
      description:
        'In a small round chamber a man and a woman hold hands at a farewell feast, and chariots fly above them. The colors are twenty-three centuries old. The original is closely guarded, and guests enter an exact copy.',
      keyFacts: [
        'Soldiers found it by chance in 1944',
        'On the UNESCO list since 1979',
        'The round chamber is a little over three meters high',
        'The valley of Kazanlak has over a thousand Thracian mounds',
      ],
      interactiveIdeas: ['See the dome in 3D', 'Hear the chariots thunder'],
    },
    {
      title: 'Perperikon — city of the gods',
      subtitle: 'The city carved in rock',
      description:
        'At Perperikon the rock is wall, stair and throne in one. Many look here for the famous sanctuary of Dionysus, where priests poured wine on the fire and read the future in the height of the flame.',
      keyFacts: [
        'Ancient authors say that Alexander the Great received a prophecy too',
        'Altars and stone cisterns are among the finds',
        'The digs are linked with the name of Prof. Nikolay Ovcharov',
        'Later the same place held a church and a fortress',
      ],
      interactiveIdeas: ['Pour wine on the fire and read the sign'],
    },
    {
      title: 'Tatul — the temple of Orpheus',
      subtitle: 'A tomb under the open sky',
      description:
        'A sarcophagus is cut into the top of the rock, facing the sunrise. They say Orpheus lies here. There is no proof, but stand by the stone early in the morning and you will see why the legend chose this very place.',
      keyFacts: [
        'The sanctuary is near the village of Tatul',
        'The rock has steps, niches and channels',
        'In Hellenistic times strong walls were built around it',
        'The oldest finds go back to the Bronze Age',
      ],
      interactiveIdeas: ['The song of Orpheus at sunrise'],
    },
    {
      title: 'Belintash — the star map',
      subtitle: 'Signs on a plateau of stone',
      description:
        'Belintash is a flat rock above the abyss, dotted with pits, channels and circles. Some see a star map in them, others places for sacred liquids. No one has found the key, so every guest has a right to a guess.',
      keyFacts: [
        'The plateau is about three hundred meters long',
        'It lies more than 1,200 m above sea level',
        'It is linked with the Thracian god Sabazius',
        'A forest path and a metal ladder lead to the top',
      ],
      interactiveIdeas: ['AR: the pits and the stars above them'],
    },
    {
      title: 'Thracian Tomb — Strelcha',
      subtitle: '5th–4th c. BC',
      description:
        'When a Thracian ruler was buried near Strelcha, Greek ships were already plying the sea. So the trail leads you to Varna, to the Thracian finds and the oldest gold treasure in the world.',
      keyFacts: [
        'The gold of the Varna necropolis is more than six thousand years old',
        'The necropolis was found by chance in 1972',
        'The Thracian mound near Strelcha is called the Frog',
        "The museum is in a former girls' high school",
      ],
      interactiveIdeas: ['The gold of Varna in 3D'],
    },
    {
      subtitle: '2nd c. — Roman Thrace',
      description:
        "The marble rows look toward the Rhodopes, and in almost nineteen centuries no one has come up with a better backdrop. Operas are sung here today, and the names of the city's districts can still be read on the seats.",
      keyFacts: [
        'The theater holds several thousand people',
        'It was found under layers of earth in the last century',
        'The inscriptions show who sat where',
      ],
    },
    {
      subtitle: '4th–6th c.',
      description:
        "In the middle of the modern town lie the mosaics of a bishop's church, from a time when Christianity had barely come into the light. The old gods were not yet forgotten, and birds of colored pebbles were already strolling across the floor.",
      keyFacts: [
        'The mosaics show geometric figures, birds and plants',
        'The ancient city here is identified with Parthicopolis',
      ],
    },
    {
      subtitle: 'Thracian finds',
      description:
        'The museum shows who lived along the Struma before: Thracians, Greeks, Romans. The gravestones come closest, families carved side by side, with their names, so that you can greet them.',
      keyFacts: [
        'Votive tablets of the Thracian Horseman are among the exhibits',
        'Some of the mosaics can be seen where they were found',
      ],
    },
    {
      title: 'Ancient Domed Tomb — Pomorie',
      subtitle: '2nd–3rd c.',
      description:
        'Outside it is just a mound, but inside a long corridor leads to a round hall with a pillar like a huge stone mushroom. The pillar is hollow and the vault folds into it. There is no other tomb like it in the Balkans.',
      keyFacts: [
        'The corridor is about twenty-two meters long',
        'The hall has niches for urns',
        'It was built of stone and brick in the Roman manner',
      ],
    },
  ],
};
