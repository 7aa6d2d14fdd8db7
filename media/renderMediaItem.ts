import { renderPicture, pictureEncodings } from './draw';
import { encodePicture } from './draw/kit';
import type { MediaItem } from './mediaItems';

/** Generates the content of one media file. Call it in a worker process, because a crash of the renderer ends its process. */
export async function renderMediaItem(item: MediaItem, path: string): Promise<Buffer> {
  switch (item.kind) {
    case 'sound':
      return (await import('./sound')).makeSound(item);
    case 'model':
      return (await import('./model')).makeModel(item, path);
    default:
      return encodePicture(
        renderPicture(item),
        path.endsWith('.png') ? 'png' : 'webp',
        pictureEncodings[item.kind],
      );
  }
}
