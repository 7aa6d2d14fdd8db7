import type { PlaceTaleTexts } from '../../language';

export const texts: PlaceTaleTexts = {
  legendBg:
    'When the monastery was deserted, the last monk stayed to finish singing vespers. He was in no hurry. The candle burned down, the walls crumbled, trees grew in the cells, and he was still only halfway. They say a forest ranger heard him one winter and took off his cap. The voice stopped. "Why did you fall silent?" whispered the man. "I\'m waiting for someone to say amen," answered the rock. The ranger did not dare. That\'s why vespers isn\'t over yet.',
  historyBg:
    'The monastery is carved in a white limestone cliff near Varna. Hermits lived in it in the 13th and 14th centuries, and close by are the Catacombs, even older shelters in the rock.',
  funFactBg:
    '"Aladzha" is a Turkish word and means "many-colored." The name has remained from the bright wall paintings, and of them only patches have remained.',
  folkTaleBg:
    'A treasure hunter heard that the monks had walled in a golden gospel and went tapping on the walls. Tap, tap, he knocked. Tap, tap, answered the rock. He put his ear to it. He knocked for three nights, until he understood that what was answering was not his hammer but his heart. He drew back, and for a moment there was a terrible silence. He threw the hammer away and became a beekeeper. And the rock, say his grandchildren, still beats, evenly and calmly, if you lay your forehead on it and look for nothing.',
  beliefsBg:
    'You enter the cells bent low, and that is half the prayer. If you leave crumbs on the stone doorstep, the birds will lead you out of the forest. No tree is felled by the monastery: someone may be praying behind it.',
};
