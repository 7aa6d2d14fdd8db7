import type { ModelBytes } from './modelFiles.types';

/** The browser has its own cache. */
export const modelBytes: ModelBytes = async (uri) => {
  const response = await fetch(uri);
  if (!response.ok) throw new Error(`model: ${response.status}`);
  return response.arrayBuffer();
};
