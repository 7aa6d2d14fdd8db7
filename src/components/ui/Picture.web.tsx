import { useEffect, useEffectEvent } from 'react';
import { Image, type ImageStyle, type StyleProp } from 'react-native';

import type { PictureProps } from './Picture.types';
import { useAvailableSize } from './useAvailableSize';

/** The browser caches pictures itself. A picture that failed to load is loaded again when the network is back. */
export function Picture({ source, label, fit = 'cover', blur, style, onError, ...rest }: PictureProps) {
  const available = useAvailableSize({ source, onError });
  const retry = useEffectEvent(available.retry);
  const hasFailed = available.failures > 0;
  useEffect(() => {
    if (!hasFailed) return;
    const retryOnline = () => retry();
    window.addEventListener('online', retryOnline);
    return () => window.removeEventListener('online', retryOnline);
  }, [hasFailed]);
  return (
    <Image
      key={available.failures}
      onError={available.fail}
      source={available.source}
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
