import { useEffect, useRef } from 'react';
import { AppState } from 'react-native';

import { startBackgroundSound } from '@/services/sound/backgroundSound';
import type { BackgroundSound } from '@/services/sound/backgroundSound.types';
import type { Sound } from '@/services/sound/soundEffects.types';

interface Options {
  loop?: boolean;
  volume?: number;
  muted?: boolean;
  /** Whether the sound continues when the app returns to the foreground. */
  resumes?: boolean;
}

/** Plays a sound while the component is mounted. It pauses when the app goes to the background. */
export function useBackgroundSound(sound: Sound | undefined, options: Options): void {
  const { loop = false, volume = 1, muted = false, resumes = false } = options;
  const playing = useRef<BackgroundSound>(undefined);
  const isMuted = useRef(muted);
  const key = typeof sound === 'object' ? sound.uri : sound;

  useEffect(() => {
    if (key === undefined) return;
    let isMounted = true;
    startBackgroundSound(typeof key === 'string' ? { uri: key } : key, { loop, volume }).then(
      (started) => {
        if (!isMounted) return started.stop();
        playing.current = started;
        started.setMuted(isMuted.current);
        if (AppState.currentState !== 'active') started.pause();
      },
      (error: unknown) => console.warn('Sound of a model:', error),
    );
    const subscription = AppState.addEventListener('change', (state) => {
      if (state !== 'active') playing.current?.pause();
      else if (resumes) playing.current?.play();
    });
    return () => {
      isMounted = false;
      subscription.remove();
      playing.current?.stop();
      playing.current = undefined;
    };
  }, [key, loop, volume, resumes]);

  useEffect(() => {
    isMuted.current = muted;
    playing.current?.setMuted(muted);
  }, [muted]);
}
