import { useEffect, useState } from 'react';

import { prefetchPicture } from '@/components/ui/Picture';

import type { PictureSource } from './types';

const TIMEOUT_MS = 2000;

/** True once a picture is loaded, or its loading has failed or takes too long. */
export function useImageSettled(visible: boolean, image: PictureSource): boolean {
  const uri = typeof image === 'object' ? image?.uri : undefined;
  const [finishedUri, setFinishedUri] = useState<string>();
  useEffect(() => {
    if (!visible || !uri) return;
    const finish = () => setFinishedUri(uri);
    const timer = setTimeout(finish, TIMEOUT_MS);
    prefetchPicture(uri).then(finish, finish);
    return () => clearTimeout(timer);
  }, [visible, uri]);
  return !uri || finishedUri === uri;
}
