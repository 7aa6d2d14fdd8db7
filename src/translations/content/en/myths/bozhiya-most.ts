import type { PlaceTaleTexts } from '../../language';

export const texts: PlaceTaleTexts = {
  legendBg:
    'Two villages hated each other across the river so much that even their dogs barked at one another. In spring the water carried off a cradle with a child in it. People ran from both banks, but there was no bridge. Then the mountain bent down. A man from the left and a woman from the right got there at the same time and pulled the child out. For a long time they argued about whose it was. It was from neither village. They say they brought it up together, and the mountain stayed bent. It wanted to see how things would turn out.',
  historyBg:
    "Bozhiya Most, God's Bridge, is between Lilyache and Chiren near Vratsa. It was left by a cave whose roof fell in, so that only a broad arch of rock remained. Traces of an old fortress can be seen nearby.",
  funFactBg:
    'Under the arch it is cool even on the hottest day, and light reflected from the water plays on the vault, as if the rock were remembering the river.',
  folkTaleBg:
    "The Devil boasted that he would build a finer bridge in one night. He hired a dragon to fire the kiln, talasami to lay the bricks and karakondjuli to carry the water. The karakondjuli drank the water, the talasami wanted to wall in the Devil, and the dragon fell asleep in the warm. By the first rooster's crow there was one brick. In a rage the Devil threw it into the river. The frogs climbed onto it and, as they explain in Chiren, have told the story every evening since, all of them at the same time.",
  beliefsBg:
    'You cross the bridge with something for the other side: an apple, a pebble or a kind word. Whoever wants to make up with someone waits for them in the middle. If both come, then it has already happened.',
};
