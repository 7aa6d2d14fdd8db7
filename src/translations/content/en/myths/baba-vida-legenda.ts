import type { PlaceTaleTexts } from '../../language';

export const texts: PlaceTaleTexts = {
  legendBg:
    'They say matchmakers came to Vida from three princes. The first wanted the Danube, the second the plain, and the third only her. Him she almost came to love. "Will you come with me?" he asked. Vida looked out from the tower. Below, people were taking their children in behind her wall, because it was getting dark. She stayed. When she lay down to die, the whole town gathered under her window, and a child cried: "Grandmother Vida!" And she, who had no children, turned her head.',
  historyBg:
    'Baba Vida is the best preserved medieval castle in Bulgaria. It was raised on the foundations of Roman Bononia and was the home of Ivan Sratsimir, the last tsar of Vidin.',
  funFactBg:
    'The moat around the castle was filled straight from the Danube. More cats cross it today than enemies did in all those centuries.',
  folkTaleBg:
    'The western tower kept cracking however often they built it. At dusk the master builder measured a shadow with a thread and walled the thread in. Only in the morning did he understand that he had measured his own. He finished the tower, gave away his hammers, and on the fortieth day he lay down. They say he goes around at night with a trowel and fills the cracks before anyone sees them. "Good work," the people of Vidin tell the wall. And if it\'s very quiet, he answers: "We\'ll see."',
  beliefsBg:
    'Whoever has a hard decision to make lays a palm on the old stone by the gate and says "grandmother" in their mind. You greet the wall in the evening, because by day it is full of guests and she can\'t hear.',
};
