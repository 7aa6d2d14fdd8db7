import { Alegreya_700Bold_Italic } from '@expo-google-fonts/alegreya/700Bold_Italic';
import { useFonts } from 'expo-font';
import type { ComponentProps } from 'react';
import type { TextStyle } from 'react-native';

import { Text } from '@/components/ui/Text';
import { useLanguageStore } from '@/translations/useLanguageStore';

/** The italic font of this screen. It loads here because no other screen uses it. */
export function useItalicFont(): TextStyle {
  const [isLoaded] = useFonts({ Alegreya_700Bold_Italic });
  const isChinese = useLanguageStore((state) => state.locale === 'zh');
  return isLoaded && !isChinese
    ? { fontFamily: 'Alegreya_700Bold_Italic', fontWeight: 'normal' }
    : { fontStyle: 'italic' };
}

export function ItalicText({ style, ...rest }: ComponentProps<typeof Text>) {
  return <Text variant="name" center {...rest} style={[useItalicFont(), style]} />;
}
