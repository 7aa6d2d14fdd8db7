import type { PlaceTaleTexts } from '../../language';

export const texts: PlaceTaleTexts = {
  legendBg:
    'Two brothers buried stolen gold in the cave and swore to keep silent. "Nobody can see us here," said the elder. The rock above them cracked in two places, very quietly. The younger lifted his head and saw that the ceiling was looking at him. He gave back his share before sunrise. The elder stayed to guard the other. They say nobody ever saw him again. But after rain the eyes weep, and the drops always fall on the same spot.',
  historyBg:
    'Prohodna near Karlukovo has two entrances, and the bigger one is about forty-five meters high. People took shelter here in prehistory. The two openings in the vault are the work of water.',
  funFactBg:
    'Scenes of the film "Time of Violence" were shot under the Eyes. And from the edge of the big entrance the brave jump with a bungee rope.',
  folkTaleBg:
    'A dragon moved into the cave but could not sleep a wink: two eyes were looking at him from above. He called Sly Peter to close them. "Tell them something shameful about themselves," said Peter. The dragon thought for three days. He kept remembering shameful things, but they were his own. He was so ashamed that he closed his own eyes. They say he is still asleep somewhere around the bend. And Peter took his pay and scratched his head: "That\'s the first time I\'ve fooled anyone with the truth."',
  beliefsBg:
    "Stand under the two eyes and admit in your mind one thing you have kept quiet about. If you close your own and it grows light, you're forgiven. If it grows wet, then it has simply been raining.",
};
