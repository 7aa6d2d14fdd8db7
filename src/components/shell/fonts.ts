import { Alegreya_500Medium_Italic } from '@expo-google-fonts/alegreya/500Medium_Italic';
import { Alegreya_700Bold } from '@expo-google-fonts/alegreya/700Bold';
import { Alegreya_800ExtraBold } from '@expo-google-fonts/alegreya/800ExtraBold';
import { Alegreya_900Black } from '@expo-google-fonts/alegreya/900Black';
import { FontDisplay, loadAsync } from 'expo-font';

const swap = (uri: number) => ({ uri, display: FontDisplay.SWAP });

/** Nothing waits for a font: texts stand in the phone's own face until theirs has come. */
export function loadFonts(): void {
  void loadAsync({
    Alegreya_700Bold: swap(Alegreya_700Bold),
    Alegreya_800ExtraBold: swap(Alegreya_800ExtraBold),
    Alegreya_900Black: swap(Alegreya_900Black),
    Alegreya_500Medium_Italic: swap(Alegreya_500Medium_Italic),
  }).catch(() => undefined);
}
