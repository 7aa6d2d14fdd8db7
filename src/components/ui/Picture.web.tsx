import { Image, type ImageStyle, type StyleProp } from 'react-native';

import type { PictureProps } from './Picture.types';

/** The browser keeps pictures by itself. */
export function Picture({ source, label, fit = 'cover', blur, style, ...rest }: PictureProps) {
  return (
    <Image
      source={source}
      resizeMode={fit}
      blurRadius={blur}
      accessible={!!label}
      accessibilityLabel={label}
      style={style as StyleProp<ImageStyle>}
      {...rest}
    />
  );
}

export const fetchPicture = (uri: string): Promise<unknown> => Image.prefetch(uri);
