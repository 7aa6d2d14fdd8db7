import type { LifeTexts } from '../../language';

export const texts: LifeTexts = {
  biographyBg:
    'Panayot Volov was born in Shumen about 1850. He studied in Russia and came back a teacher, quiet and well read, one of those who first hear others out.\n\nIn the winter of 1876 he crossed the frozen Danube as chief apostle of the Fourth Revolutionary District. Panagyurishte, Koprivshtitsa and dozens of mountain villages were in his charge. When he saw that his assistant Benkovski was better at firing people up, Volov was not angry. He gave up first place to him and went on working. On 14 April, in the forest of Oborishte, delegates from the whole area met in secret. There they took an oath and decided on the uprising.\n\nFew people in this world know how to step aside like that without walking away.\n\nAfter the defeat Volov headed north with two comrades. They walked through ashes and hunger until they came to the Yantra near Byala, in flood. The river did not let him reach the other bank.\n\nHe was twenty-six years old. Shumen keeps his memory, and at Oborishte the tall beeches still rustle over the clearing, as if the meeting were about to begin.',
};
