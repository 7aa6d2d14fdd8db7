import { useEffect } from 'react';

import { preloadSound } from '@/services/sound/soundEffects';

import type { SoundSource } from './types';

/** Loads sounds when a celebration begins, so that they are ready when it plays them. */
export function usePreloadSounds(visible: boolean, ...sounds: SoundSource[]): void {
  const addresses = sounds.map(({ uri }) => uri).join('\n');
  useEffect(() => {
    if (visible) for (const uri of addresses.split('\n')) void preloadSound({ uri });
  }, [visible, addresses]);
}
