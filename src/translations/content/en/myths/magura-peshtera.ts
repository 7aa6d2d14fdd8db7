import type { PlaceTaleTexts } from '../../language';

export const texts: PlaceTaleTexts = {
  legendBg:
    "They say the last artist drew everyone in his clan: the hunters, the women with raised arms, the dog. There was no room left for him, so he added himself at the end, tiny and with his back turned. Then he blew out the light. If you bring in fire, the figures flicker. Their number doesn't always come out the same. Sometimes the small one with his back turned is missing. Then don't turn around. He likes to look guests in the face.",
  historyBg:
    'The drawings in Magura were made with bat guano at different times, the oldest of them thousands of years ago. People lived in the cave, and long before them so did enormous cave bears.',
  funFactBg:
    "Sparkling wine matures in one of Magura's galleries. Darkness and cool air turned out to be good for more than drawings.",
  folkTaleBg:
    "During the Unclean Days a karakondjul hid from the roosters in the cave and saw people dancing on the wall. He longed to join in. He put his hand to it, and it turned flat and black. He wanted to pull away, but he was already in step. By morning he had joined in altogether. That's why, they'll tell you in Rabisha, they have no karakondjuli. And among the drawings there is one dancer that scholars can't explain. He is holding on to the others very tightly, and he has hooves.",
  beliefsBg:
    'Your shadow must not fall on a drawing, for it may be taught to dance and then not go home with you. On leaving you say "thank you for the dance," even if nobody has moved.',
};
