import type { MythCardTexts } from '../language';

export const texts: MythCardTexts = {
  'myth-orpheus':
    'When Orpheus touched his lyre, rivers slowed and wolves lay down beside the lambs. For love of Eurydice he went down alive into the underworld and moved even Hades. He turned around too soon and lost her forever. Today he is the voice of the Rhodopes and of every song sung from the heart.',
  'myth-evridika':
    'Eurydice was a forest nymph and the happiest bride in the Rhodopes. A snake bit her in the grass, and her laughter stopped. Orpheus had almost led her out of the dark, but he turned around and lost her forever. Since then we have known that love needs trust as well.',
  'myth-dionysus':
    'Dionysus wandered the world with an ivy wreath and a noisy band of satyrs. He taught people to plant vines, to sing and to forget their cares for a while. In the mountains of Thrace his priests read the future in the leaping flames. Today he comes alive at every merry grape harvest.',
  'myth-krali-marko':
    "Marko was a weak shepherd boy until he saw a samovila's baby asleep in the hot sun. He made it some shade with branches and sat down to guard it. In thanks the samovila gave him her milk, and he became the strongest hero under the sky. His footprints can still be seen in the rocks.",
  'myth-sharkolia':
    'Sharkolia let nobody else saddle him. Marko chose the horse because he was the only one he could not swing around by the tail, and from then on he shared his wine with him: a cup for the hero, a cup for the horse. Where the two leaped over a mountain, a hoofprint full of rain stayed in the rock.',
  'myth-bozdugan':
    'Nobody but Marko could lift this mace off the ground. When the world filled with guns, the hero grew sad and threw it all the way into the sea. He said: when the mace floats up, another hero like me will be born. Fishermen have looked into their nets twice ever since.',
  'myth-bonus-marko':
    'Old people did not believe that Marko had died. They said he was asleep in a deep cave, with his saber stuck in the rock above. Every year the blade comes out by a single grain. When all of it shows, the hero will yawn, stretch and look for his horse.',
  'myth-hitar-petar':
    "Hitar Petar, which means Sly Peter, had neither gold nor saber, only a patched pocket and a quick tongue. Rich men, judges and merchants came to outwit him and went home one purse lighter. What he won he gave away in laughter and bread. That's why he grows old in the tales but never loses.",
  'myth-hp-dqvola':
    'Peter and the Devil sowed a field together. The Devil wanted the upper half, and Peter sowed onions. The next year the Evil One chose the lower half, and wheat ripened in the field. Then the Devil threw down his hoe and swore never again to go to work with a Bulgarian.',
  'myth-hp-gostilnichar':
    'A poor man held his dry crust over the steam of a cauldron and ate it like that. The innkeeper wanted money for the smell. Sly Peter took out a purse, jingled it by his ear and said: he eats the smell, you get the sound. The whole inn laughed, and the cauldron boiled and boiled.',
  'myth-nastardin':
    "Nasreddin Hodja asked Sly Peter to trick him. I have left my bag of tricks at home, answered Peter; lend me your donkey to fetch it, and you hold up this wall, or it'll fall. The Hodja held it up until evening. The wall stood where it was; only the donkey was gone.",
  'myth-zmej-goryanin':
    'The dragon lived high among the rocks and guarded the village below. When a hail cloud came up, he flew out with fire under his wings and fought the hala storm spirits until the fields were safe. At night he came down to the fountain to look at a girl. She was pining away and told nobody why.',
  'myth-karakondjul':
    "The karakondjul comes out only in the unclean days, from Christmas to Epiphany. He waits for latecomers on bridges and at crossroads, jumps on their backs and makes them carry him until dawn. At the first rooster's crow he leaps into the river. So on those nights wise people stay at home.",
  'myth-lamya':
    'The lamia lay down on the spring and stopped the water of the whole plain. People begged, wept and dug in vain until Saint George came on a white horse. From her severed heads three rivers flowed: one of wheat, one of wine and one of milk and honey.',
  'myth-vampir':
    'The vampire came after dark, soundless as mist over the sea, and counted the houses with his eyes closed. Old women knew how to stop him: they strewed millet before the door. He could not pass without counting the grains, and he was still counting when the first rooster crowed.',
  'myth-madara':
    "In the sheer rock above Madara, they say, there's a door without a lock. It opens for a moment when the first ray touches the stone horseman, and whoever goes through hears his hooves. Nobody has seen it twice. But everyone who has stood below at daybreak speaks softly.",
  'myth-baba-vida':
    'A nobleman by the Danube had three daughters: Vida, Kula and Gamza. The two younger ones married in haste, and their husbands drank and spent everything. Vida took nobody. She raised a fortress with thick walls and brought her sisters in behind them. People called her Baba Vida, Grandmother Vida.',
  'myth-pliska':
    "Emperor Nikephoros walked into Pliska, broke the seals of Krum's treasury and laughed. He took the road home with carts full of booty, but in the pass wooden walls and wakeful Bulgarians were waiting for him. Since then they say: you can take the gold of Pliska, but you can't carry it off.",
  'myth-magura':
    'Thousands of years ago someone walked into Magura with a torch and began to draw on the walls with bat guano. Women with raised arms, hunters, animals, a sun. What they are celebrating nobody remembers anymore. But when the light flickers, the dance begins again.',
  'myth-sozopol':
    "In Apollonia stood a bronze Apollo as tall as a four-story house, and ships saw him from afar. The Romans carried him off as booty, and his trail was lost. But fishermen believe that the god looks toward his home: that's why the sun here rises straight out of the sea.",
  'myth-bolata':
    'The red cliffs of Bolata hide the bay so well that only those who have been in it can find it from the sea. They say pirates slipped in here with their lanterns out and divided their booty on the sand. One chest they could not agree on. The surf still rolls it about at night.',
  'myth-aladja':
    'The last monk of Aladzha, they say, still makes the round of the white cells in the rock. When he meets someone in the forest, he asks whether children are being born and whether the birds sing. When he hears that all is well, he nods and fades among the trees. So it is not yet time to hand over the keys.',
  'myth-vihren':
    'On Vihren lived Perun, the lord of thunder. When he was angry he threw lightning at the peaks around, and when he was merry he let the whirlwind dance on the marble. Climbers still take off their hats at the top. Some out of respect, others because the wind has taken them.',
  'myth-rilski-ezera':
    'In Rila there lived a giant and a giantess who loved each other more than anything. When evil powers parted them, she wept, and her tears filled seven hollows in the rock. The highest is as clear as a Tear, and in the Eye the mountain sees itself as it once was.',
  'myth-rilski-manastir':
    'Tsar Peter sent the hermit John a cup full of gold and a dish of fruit. Saint John kept the fruit and sent the gold back: I have no need of it, but you have soldiers and the poor. The two bowed to each other from afar, each from his own hill.',
  'myth-stobski':
    "A wedding party was passing Stob when the wind lifted the bride's veil. The best man saw her, forgot who he was and moved to kiss her. The sky darkened and the whole wedding turned to stone: the bride, the guests, even the shawms. Only their hats are still washed by the rain today.",
  'myth-melnishki':
    'Rain carved, wind smoothed, and out of the sand near Melnik grew towers, mushrooms and sabers. Toward evening their shadows begin to move, and you would swear the town has a second town behind it. Samodivi live there, say the old winemakers, and it is they who drink from the barrels.',
  'myth-vratsata':
    'Two cliffs guard the road into the mountains like an open gate, and the town beyond took its name from it. They say that at night the gate closes a little, so that the mountain can rest. Latecomers must knock three times on the stone and say a kind word.',
  'myth-bozhiya-most':
    "Refugees with children in their arms came to a river in flood, and behind them they could already hear their pursuers' horses. They prayed for a way, and the rock arched over the water like a rainbow. The last of them crossed. Nobody since has managed to build a bridge that stands so firm.",
  'myth-samodiva':
    "Samodivi dance by moonlight until the grass lies down in a circle. A shepherd hid the shift of the youngest, and she went with him. She kneaded, wove and kept silent. At their son's christening she asked for her shift, for one dance. In the third round her feet no longer touched the ground.",
  'myth-hala':
    'The hala is a black cloud with eyes. Where she passes, the wheat stays upright, but the ears are empty. Dragons go out against her, and the zduhach: a man who falls asleep in the middle of plowing, while his soul fights above. So nobody moves a sleeping plowman. His soul has to find the way back in.',
  'myth-talasam':
    "The masons measured a passerby's shadow with a thread and walled the thread in, so that the tower would stand. Forty days later the man lay down and did not get up. Since then he has walked around the walls, holding them up with his palm. He does a good master no harm. He only wants it known that he is there.",
  'myth-yuda':
    'The yuda combs her hair over the deep pool and lets it float. Whoever reaches for it thinks he has caught waterweed. When mist rises, she calls from it in the voice of someone you miss. She does not know you. She knows the one you are waiting for.',
  'myth-zmeyitsa':
    'The zmeyitsa chose a shepherd who sang when he thought he was alone. His flock gave more milk, and the dogs stopped barking. He set out to marry another, and over the wedding gathered a cloud as big as the ring of dancers. They found only his cap, dry among the puddles.',
  'myth-sura-lamia':
    "Sura Lamia wanted one person a day from the city. The tsar's daughter was tied up on the shore. An unknown horseman fell asleep on her knee, and she woke him with a single tear. He cut off the head that ate. The one she listens with is left. That is why fishermen never mention her.",
  'myth-hades':
    'When the brothers divided the world, Hades was left with what nobody else had wanted. In the end everything becomes his, so he is in no hurry. Only once did a lyre sound in his realm. He heard it out and let one shade go. They say he sometimes comes up to the threshold and listens.',
  'myth-bolyarin':
    "When Tarnovo fell, one boyar stayed at his post. There was nobody to tell him that his watch was over. At night he bows before a gate that is no longer there and looks at his guests' hands. Whoever takes a stone from the wall hears footsteps in his own hallway.",
  'myth-nav':
    'The navi are souls that nobody saw off. They fly at night like bare birds and weep. All they fear is silence, so they settle under the eaves where somebody is telling a tale. If you hear weeping from the sky, splash some water upward and give them a name. The weeping stops, and a feather is left on the doorstep.',
  'myth-cherniq-starec':
    'Death came for a mason, and he asked her to wait until he had laid the last stone. She agreed. Since then the Black Elder has made sure that no wall is ever finished. In the morning there is always one stone missing from the fresh masonry.',
  'myth-kamenata-svatba':
    "The wind lifted the veil, and the groom's father envied his son for just a moment. He was the first to turn to stone, then the wedding guests, still laughing. The bride begged to stay alive long enough to finish crying. In front of her there is water even in the worst drought. Only the groom still has not understood.",
  'myth-kamenite-gabi':
    "Robbers chased four sisters across the field. They stood back to back and begged heaven not to give them up. When the dust settled, four stones with caps were standing there. The eldest sister's falcon landed on the tallest. They say his great-grandchildren still do.",
  'myth-pobiti-kamani':
    'A young man asked for the secret of immortality. Write my name in stones, heaven answered. He set up pillars year after year, until he saw that his love had gone gray with waiting. He dropped the last stone in the sand and went to her. The name still stands unfinished.',
  'myth-kaliakra':
    'The fortress was burning, and forty girls were left at the tip of the cape. They braided their hair together so that none would be alone, joined hands and stepped toward the sea. When the wind is in the north, fishermen still hear their song. Count the voices, and there are forty-one.',
  'myth-trapezitsa':
    "When Tarnovo fell, a table stayed laid on the hill. Night caught a mason up there, and he saw boyars with pale faces and an empty place with a name written on it. It isn't me, he said, though he could not read. Not yet, nodded the eldest, and straightened the knife beside the plate.",
  'myth-patriarshia':
    'The executioner raised his sword over Patriarch Evtimiy, and his arm stayed in the air, as if it were no longer his. The old man prayed for it, and the sword fell by itself. They sent him into exile. The whole city walked behind him to the last bend, and last of all walked the executioner.',
  'myth-kaleto':
    'Every army that left the Kaleto fortress left one guard behind and promised him to return. The Thracian, the Roman and the Bulgarian are still waiting. At night they share a fire. A boy fell asleep on the wall and woke up covered with three cloaks. At sunrise they turned to grass.',
  'myth-krushunski':
    'Samodivi bathed here and threw their shifts over the rock. A young man came in the dark to steal one, but there were thousands of shifts, all of them wet. At dawn they turned to stone just as they had been thrown. He is still looking for hers. That is why it drips: he wrings them out one by one.',
  'myth-raysko-praskalo':
    'A samodiva fell in love with a shepherd. He grew old, she did not. She climbed to the summit and asked heaven for water that brings back the years. On the way down it ran between her fingers and fell from the rock. She went back for more. The shepherd is long gone, and she is still carrying water.',
  'myth-nesebar':
    'On still mornings fishermen see streets beneath their boats. One of them dived for his anchor and came to a gate with a shiny ring. He knocked, out of good manners, and nothing happened. That same evening, three streets from the shore, his wife heard a voice from under the floor: who is it?',
  'myth-ropotamo':
    'Sura Lamia came in from the sea and lay in wait for boats on the river, and a lion watched her from the rock. She reached for a sleeping child, and the lion leaped. The water closed over both. In the morning a head of stone looked down from the rock, and white lilies floated on the river.',
  'myth-begliktash':
    'The priest of Begliktash pushed one stone every day, and time moved on. A mother with a sick child begged him for one more day. He did not push the stone, and the sun stood still above the forest. The child opened its eyes. Then the priest moved the stone, and that moment his hair went white.',
  'myth-troyanski':
    "A monk was carrying an icon of the Mother of God with three hands to Wallachia. Three times he set out from the hermit's by the river, and three times the horse turned back. He left her there and wept. At the bend he looked around: somebody was waving from the doorstep, and the hermit stood with folded arms.",
};
