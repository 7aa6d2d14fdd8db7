import { useEffect, useState } from 'react';

import { fetchPicture } from '@/components/ui/Picture';
import { cdnUrl } from '@/services/media';

const fetched = new Map<readonly string[], Promise<boolean>>();

/** Asks once for the ten pictures of a set and tells whether all are there. */
function prefetchDigitImages(images: readonly string[]): Promise<boolean> {
  const known = fetched.get(images);
  if (known) return known;
  const asked = Promise.all(images.map((path) => fetchPicture(cdnUrl(path)))).then(
    () => true,
    () => {
      fetched.delete(images);
      return false;
    },
  );
  fetched.set(images, asked);
  return asked;
}

/** The pictures, once they can show at once. Without a network the reels are set in type instead of standing empty. */
export function useDigitPictures(images: readonly string[]): readonly string[] | undefined {
  const [ready, setReady] = useState<readonly string[]>();
  useEffect(() => {
    let here = true;
    void prefetchDigitImages(images).then((all) => here && all && setReady(images));
    return () => {
      here = false;
    };
  }, [images]);
  return ready === images ? images : undefined;
}
