import type { ShareFile } from './shareFile.types';

/**
 * expo-sharing passes only the URL of the file, but browsers need the file itself. Those without a share sheet, as on
 * many computers, save it.
 */
export const shareFile = (async ({ uri, name, mimeType, title }): Promise<boolean> => {
  const bytes = await (await fetch(uri)).arrayBuffer();
  const shareData = { title, files: [new File([bytes], name, { type: mimeType })] };
  if (navigator.canShare?.(shareData)) await navigator.share(shareData);
  else Object.assign(document.createElement('a'), { href: uri, download: name }).click();
  return true;
}) satisfies ShareFile;
