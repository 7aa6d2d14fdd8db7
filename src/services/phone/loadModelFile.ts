import { File, Paths } from 'expo-file-system';

import type { LoadModelFile } from './loadModelFile.types';

/** Saves downloaded models on the phone, so that they work offline later. */
export const loadModelFile: LoadModelFile = async (uri) => {
  if (uri.startsWith('file:')) return new File(uri).arrayBuffer();
  const cached = new File(
    Paths.cache,
    `model-${uri.replace(/^.*?\/assets\//, '').replace(/[^\w.-]+/g, '-')}`,
  );
  if (!cached.exists) {
    // An interrupted download leaves an incomplete file, so the file gets its final name only when it is complete.
    const download = new File(Paths.cache, `${cached.name}.${Date.now()}`);
    await File.downloadFileAsync(uri, download, { idempotent: true });
    await download.move(cached, { overwrite: true });
  }
  return cached.arrayBuffer();
};
