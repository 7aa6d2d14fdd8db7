import { prefetchPicture } from '@/components/ui/Picture';
import { useAsyncData } from '@/components/ui/useAsyncData';
import { cdnUrl } from '@/services/media';

type Images = readonly string[];

const loading = new Map<Images, Promise<Images | undefined>>();

/** Loads the ten pictures of a set once. Undefined when one of them is missing. */
function prefetchDigitImages(images: Images): Promise<Images | undefined> {
  const started = loading.get(images);
  if (started) return started;
  const result = Promise.all(images.map((path) => prefetchPicture(cdnUrl(path)))).then(
    () => images,
    () => {
      loading.delete(images);
      return undefined;
    },
  );
  loading.set(images, result);
  return result;
}

/** The pictures, once all of them are loaded. Until then, and without a network, the reels show text. */
export function useDigitImages(images: Images): Images | undefined {
  const { value: ready } = useAsyncData(prefetchDigitImages, images);
  return ready === images ? images : undefined;
}
