import type { CameraType } from 'expo-camera';
import { useState } from 'react';

/** Who likes to post without a name, or with the front camera, says so once for as long as the page is open. */
export function useShareChoices() {
  const [showName, setShowName] = useState(true);
  const [facing, setFacing] = useState<CameraType>('back');
  return { showName, setShowName, facing, setFacing };
}

export type ShareChoices = ReturnType<typeof useShareChoices>;
