import type { PlaceTaleTexts } from '../../language';

export const texts: PlaceTaleTexts = {
  legendBg:
    'Emperor Nikephoros sealed Krum\'s treasury and set fire to his palace. "You have won," the khan sent word. "Take what you want and go." Nikephoros laughed. Then through the ashes came a woman without a speck of dust on her. "If you don\'t wish to go," she said, "you won\'t leave." Three nights later the pass was closed at both ends. Soon Krum raised a toast. The cup was still laughing.',
  historyBg:
    "Pliska was the first capital of Danubian Bulgaria. In 811 Nikephoros I burned it down, but on the way back he fell with his army. By Krum's order the emperor's skull was bound in silver and made into a cup.",
  funFactBg:
    "The chronicler writes that Krum invited the Slavic princes to his table and drank with them from the unusual cup. He doesn't say whether anyone refused.",
  folkTaleBg:
    'In the underground passage below the palace lived a she-dragon. Nobody chased her away, because in winter she warmed the floor. When the city caught fire, a girl hid with her. "How long shall I wait?" "Until it cools down," said the she-dragon, and wrapped her in her tail. The girl fell asleep. They say she came out in a field full of sheep, greeted the shepherd in the khan\'s name and asked the way to the palace. The shepherd looked around. There were not even ashes.',
  beliefsBg:
    "You don't take a brick from Pliska as a souvenir: whoever brings one home dreams of fire and wakes with the smell of smoke in their hair. Put it back in its place, and you'll soon find something you lost yourself long ago.",
};
