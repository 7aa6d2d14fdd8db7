import { useIsFocused } from 'expo-router';
import { useCallback, useEffect, useRef, useState } from 'react';
import { AppState } from 'react-native';

import { getOwnEntry } from '@/data/getOwnEntry';
import type { Poem } from '@/data/poems/catalogue';
import { POEM_AUDIO } from '@/data/poems/media';
import { cdnUrl } from '@/services/media';
import { playAlone } from '@/services/sound/playAlone';
import type { PlaybackPosition, Recording } from '@/services/sound/recording.types';

type PlaybackState = 'idle' | 'loading' | 'playing' | 'paused' | 'failed';

interface CurrentRecording {
  /** The poem that is playing, or that could not be played. */
  id?: string;
  state: PlaybackState;
}

const NOTHING_PLAYING: CurrentRecording = { state: 'idle' };

/**
 * Plays one poem or song at a time. It stops when the screen closes or loses focus, and when the app goes to the
 * background.
 */
export function usePoemPlayer(onPosition?: (position: PlaybackPosition) => void) {
  const [now, setNow] = useState(NOTHING_PLAYING);
  const currentRecording = useRef<Recording>(undefined);
  /** Increases with each request, so that results of earlier requests can be ignored. */
  const requestId = useRef(0);
  const latestOnPosition = useRef(onPosition);
  useEffect(() => {
    latestOnPosition.current = onPosition;
  });

  const end = useCallback((next: CurrentRecording) => {
    requestId.current += 1;
    currentRecording.current?.stop();
    currentRecording.current = undefined;
    setNow(next);
  }, []);
  const stop = useCallback(() => end(NOTHING_PLAYING), [end]);

  const start = useCallback(
    async ({ id }: Poem) => {
      const path = getOwnEntry(POEM_AUDIO, id);
      end(path ? { id, state: 'loading' } : NOTHING_PLAYING);
      if (!path) return;
      const ownId = requestId.current;
      const isLatest = () => requestId.current === ownId;
      const fail = (error: unknown) => {
        console.warn('Poem audio:', id, error);
        if (isLatest()) end({ id, state: 'failed' });
      };
      try {
        const recording = await playAlone(
          { uri: cdnUrl(path) },
          {
            onPosition: (position) => {
              if (!isLatest()) return;
              latestOnPosition.current?.(position);
              setNow((last) => (last.state === 'loading' ? { id, state: 'playing' } : last));
            },
            onEnd: () => isLatest() && stop(),
            onFailure: fail,
          },
        );
        if (isLatest()) currentRecording.current = recording;
        else recording.stop();
      } catch (error) {
        fail(error);
      }
    },
    [end, stop],
  );

  const isFocused = useIsFocused();
  useEffect(() => {
    if (!isFocused) return;
    const subscription = AppState.addEventListener('change', (state) => {
      if (state === 'background') stop();
    });
    return () => {
      subscription.remove();
      stop();
    };
  }, [isFocused, stop]);

  return {
    now,
    start,
    stop,
    pause: () => {
      currentRecording.current?.pause();
      setNow((last) => ({ ...last, state: 'paused' }));
    },
    resume: () => {
      currentRecording.current?.play();
      setNow((last) => ({ ...last, state: 'playing' }));
    },
  };
}
