import type { CameraType } from 'expo-camera';
import { useState } from 'react';

/** Remembers whether to show the name and which camera to use, for as long as the page is open. */
export function useShareChoices() {
  const [showName, setShowName] = useState(true);
  const [facing, setFacing] = useState<CameraType>('back');
  return { showName, setShowName, facing, setFacing };
}

export type ShareChoices = ReturnType<typeof useShareChoices>;
