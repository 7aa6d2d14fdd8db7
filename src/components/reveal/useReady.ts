import { useEffect } from 'react';

import { getReady } from '@/services/sound/sound';

import type { SoundSource } from './types';

/** Fetches what will sound in the midst of a celebration as soon as that begins. */
export function useReady(visible: boolean, ...sounds: SoundSource[]): void {
  const addresses = sounds.map(({ uri }) => uri).join('\n');
  useEffect(() => {
    if (visible) for (const uri of addresses.split('\n')) void getReady({ uri });
  }, [visible, addresses]);
}
