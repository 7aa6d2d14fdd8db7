import type { ItemTaleTexts } from '../../language';

export const texts: ItemTaleTexts = {
  'lirata-na-orfey': {
    descriptionBg: 'Seven strings that made rivers slow down and stones lean closer to hear.',
    loreBg:
      "Apollo gave Orpheus the lyre, and the muses showed him where to put his fingers. The rest he learned from the mountain. When he began to play, the wolf lay down beside the lamb, and both pretended not to know each other. With it he went down to the kingdom of the dead, and with it he came out, only alone. Then the maenads tore him apart and threw the lyre into the Hebrus, today's Maritsa. It floated to the sea and never stopped playing. In the end it was lifted among the stars, where it is now. But in the Rhodopes they say that what is in the sky is only its reflection. That's why seven notes are sometimes heard by fast water at night, although the river knows only six.",
    powerBg: 'Tames wild beasts; sends guards to sleep; opens the underworld',
  },
  'mechut-na-krali-marko': {
    descriptionBg: 'A six-flanged mace as heavy as a millstone, which Marko twirled like a string of beads.',
    loreBg:
      'A samodiva nursed Krali Marko, and nothing was heavy to him after that. Only the mace had weight, and just as much as it needed. With it the hero opened the locked springs, freed three chains of slaves and went out against a lamia that lay across the road, three days\' walk long. One day he met a young man with a rifle. "What does this do?" asked Marko, and held out his hand. The bullet went through it. The hero looked at the hole for a long time. "Now even the greatest coward will kill the bravest, and from afar," he said, and threw the mace into the sea. "When you float up, I\'ll come back too." Ever since then fishermen have been careful about what weighs down their nets.',
    powerBg: 'Breaks rocks; unlocks springs; weighs heavy on a coward',
  },
  'amulet-madarski-konnik': {
    descriptionBg: 'A little bronze horse no bigger than a walnut that always knows which way home is.',
    loreBg:
      'The old Bulgars wore little bronze horses on their belts. Archaeologists still find them. They say Khan Asparuh gave one to each of the first to cross the Danube and told them: "If you get lost, put it down in the grass and close your eyes." When the man opened his eyes, he found the little horse facing the camp. Much later a master craftsman hung on ropes above Madara to carve a big horseman in the rock. He took his own little horse as a model. It came out so alive that at night the rider went down to water his mount. So the craftsman added a dog as well. It doesn\'t guard the horseman from enemies. It leads him back to the rock before dawn.',
    powerBg: 'Guards the rider on the road; shows the way home',
  },
  'chesankov-nozhche': {
    descriptionBg: 'A knife with a black handle that is rubbed with garlic on Christmas Eve.',
    loreBg:
      'On Christmas Eve Grandmother took the knife down from the beam, rubbed it with garlic and made the sign of the cross with it over the doorstep and the chimney. You don\'t cut bread with it. It cuts only what has no face. In Belogradchik they tell of a boy who set out at midnight to fetch the midwife for his mother, who was in labor. On the bridge something heavy jumped on his back. The boy was carrying a lantern in one hand and could not fight. He took out the knife and held it over his shoulder: "Hold this for me, I have no hand free." The karakondjul took hold of it, howled and fell into the water. The midwife came in time. The baby was named after his brother, and the blade has smelled of singed fur ever since, however often they wash it.',
    powerBg: 'Drives off karakondjuli; cuts fear; guards until the first rooster crows',
  },
  'oganyat-na-perperikon': {
    descriptionBg: 'A flame that drank wine and answered with the fates of others.',
    loreBg:
      "The wine was poured over the embers, and everyone looked up. The higher the flame leaped, the further the person would go. Before a liar the fire shrank like a beaten dog. Before Orpheus, they say, it bowed, for it knew one of its own. When the new faith came to the mountain, the last priest did not put the fire out. They say he laid one ember in a horn and hid it in the rock. Many have looked for it, always with pickaxes. But the ember doesn't glow for those who dig, only for those who ask. If you stand at the top after sunset and the stone under your palm is warmer than it should be, say nothing. You have already been answered.",
    powerBg: 'Shows the future; warms the honest; goes out before a lie',
  },
  'samodivska-riza': {
    descriptionBg: 'A shift without a single seam, woven by moonlight and hung out on a hawthorn.',
    loreBg:
      "It isn't sewn, because no needle passes through moonlight. The samodivi weave it when the mist is at its longest and wash it in a spring before any bird has drunk there. While it is on their shoulders, they weigh as much as a breath. If you hide the shift, the samodiva follows you, but not out of love. You're carrying her sky under your arm. They tell of a householder who locked it in nine chests, one inside another. The first year he opened only the outermost, to see if it was there. By the ninth he opened them every night, down to the last, and his wife watched from the doorway and counted the locks. One morning the chests were locked, the keys hung in their place, and the house looked very, very empty.",
    powerBg: 'Makes the body light; hides in mist; remembers its owner',
  },
  'zhiva-voda': {
    descriptionBg: 'Three drops from a spring between two mountains that strike each other.',
    loreBg:
      'At the end of the world two mountains strike each other day and night. Only at noon do they stop, just long enough to draw breath, and then a spring can be seen between them. A lamia guards it on this side, and a lamia guards it on the other. In the tale the youngest brother gallops in, scoops and leaps out, and the mountains tear off only the tip of his horse\'s tail. With three drops he wakes his brothers, who had abandoned him. They sit up, rub their eyes and say: "What a long sleep we have had!" "A long one," he answers, and puts the little pitcher away. He tells them nothing more. There\'s enough water for everyone, but few come back with it. The hard part is not to pass between the mountains. The hard part is to decide for whom.',
    powerBg: 'Gives back life; wakes those turned to stone; opens eyes',
  },
  'martva-voda': {
    descriptionBg: 'Water without taste and without reflection that joins what was torn apart.',
    loreBg:
      "Without it the living water is no help. First the dead water joins what was severed and closes the wound, and only then does the living water give back breath. If you mix up the order, you'll wake a pain that has nowhere to go. They say the dead water gathers at the bottom of a lake in Rila, under ice that waits in the shade even in August. A zmeyitsa guards it. Once she drank of it herself, when the man she loved grew old and she did not. Since then nothing hurts her, and that is exactly what she can't forgive herself. Whoever brings her a good memory receives a full pitcher. Whoever brings her a lie sees his own face in the water. And this water doesn't reflect the living.",
    powerBg: 'Closes wounds; joins what was severed; lulls pain',
  },
  'vampirski-kol': {
    descriptionBg: 'A hawthorn stake, cut without a word and sharpened with three strokes.',
    loreBg:
      "The hawthorn must have grown at a crossroads and be cut on a Saturday, with nobody speaking. Three strokes make the point: one for the name, one for the home and one for the road. The vampire hunter doesn't drive it in out of malice. First he asks the dead man what he did not manage to tell the living, and only then lets him go. In Sozopol archaeologists found a man from the Middle Ages pinned through the chest with iron. His neighbors evidently wanted to be sure. What he had done in life nobody knows. Perhaps something terrible. Or perhaps only a cat had passed where it should not.",
    powerBg: "Stops the undead; guards the doorstep; doesn't rot",
  },
  'yudino-ogledalo': {
    descriptionBg: 'A round of silver on which breath stays on the inside.',
    loreBg:
      "The yuda doesn't look at herself in it. She looks through it. In Shiroka Laka they tell of a girl who found a silver mirror by the bridge, as cold as a fish. The first day she saw herself more beautiful. The second day more beautiful still, but one step further in. On the third there was only a room in the mirror, and in the room someone was combing her hair. The kukeri saved her. They came into the yard with their bells and made such a noise that the silver sweated and for a moment showed everyone who had ever looked into it. The girl was right at the front. They pulled her out by her braid. Since then the mirrors in the village are turned to the wall before the feast.",
    powerBg: "Shows who you are waiting for; lies in mist; doesn't break",
  },
  'zduhachov-poyas': {
    descriptionBg: 'A red sash with which the zduhach ties himself to the earth before he falls asleep.',
    loreBg:
      "You can't tell a zduhach by looking. He plows like the others, only he says less and lies down as soon as it darkens over the mountains. Then his wife puts the red sash around him and ties the end to the tree in the yard, so that the soul knows the way back. Up there he fights the hala for the wheat of the whole village. Down here his body sweats and clenches its fists. In the hamlets of Gabrovo they tell how a child saw the sash pulled taut upward like a kite string and, out of a good heart, untied it. No hail fell. The fields were saved. Only the zduhach did not wake. And still today, when all the clouds over Uzana move east, one little cloud stays behind, circling on the spot and looking for the end of the string.",
    powerBg: 'Lets the soul go up to the clouds; brings it back; stops hail',
  },
  'navyashka-lyulka': {
    descriptionBg: "A willow cradle that rocks even when there's nobody in the room.",
    loreBg:
      "A craftsman near Gabrovo made it for his first child, but the cradle stayed empty. He neither burned it nor gave it away. He put it by the hearth, and in the evenings, while he carved, he nudged it with his foot. They say that during the Unclean Days a nav began to cry under the eaves. It cried like a bird that doesn't know it's a bird. The craftsman opened the window, nudged the cradle and said: \"It isn't taken.\" The crying came in and fell quiet. Until Epiphany the cradle rocked by itself, day and night. Then it stopped, and in the pillow there was a hollow the size of a walnut. The next year a girl was born in the house. She never cried at night. She used to say she had someone to rock her.",
    powerBg: 'Quiets crying; guards the newborn; rocks by itself',
  },
};
