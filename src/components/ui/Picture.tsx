import { Image } from 'expo-image';
import type { ImageStyle, StyleProp } from 'react-native';

import type { PictureProps } from './Picture.types';
import { useAvailableSize } from './useAvailableSize';

/** An image that is cached on the phone, so that it also shows offline. */
export function Picture({ source, label, fit = 'cover', blur, style, onError, ...rest }: PictureProps) {
  const available = useAvailableSize({ source, onError });
  return (
    <Image
      source={typeof available.source === 'number' ? available.source : { uri: available.source.uri }}
      onError={available.fail}
      cachePolicy="disk"
      contentFit={fit}
      blurRadius={blur}
      accessible={!!label}
      accessibilityLabel={label}
      style={style as StyleProp<ImageStyle>}
      {...rest}
    />
  );
}

/** Loads a picture into the cache. Rejects when it cannot be loaded. */
export const prefetchPicture = (uri: string): Promise<unknown> =>
  Image.prefetch(uri, 'memory-disk').then(
    (isLoaded) => isLoaded || Promise.reject(new Error('Picture not loaded')),
  );
