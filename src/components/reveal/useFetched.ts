import { useEffect, useState } from 'react';

import { fetchPicture } from '@/components/ui/Picture';

import type { PictureSource } from './types';

const LONGEST = 5000;

/** True once the picture of a showing is there, or has failed, or has kept the player waiting for too long. */
export function useFetched(visible: boolean, image: PictureSource): boolean {
  const uri = typeof image === 'object' ? image?.uri : undefined;
  const [settled, setSettled] = useState<string>();
  useEffect(() => {
    if (!visible || !uri) return;
    const go = () => setSettled(uri);
    const timer = setTimeout(go, LONGEST);
    fetchPicture(uri).then(go, go);
    return () => clearTimeout(timer);
  }, [visible, uri]);
  return !uri || settled === uri;
}
