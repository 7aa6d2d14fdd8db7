import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { playAlone } from '@/services/sound/playAlone';
import type { Recording } from '@/services/sound/recording.types';
import { getCardSound } from '@/services/treasureMedia';

/**
 * Plays the sound of a card when the component mounts. `toggle` stops it or starts it from the beginning. The component
 * needs a `key`, so that it mounts again for another card.
 */
export function useCardSound(cardId: string) {
  const sound = getCardSound(cardId);
  const [isPlaying, setPlaying] = useState(sound !== null);
  const stopSound = useRef(() => {});

  function play() {
    if (!sound) return;
    let recording: Recording | undefined;
    let isStopped = false;
    stopSound.current = () => {
      isStopped = true;
      recording?.stop();
    };
    const handleEnd = () => isStopped || setPlaying(false);
    playAlone(sound, { onPosition: () => undefined, onEnd: handleEnd, onFailure: handleEnd }).then(
      (started) => {
        recording = started;
        if (isStopped) started.stop();
      },
      handleEnd,
    );
  }

  const playOnMount = useEffectEvent(play);
  useEffect(() => {
    playOnMount();
    return () => stopSound.current();
  }, []);

  const toggle = () => {
    stopSound.current();
    if (!isPlaying) play();
    setPlaying(!isPlaying);
  };
  return sound ? { isPlaying, toggle } : undefined;
}
