import { useEffect, useRef } from 'react';
import { AppState } from 'react-native';

import { startAmbience } from '@/services/sound/ambience';
import type { Ambience } from '@/services/sound/ambience.types';
import type { Sound } from '@/services/sound/sound.types';

interface Options {
  loop?: boolean;
  volume?: number;
  muted?: boolean;
  /** Goes on when the app comes back from the background. */
  resumes?: boolean;
}

/** A sound for as long as something shows. It pauses while the app is not in front. */
export function useAmbience(sound: Sound | undefined, options: Options): void {
  const { loop = false, volume = 1, muted = false, resumes = false } = options;
  const playing = useRef<Ambience>(undefined);
  const quiet = useRef(muted);
  const key = typeof sound === 'object' ? sound.uri : sound;

  useEffect(() => {
    if (key === undefined) return;
    let here = true;
    startAmbience(typeof key === 'string' ? { uri: key } : key, { loop, volume }).then(
      (started) => {
        if (!here) return started.stop();
        playing.current = started;
        started.setMuted(quiet.current);
        if (AppState.currentState !== 'active') started.pause();
      },
      (error: unknown) => console.warn('Sound of a model:', error),
    );
    const watching = AppState.addEventListener('change', (state) => {
      if (state !== 'active') playing.current?.pause();
      else if (resumes) playing.current?.play();
    });
    return () => {
      here = false;
      watching.remove();
      playing.current?.stop();
      playing.current = undefined;
    };
  }, [key, loop, volume, resumes]);

  useEffect(() => {
    quiet.current = muted;
    playing.current?.setMuted(muted);
  }, [muted]);
}
