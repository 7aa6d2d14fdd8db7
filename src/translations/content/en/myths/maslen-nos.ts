import type { PlaceTaleTexts } from '../../language';

export const texts: PlaceTaleTexts = {
  legendBg:
    'A ship with amphorae full of olive oil was running from a storm and from something under the storm. "Break them!" shouted the captain. The oil spread, the sea turned as smooth as glass, and for the first time they all saw what was swimming below. It saw them too. Nobody moved. The ship slid to the shore without a sound. They say that to the end of their lives the sailors ate their bread dry and never said a word.',
  historyBg:
    'The rocks under the water off the cape near Primorsko wrecked many ships. Its name is linked to the cargoes of olive oil that spilled and calmed the waves.',
  funFactBg:
    'Oil really does calm waves. Sailors have known it since antiquity, and Benjamin Franklin tested it with a spoonful of oil on a pond.',
  folkTaleBg:
    'One autumn the oil for the lighthouse ran out, and a sail was flickering in the storm. The keeper\'s daughter poured the supply for the whole winter into the lamp. The ship turned at the last moment. "A good thing there were two lights," said the captain, "one above and one below, right by the water." "There\'s nobody below," answered the keeper. Fishermen believe that the second light is still lit whenever someone on this shore gives their last to a stranger.',
  beliefsBg:
    'Before a storm fishermen let three drops of oil fall in the water and say: "May it be soft for you, old one." If the patch spreads in a circle, they go out. If it moves against the wind, they remember something that has to be done at home.',
};
