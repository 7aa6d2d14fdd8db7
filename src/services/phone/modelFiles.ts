import { File, Paths } from 'expo-file-system';

import type { ModelBytes } from './modelFiles.types';

/** A model that has been seen once stays on the phone: it turns without a network too. */
export const modelBytes: ModelBytes = async (uri) => {
  if (uri.startsWith('file:')) return new File(uri).arrayBuffer();
  const kept = new File(Paths.cache, `model-${uri.replace(/^.*?\/assets\//, '').replace(/[^\w.-]+/g, '-')}`);
  if (!kept.exists) {
    // A download that breaks off leaves a part of a file, so it gets its name only when it is whole.
    const fresh = new File(Paths.cache, `${kept.name}.${Date.now()}`);
    await File.downloadFileAsync(uri, fresh, { idempotent: true });
    await fresh.move(kept, { overwrite: true });
  }
  return kept.arrayBuffer();
};
