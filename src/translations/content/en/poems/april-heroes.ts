import type { PoemTexts } from '../../language';

export const texts: PoemTexts = {
  'po-patya-dreven': {
    excerptBg: 'Along the ancient road, the old, old road\nrides horseman after horseman.',
    contextBg:
      'Composed especially for those who travel with this app. Its rhythm is that of an old Bulgarian dance, and the road is the same one along which you, too, go from place to place.',
    fullTextBg:
      'Along the ancient road, the old, old road\nrides horseman after horseman.\nThe stone remembers, the river sings,\nevery mountain knows them.\n\nWho has passed by here, who fell asleep,\nwho left a spark behind him?\nLift up your eyes and go straight ahead:\nthe road has waited since daybreak.',
  },
};
