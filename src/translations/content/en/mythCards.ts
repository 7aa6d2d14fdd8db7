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
};
