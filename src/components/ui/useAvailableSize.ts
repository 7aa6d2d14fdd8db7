import { useState } from 'react';

import { getOtherSizes } from '@/services/media';

import type { PictureProps } from './Picture.types';

/**
 * Lets a picture show without a network if it was seen before in any size. After each call of `fail`, `source` is the next
 * size. After the last one it is the first again, because that one should load when the network is back.
 */
export function useAvailableSize({ source, onError }: Pick<PictureProps, 'source' | 'onError'>) {
  const uri = typeof source === 'object' ? source.uri : '';
  const [failed, setFailed] = useState({ uri, count: 0 });
  const failures = failed.uri === uri ? failed.count : 0;
  const otherSizes = failures ? getOtherSizes(uri) : [];
  const otherSize = otherSizes[failures - 1];
  return {
    source: otherSize ? { uri: otherSize } : source,
    failures,
    fail: () => {
      const sizes = getOtherSizes(uri).length;
      if (failures <= sizes) setFailed({ uri, count: failures + 1 });
      if (failures === sizes) onError?.();
    },
    retry: () => setFailed({ uri, count: 0 }),
  };
}
