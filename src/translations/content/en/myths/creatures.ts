import type { CreatureTaleTexts } from '../../language';

export const texts: CreatureTaleTexts = {
  zmey: {
    descriptionBg: 'A winged guardian, seen only by the girl he loves.',
    loreBg:
      'The zmey, the dragon of the Balkans, is the master of his village. He lives among the rocks or in an old tree, and when the hala brings hail, he flies out against her and fights until sparks drip from the cloud. In the morning the wheat still stands, and the forest smells of burning.\n\nBy day he is an eagle, a grass snake or a big man with wings under his arms, but only the girl he has fallen in love with sees his true shape. She grows pale, stops laughing at the evening gatherings and keeps glancing at the chimney, because that is the way he will come.\n\nMothers knew the end by one sign. Some evening their daughter would leave a full pitcher on the doorstep, although the fountain had been dry for a week. And steam rose from the pitcher.',
    oldTaleBg:
      "\"Don't sit alone by the fountain after dark, child. If sparks fall and nobody else sees them, don't answer and don't get up. The zmey doesn't steal. He asks three times, and the third time you'll tell him your name yourself.\"",
    weaknessBg:
      'Tansy, sweet clover and gentian, boiled together. Pour it over the girl he loves, and the zmey loses her trail.',
  },
  lamya: {
    descriptionBg: "An insatiable serpent with dogs' heads that stops the rivers.",
    loreBg:
      "A lamia is born when a severed snake's head finds an ox horn and grows into it. For forty days she lies in the dark. If the sun sees her in that time, she dies. That's why she always chooses a cave.\n\nThen she goes down to the springs, lies on the water and holds it until the village gives her what she asks: first a lamb, then a calf, and in the end a drawing of lots among the houses. A smell of mold comes from the dry fountain, and people know that something inside is counting them.\n\nIn the songs Saint George cuts her down. From her three heads flow three rivers: yellow wheat, fresh milk and red wine. Everything she had swallowed came back to the people. Only those the lot had fallen on were never seen again.",
    oldTaleBg:
      '"If the fountain runs dry all at once, don\'t look into the spout. The lamia is lying on the other side, looking out. Pour your last water on the stone and go back without turning around. There will be rain, but don\'t ask who paid for it."',
    weaknessBg: "Quicklime hidden in a lamb's skin, and the spear of Saint George.",
  },
  samodiva: {
    descriptionBg: 'A beauty of the forest whose power is hidden in her white shift.',
    loreBg:
      "From the Annunciation until autumn the samodivi own the forest springs. They bathe by moonlight, hang their shifts on the branches and dance a horo that leaves the grass lying in a ring in the morning. Burning bush grows in the ring, and no animal grazes there.\n\nThey love a good kaval. When they meet a shepherd, they make him play until the first rooster crows. If he holds out, they give him an herb for a sickness that has no cure. If he plays a wrong note, he keeps the tune, and the names of those he loves slip away one by one.\n\nWhoever hides a samodiva's shift will take her home. She will knead, weave and say nothing. And every night, while everyone is asleep, she will feel along the walls.",
    oldTaleBg:
      "\"If you find a table laid in the forest and a warm loaf on it, don't sit down. Pass the horo on the right, and don't look whose feet they are that spill no dew. If someone calls you by name, don't turn around: whoever loves you'll catch up with you.\"",
    weaknessBg: "Her white shift. Until she finds it, she can't fly.",
  },
  karakondjul: {
    descriptionBg: 'A night rider of the Unclean Days, who mounts those that are late.',
    loreBg:
      "Between Christmas and Epiphany the water has not yet been blessed, and the nights have no master. Then the karakondjuli come out of the millponds: shaggy, with hooves, one eye and many cold hands.\n\nThey wait at the crossroads. Whoever comes home late feels a weight on the back and goes where he is steered: through thorns, over ice, three times around his own house. His family hear him pass under the window and think it's the wind.\n\nAt the first rooster's crow the load is gone. The man stands barefoot in someone else's field and remembers nothing. Only on his shoulders the prints of two knees can be seen until spring.",
    oldTaleBg:
      "\"Until Epiphany, don't go out without a bite of bread and a clove of garlic. If something stops you on the road, hand it a sieve and say: count the holes. It's stupid, it'll start. Just don't stay to see how far it gets.\"",
    weaknessBg:
      "Garlic, fire and a rooster's crow. What slows him most is a sieve: he can't go by before he has counted the holes.",
  },
  talasam: {
    descriptionBg: "A walled-in shadow that guards another's house and looks for the way out at night.",
    loreBg:
      'Old master builders knew that no bridge or tower stands without a soul. They waited for a passerby, measured his shadow with a thread in secret and walled the thread in. The man went on his way, and after forty days he lay down and did not get up. The building stood.\n\nSince then he has been a talasam. At night he goes around the walls, taps on the beams and looks for the place where they stopped him. He does no harm to a good householder. He only wants it known that he lives here too.\n\nSometimes children see him. They describe a man who has laid his palm against the wall, as if he were holding it up. Then they ask why his shadow is shorter than he is, by one thread.',
    oldTaleBg:
      '"When you walk past a building site, gather in your shadow. Don\'t stand in the sun before a master with a thread in his hand, however much he smiles at you. If you feel something drawing you there in the evening, it\'s too late: the wall already knows how tall you are."',
    weaknessBg: "The first rooster's crow. And if you leave warm bread by the wall, he will guard you too.",
  },
  vampir: {
    descriptionBg: "A dead man who hasn't understood that he should sleep.",
    loreBg:
      "If a cat jumps over the dead, if a shadow passes over them, they rise on the fortieth night. At first the vampire is only a shadow: he puts out candles, spills flour, sits on the chests of sleepers and takes their breath.\n\nLater he comes to look alive. He goes to a distant village, takes up a trade, marries. A good man, except that nobody can find him on Saturdays and the bread in his house has no salt. Touch him on the shoulder, and there's no bone under the cloth.\n\nOnly a sabotnik, born on the day of the dead, can see him, together with his dog. When those two set out through the village, everyone stands behind the door and listens. The dog doesn't bark. It stops before one of the gates and lies down.",
    oldTaleBg:
      '"The dead aren\'t left alone, daughter. Keep the cat out, cover the mirror and tell him which way to go. And if after forty days you hear a voice you know at the gate, wait for it to call you a third time. They call only twice."',
    weaknessBg: 'A hawthorn spike. On Saturdays he lies in his grave, and then he can be found.',
  },
  yuda: {
    descriptionBg: 'An evil sister of the samodivi, whose hair drags you to the bottom.',
    loreBg:
      "The yudi live where the water is deep and the rock hangs over it. They comb their hair above the pool and let it float. Whoever reaches for it thinks he has caught hold of waterweed.\n\nIn an old song a samovila builds a city between earth and sky. For stakes she drives in young men, for wattle she weaves brides together, and for windows she needs the faces of children. The city turned out beautiful. It only had no gate, for nobody ever left.\n\nWhen mist rises, the yuda calls out of it in the voice of someone you miss. That is her power. She doesn't know you. She knows the one you are waiting for.",
    oldTaleBg:
      "\"In mist, don't answer from the bank. The yuda remembers the words, but not how a person breathes between them. And don't take a comb you find on a stone, however pretty. There's hair at its other end.\"",
    weaknessBg:
      'Tansy and valerian tucked into the belt. If you call her "yuda," she loses the voice she has taken.',
  },
  'sura-lamia': {
    descriptionBg: 'A gray lamia of the sea that raises waves without wind.',
    loreBg:
      "Sura means gray: the color of the sea before it gets angry. Fishermen know by the gulls that she is near. They all stand on the shore and look the same way.\n\nThe songs tell that she demanded one person a day from the city. It came to the tsar's daughter. They tied her on the sand with a wreath on her head. A stranger came by on horseback, so tired that he fell asleep on her knee. The waves rose, and she was sorry to wake him. One tear woke him.\n\nThe rider cut off the head that ate. They say the lamia had two more, which she listened with. So when a wave comes without wind, old fishermen talk about the weather, about the nets, about anything at all. Only not about what they have on board.",
    oldTaleBg:
      '"If the wind drops and the net grows heavy, don\'t pull, son. Let go of the rope and give the sea your bread. Your grandfather once pulled up a net like that. There were no fish in it. There was one eye, and it knew him."',
    weaknessBg: "Fresh water. That's why boats hide in the mouths of rivers.",
  },
  zmeyitsa: {
    descriptionBg: "The dragon's sister, who falls in love with shepherds and doesn't let them go.",
    loreBg:
      'The zmeyitsa chooses a shepherd who sings when he thinks he is alone. First his flock begins to give more milk. Then the dogs stop barking at night and lie down with their muzzles toward the mountain.\n\nTo people he looks ill: he eats little, smiles at nothing, warms his hands at a fire nobody has lit. But to him the hut is a palace, and beside him sits a woman with eyes like lakes who never blinks.\n\nIf he sets out to marry another, a cloud gathers over the wedding, exactly as big as the horo. Sometimes it only drizzles. Sometimes they find his cap afterward, dry among the puddles, and in it three golden scales for his mother.',
    oldTaleBg:
      "\"Son, if a woman smiles at you in the mountains and the grass doesn't bend under her, praise the weather to her and walk on. Don't tell her you are alone. Don't tell her you are not, either. She has an answer to both.\"",
    weaknessBg:
      "She can't bear a lie. If the man she loves lies to her three times, she leaves by herself, but she takes the rain with her.",
  },
  hala: {
    descriptionBg:
      'A storm with a thousand throats that eats the wheat off the field and reaches even for the sun.',
    loreBg:
      "The hala has no single body. She is a mist that growls, a whirlwind with a tail, a black cloud with eyes where clouds have none. Where she passes, the wheat stays upright, but the ears are empty.\n\nDragons, eagles and zduhachi go out against her. A zduhach is an ordinary man who lies down in the middle of plowing and falls asleep, while his soul fights above. Nobody may move him. Turn him over, and the soul won't know which way to come back in.\n\nThe greatest hala reaches for the sun. Then it grows dark at noon, roosters crow at the wrong time, and people beat bells and trays to scare her. So far she has always let go. Nobody is sure it is because of the noise.",
    oldTaleBg:
      '"If you see a cloud moving against the wind, stick an axe in the yard with the blade up and turn the table over. And if your grandfather falls asleep in his chair and clenches his fists, blow out the lamp and let him be. He is busy now."',
    weaknessBg: 'The ringing of bells, a gunshot and an axe with its blade to the sky.',
  },
  bolyarin: {
    descriptionBg: 'A nobleman of Tarnovo who stayed at his post when the empire was already gone.',
    loreBg:
      "They say that when Tarnovo fell, one boyar neither surrendered, nor fled, nor died. There was simply nobody to tell him that his watch was over. He has been on guard ever since.\n\nHe appears where there once was a gate, in a long robe edged with gold. He bows and asks in whose name you come. The answer doesn't matter. While you speak, he looks at your hands: whether they are clean, whether they are empty, whether they have broken anything.\n\nWhoever takes a stone from the wall hears steps in his own corridor that very night. Not hurried and not angry. The steps of a man who is looking for where to post the guard.",
    oldTaleBg:
      "\"On the tsar's wall you walk slowly, and you don't shout someone else's name from the tower. If someone greets you in the old way, answer him, and don't ask how long he has been there. He will stop to think, he will count, and then you'll both feel cold.\"",
    weaknessBg:
      'A word of honor. Give it to him and he lets you pass, but he will remember it longer than you do.',
  },
  hades: {
    descriptionBg: "The lord of shadows, who doesn't lie and doesn't hurry.",
    loreBg:
      "When the three brothers divided the world, Zeus took the sky, Poseidon took the sea, and Hades was left what nobody had asked for. Since then everything becomes his in the end. That's why he doesn't hurry.\n\nHis helmet makes him invisible; his horses are black. The ancients avoided his name and called him the Rich One, since gold too lies underground. Whoever feels that he is near isn't afraid. It only seems to them that they have said everything already.\n\nOnly once did a lyre sound in his kingdom. Hades heard it out to the end and let one shadow go. In the Rhodopes they say that since then he sometimes climbs up to the threshold. Not for a soul. To hear whether someone has begun to play again.",
    oldTaleBg:
      "\"Don't shout into a hole without a bottom. Down there they count voices, and yours may be one too many. Drop a coin, say whose child you are and walk away slowly. If the coin doesn't ring, don't wait. Someone has caught it.\"",
    weaknessBg: 'A song sung out of love. Nothing else has ever made him change his mind.',
  },
  'cherniq-starec': {
    descriptionBg: 'A stonemason without a shadow who lets no wall be finished.',
    loreBg:
      'Nobody has seen him come. He sits on the lowest step when you set out and on the highest when you arrive. His clothes are black, his staff is black, and the snow around him doesn\'t melt.\n\nThey say he was a mason on the first fortress. Death came to take him, and he asked her to wait until he had laid the last stone. She agreed. Since then the old man has seen to it that no wall is ever finished. In the morning one stone is always missing from the fresh masonry.\n\nHe asks a single question: "What have you left half done?" Whoever lies comes down from the fortress an old man. Whoever tells the truth finds a warm pebble in his pocket.',
    oldTaleBg:
      "\"If an old man you don't know sits down beside you, make room for him, but don't ask how old he is. He will start to count, and you'll be the one to grow older. And don't hand him a stone, even if he asks politely. It may be the last.\"",
    weaknessBg: 'A promise kept. Before someone who has finished what they began, the old man stands up.',
  },
  nav: {
    descriptionBg: "A restless soul with a bird's voice that goes around the eaves looking for its name.",
    loreBg:
      "The navi are souls nobody has seen off: children there was no time to name, and people who had nobody to light a candle for them. They fly at night like featherless birds and cry so that cats come down from the roofs.\n\nThey aren't afraid of people. They're afraid of silence. So they come where someone is rocking a child or telling stories by the fire, settle under the eaves and listen. If the tale stops in mid-word, they knock.\n\nThere's one kindness you can do them. If you hear crying from the sky, splash water upward and say: \"I give you a name.\" Then think of one. The crying stops. In the morning there is a small feather on the doorstep, and you no longer remember what name you gave.",
    oldTaleBg:
      "\"Swaddling clothes aren't hung out after dark. If you find a bird's footprints on them in the morning, wash them and light a candle for the one that passed. It didn't come to take the child. It wanted to see what it looks like when someone is waiting for you.\"",
    weaknessBg: 'Water and a name. When it has both, the nav leaves forever.',
  },
};
