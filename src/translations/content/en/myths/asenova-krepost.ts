import type { PlaceTaleTexts } from '../../language';

export const texts: PlaceTaleTexts = {
  legendBg:
    "The church above the drop collapsed every night. The master builder did not want to wall in anyone's shadow. \"I'll wall in a song,\" he said, and sang while he laid the stones. In the morning the wall stood, and he had lost his voice. They say that when it blows from the gorge, a man's voice sings inside, without words. Once a singer tried to keep up with it. At the hardest passage the voice stopped and waited for him to draw breath.",
  historyBg:
    'The fortress guards the road through the Rhodopes to the Aegean. Tsar Ivan Asen II strengthened it in 1231, and the church of the Holy Mother of God of Petrich still stands on the edge of the rock.',
  funFactBg:
    'The church has two floors, like a house: below was the storeroom, above the place of prayer. The only thing it never had was neighbors.',
  folkTaleBg:
    'The knight Renier sat besieged here for thirteen months. The bread ran out, and so did the stories. One night a shadow sat down opposite him. "Who are you?" "From here." They played at pebbles, and the knight lost his spurs, his shield and in the end his name. When they came to free him and called him, he did not turn around. "Go," whispered the wall, "I\'m giving it back." The talasam kept only the spurs. Old carters used to hear them ringing on the steps at night.',
  beliefsBg:
    "You don't throw pebbles into the drop: the talasam carries them back up, and in the morning you find them on your doorstep. In the church you sing softly, so that the one in the wall can hear his own voice as well.",
};
