import type { PlaceTaleTexts } from '../../language';

export const texts: PlaceTaleTexts = {
  legendBg:
    'A dragon was stealing sheep, and the shepherds decided to outwit him. They loaded the donkeys with tinder, lit it and drove them to the cave. The dragon swallowed the fire and flew off to look for water. The faster he flew, the fiercer he burned. He went through the mountain as red-hot iron goes through wax, and the marble was left standing in arches. The donkeys, they say, got out in time. The river is still looking for him, to put him out.',
  historyBg:
    "The bridges are what is left of a marble cave whose roof fell in. The big one is about forty-five meters high, and it's cool under its vaults even in the greatest heat.",
  funFactBg:
    'The place was once called Erkyupriya, "earth bridge." You really can cross the big bridge without noticing that there\'s no earth below.',
  folkTaleBg:
    'A shepherd boy heard a horo under the bridge and looked in. Samodivi were dancing, and their shadows turned on the marble. One shadow had no samodiva. It lifted its head and waved to him: come. "I can\'t," he said. "I have sheep." The shadow shrugged. They say that in the morning all the sheep were there, and one more besides. The new one cast no shadow, gave the best milk and at full moon disappeared under the bridge.',
  beliefsBg:
    "Under the vault you call out only something good, because the rock gives it back twofold. On the bridge you don't talk about dragons: if that one is still burning somewhere, there's no need for him to learn where the water is.",
};
