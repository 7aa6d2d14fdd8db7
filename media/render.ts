import { draw, encodings } from './draw';
import { encode } from './draw/kit';
import type { MediaItem } from './items';

/** Makes the body of one file. Runs in a process of its own, since a renderer that gives up takes its process along. */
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
