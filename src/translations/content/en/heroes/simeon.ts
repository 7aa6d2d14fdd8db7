import type { LifeTexts } from '../../language';

export const texts: LifeTexts = {
  biographyBg:
    'Simeon was the third son of Prince Boris, and no one thought he would ever rule. His father sent him to study in Constantinople, at the best school of the time, to become a churchman.\n\nFate decided otherwise. In 893 Simeon took the throne and made Veliki Preslav his capital, a city of white stone with a Golden Church. He gathered men of letters around him and himself read late into the night. It was then that Chernorizets Hrabar wrote why the Slavs too have a right to letters of their own, and John the Exarch described the palace as if we were still standing open-mouthed at its gates. When there had to be war, the tsar made war: in 917, by the river Achelous, the Bulgarians won one of the greatest battles of the Middle Ages.\n\nThat is why Bulgarians call his time the Golden Age.\n\nUnder Simeon Bulgaria stretched from the Black Sea all the way to the Adriatic, and its ruler was now called tsar.\n\nHe died in May 927. His palaces are ruins in the grass. But the letters he cared for are alive: Bulgarians read them to this day.',
};
