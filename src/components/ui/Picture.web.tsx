import { useEffect, useState } from 'react';
import { Image, type ImageStyle, type StyleProp } from 'react-native';

import type { PictureProps } from './Picture.types';

/** The browser keeps pictures by itself. One that did not come is fetched again when there is a network. */
export function Picture({ source, label, fit = 'cover', blur, style, onError, ...rest }: PictureProps) {
  const [isMissing, setMissing] = useState(false);
  useEffect(() => {
    if (!isMissing) return;
    const again = () => setMissing(false);
    window.addEventListener('online', again);
    return () => window.removeEventListener('online', again);
  }, [isMissing]);
  return (
    <Image
      key={String(isMissing)}
      onError={() => {
        setMissing(true);
        onError?.();
      }}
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
