import type { LifeTexts } from '../../language';

export const texts: LifeTexts = {
  biographyBg:
    'Ivan Asen was the son of old Tsar Asen. His cousin Boril seized the throne, and the boy fled far to the north, to the princes of Rus. Ten years later he returned a grown man and took back his crown.\n\nIn 1230 the ruler of Epirus, Theodore Komnenos, broke his oath of peace and marched on Bulgaria. Ivan Asen ordered the broken treaty to be hung on a spear and carried before the army in place of a banner. On 9 March, at Klokotnitsa, he won with far fewer men. Then he did something no one expected: he let the captured soldiers go home. Word of it galloped ahead of him, and cities opened their gates to him by themselves.\n\nHis realm reached three seas.\n\nIn his time gold coins were struck, merchants from Dubrovnik traveled freely on Bulgarian roads, and the Bulgarian church had a patriarch again.\n\nIn Tarnovo, in the Church of the Holy Forty Martyrs, the stone column still stands on which the tsar had his victories carved. The letters can be read to this day. Look for his name among them.',
};
