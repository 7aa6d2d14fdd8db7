import { Image } from 'react-native';

import { Picture } from '@/components/ui/Picture';
import type { MediaImageSource } from '@/services/media';
import { colors } from '@/theme';

/** A hero's portrait, or the logo of the app for the guide. */
export function ChatAvatar({ portrait, size = 40 }: { portrait?: MediaImageSource; size?: number }) {
  const square = { width: size, height: size };
  if (!portrait) {
    return <Image source={require('../../../assets/images/logo.webp')} resizeMode="contain" style={square} />;
  }
  return (
    <Picture
      source={portrait}
      style={{ ...square, borderRadius: size / 2, borderWidth: 2, borderColor: colors.gold }}
    />
  );
}
