import type { MediaItem } from './mediaItems';
import { renderMediaItem } from './renderMediaItem';

export interface RenderJob {
  path: string;
  item: MediaItem;
}
export type RenderResult = { body: Uint8Array } | { error: string };

process.on('message', ({ path, item }: RenderJob) => {
  renderMediaItem(item, path).then(
    (body) => process.send!({ body } satisfies RenderResult),
    (error: Error) => process.send!({ error: error.stack ?? error.message } satisfies RenderResult),
  );
});
process.on('disconnect', () => process.exit());
