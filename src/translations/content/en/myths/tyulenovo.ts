import type { PlaceTaleTexts } from '../../language';

export const texts: PlaceTaleTexts = {
  legendBg:
    'At night the seals in the caves used to sigh like people. A fisherman went in to drive them out and found a woman on the rock, combing her hair, with a seal pup asleep beside her. "Hush," she said in the voice of his dead mother. He sat down and listened until dawn. They say the seals are long gone, and the sighs have stayed. Sometimes there are names among them. If you hear your own, don\'t answer, and step back from the edge.',
  historyBg:
    'The village is named after the monk seals that lived in its sea caves until the 20th century. The first Bulgarian oil was found here too, and the pumps still nod by the shore.',
  funFactBg:
    'The monk seal is among the rarest sea mammals in the world. On the Bulgarian coast it is considered extinct, but its caves still stand empty.',
  folkTaleBg:
    'The yudi envied the seals their warm skins and asked to borrow them for a night. The seals gave them, because they were polite. The yudi grew warm, fell asleep for the first time and in their sleep let go of all the voices they had stolen. The fishermen\'s houses filled with familiar words: "I\'m home," "Lay the table," "Don\'t cry." Since then, they say, when the wind blows from the sea, nobody on this shore locks their door.',
  beliefsBg:
    "You don't call from the edge, and you don't answer a call. Whoever has lost someone at sea sits down ten steps back and closes their eyes. Here, they say, voices sometimes come to see how we are.",
};
