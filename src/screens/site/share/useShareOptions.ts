import type { CameraType } from 'expo-camera';
import { useState } from 'react';

/** Remembers whether to show the name and which camera to use, for as long as the page is open. */
export function useShareOptions() {
  const [showName, setShowName] = useState(true);
  const [facing, setFacing] = useState<CameraType>('back');
  return { showName, setShowName, facing, setFacing };
}

export type ShareOptions = ReturnType<typeof useShareOptions>;
