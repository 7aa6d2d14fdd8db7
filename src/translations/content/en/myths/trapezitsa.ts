import type { PlaceTaleTexts } from '../../language';

export const texts: PlaceTaleTexts = {
  legendBg:
    'On the day Tarnovo fell, a table was left laid on the hill. They say that on that night every year glasses can still be heard under the ground. A stonemason was caught up there by darkness and saw a long table and boyars with pale faces. One seat was empty, and beside the plate a name was written. "That\'s not me," said the mason, although he could not read. "Not yet," nodded the eldest, and straightened the knife by the plate.',
  historyBg:
    "The foundations of about twenty churches and many boyars' houses have been found on Trapezitsa. The relics of Saint John of Rila rested in one of the churches for nearly three centuries.",
  funFactBg:
    "Where the name comes from isn't certain: from a word for table, from a word for pit, or from the guards of the passes. The argument is most heated just before lunch.",
  folkTaleBg:
    'Asen and Peter were having supper from one pot with two spoons. A hungry old man came. Peter gave him his spoon; Asen gave him his seat. "Which of you\'ll be tsar?" asked the guest. "He will," said the brothers, pointing at each other. The old man wiped the spoon and stuck it in the ground. "Build as far as its shadow reaches." At sunset the shadow stretched right across the river. The brothers looked at each other and, as they joke in Tarnovo, decided to start at the nearer end.',
  beliefsBg:
    "Before you eat on the hill, break off a bite and put it aside for the one who has been late since 1393. You don't pull up a chair after dark: if one creaks by itself, it's already taken.",
};
