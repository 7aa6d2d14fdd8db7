import { Image } from 'expo-image';
import type { ImageStyle, StyleProp } from 'react-native';

import type { PictureProps } from './Picture.types';

/** A picture that stays on the phone once it has been seen: also without a network. */
export function Picture({ source, label, fit = 'cover', blur, style, ...rest }: PictureProps) {
  return (
    <Image
      source={typeof source === 'number' ? source : { uri: source.uri }}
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

/** Keeps a picture ready, so that it is there in the frame that first shows it. Rejects when it does not come. */
export const fetchPicture = (uri: string): Promise<unknown> =>
  Image.prefetch(uri, 'memory-disk').then((came) => came || Promise.reject(new Error('no picture')));
