import type { ShareFile } from './shareFile.types';

/** expo-sharing hands browsers the address of a file, which they refuse: they want the file itself. */
export const shareFile = (async ({ uri, name, mimeType, title }) => {
  const bytes = await (await fetch(uri)).arrayBuffer();
  const shared = { title, files: [new File([bytes], name, { type: mimeType })] };
  if (!navigator.canShare?.(shared)) return false;
  await navigator.share(shared);
  return true;
}) satisfies ShareFile;
