import type { MediaItem } from './items';
import { renderItem } from './render';

export interface Job {
  path: string;
  item: MediaItem;
}
export type Outcome = { body: Uint8Array } | { error: string };

process.on('message', ({ path, item }: Job) => {
  renderItem(item, path).then(
    (body) => process.send!({ body } satisfies Outcome),
    (error: Error) => process.send!({ error: error.stack ?? error.message } satisfies Outcome),
  );
});
process.on('disconnect', () => process.exit());
