import type { LoadModelFile } from './loadModelFile.types';

/** The browser has its own cache. */
export const loadModelFile: LoadModelFile = async (uri) => {
  const response = await fetch(uri);
  if (!response.ok) throw new Error(`model: ${response.status}`);
  return response.arrayBuffer();
};
