import { useEffect } from 'react';

import { getReady } from '@/services/sound/sound';

import type { SoundSource } from './types';

/** Loads sounds when a celebration begins, so that they are ready when it plays them. */
export function useReady(visible: boolean, ...sounds: SoundSource[]): void {
  const addresses = sounds.map(({ uri }) => uri).join('\n');
  useEffect(() => {
    if (visible) for (const uri of addresses.split('\n')) void getReady({ uri });
  }, [visible, addresses]);
}
