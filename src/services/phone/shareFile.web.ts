import type { ShareFile } from './shareFile.types';

/** expo-sharing passes only the URL of the file, but browsers need the file itself. */
export const shareFile = (async ({ uri, name, mimeType, title }) => {
  const bytes = await (await fetch(uri)).arrayBuffer();
  const shareData = { title, files: [new File([bytes], name, { type: mimeType })] };
  if (!navigator.canShare?.(shareData)) return false;
  await navigator.share(shareData);
  return true;
}) satisfies ShareFile;
