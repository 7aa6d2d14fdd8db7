import type { ModelBytes } from './modelFiles.types';

/** The browser keeps files by itself. */
export const modelBytes: ModelBytes = async (uri) => {
  const answer = await fetch(uri);
  if (!answer.ok) throw new Error(`model: ${answer.status}`);
  return answer.arrayBuffer();
};
