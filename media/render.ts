import { draw, encodings } from './draw';
import { encode } from './draw/kit';
import type { MediaItem } from './items';

/** Generates the content of one media file. Call it in a worker process, because a crash of the renderer ends its process. */
export async function renderItem(item: MediaItem, path: string): Promise<Buffer> {
  switch (item.kind) {
    case 'sound':
      return (await import('./sound')).makeSound(item);
    case 'model':
      return (await import('./model')).makeModel(item, path);
    default:
      return encode(draw(item), path.endsWith('.png') ? 'png' : 'webp', encodings[item.kind]);
  }
}
