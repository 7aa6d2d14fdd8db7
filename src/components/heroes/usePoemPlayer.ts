import { useIsFocused } from 'expo-router';
import { useCallback, useEffect, useRef, useState } from 'react';
import { AppState } from 'react-native';

import { entry } from '@/data/entry';
import type { Poem } from '@/data/poems/catalogue';
import { POEM_AUDIO } from '@/data/poems/media';
import { cdnUrl } from '@/services/media';
import { playRecording } from '@/services/sound/recording';
import type { Position, Recording } from '@/services/sound/recording.types';

type State = 'idle' | 'loading' | 'playing' | 'paused' | 'failed';

interface Now {
  /** The piece that is heard, or that could not be. */
  id?: string;
  state: State;
}

const SILENCE: Now = { state: 'idle' };

/**
 * One recording at a time, and never for nobody: it ends when its page closes, when another one comes in front of it
 * and when the app goes away.
 */
export function usePoemPlayer(onPosition?: (position: Position) => void) {
  const [now, setNow] = useState(SILENCE);
  const held = useRef<Recording>(undefined);
  /** Counts what was asked for: only the last counts, whatever still arrives. */
  const request = useRef(0);
  const tell = useRef(onPosition);
  useEffect(() => {
    tell.current = onPosition;
  });

  const end = useCallback((next: Now) => {
    request.current += 1;
    held.current?.stop();
    held.current = undefined;
    setNow(next);
  }, []);
  const stop = useCallback(() => end(SILENCE), [end]);

  const start = useCallback(
    async ({ id }: Poem) => {
      const path = entry(POEM_AUDIO, id);
      end(path ? { id, state: 'loading' } : SILENCE);
      if (!path) return;
      const mine = request.current;
      const isMine = () => request.current === mine;
      const fail = (error: unknown) => {
        console.warn('Poem audio:', id, error);
        if (isMine()) end({ id, state: 'failed' });
      };
      try {
        const recording = await playRecording(
          { uri: cdnUrl(path) },
          {
            onPosition: (position) => {
              if (!isMine()) return;
              tell.current?.(position);
              setNow((last) => (last.state === 'loading' ? { id, state: 'playing' } : last));
            },
            onEnd: () => isMine() && stop(),
            onFailure: fail,
          },
        );
        if (isMine()) held.current = recording;
        else recording.stop();
      } catch (error) {
        fail(error);
      }
    },
    [end, stop],
  );

  const isHere = useIsFocused();
  useEffect(() => {
    if (!isHere) return;
    const watching = AppState.addEventListener('change', (state) => {
      if (state === 'background') stop();
    });
    return () => {
      watching.remove();
      stop();
    };
  }, [isHere, stop]);

  return {
    now,
    start,
    stop,
    pause: () => {
      held.current?.pause();
      setNow((last) => ({ ...last, state: 'paused' }));
    },
    resume: () => {
      held.current?.play();
      setNow((last) => ({ ...last, state: 'playing' }));
    },
  };
}
