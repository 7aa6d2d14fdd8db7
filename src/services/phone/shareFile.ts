import { isAvailableAsync, shareAsync } from 'expo-sharing';

import type { ShareFile } from './shareFile.types';

export const shareFile = (async ({ uri, mimeType, title, UTI }) => {
  if (!(await isAvailableAsync())) return false;
  await shareAsync(uri, { mimeType, dialogTitle: title, UTI });
  return true;
}) satisfies ShareFile;
