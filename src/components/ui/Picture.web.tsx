import { useEffect, useState } from 'react';
import { Image, type ImageStyle, type StyleProp } from 'react-native';

import type { PictureProps } from './Picture.types';

/** The browser caches pictures itself. A picture that failed to load is loaded again when the network is back. */
export function Picture({ source, label, fit = 'cover', blur, style, onError, ...rest }: PictureProps) {
  const [hasFailed, setFailed] = useState(false);
  useEffect(() => {
    if (!hasFailed) return;
    const retry = () => setFailed(false);
    window.addEventListener('online', retry);
    return () => window.removeEventListener('online', retry);
  }, [hasFailed]);
  return (
    <Image
      key={String(hasFailed)}
      onError={() => {
        setFailed(true);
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

export const prefetchPicture = (uri: string): Promise<unknown> => Image.prefetch(uri);
