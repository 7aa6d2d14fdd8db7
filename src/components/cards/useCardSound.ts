import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { isNarratorEnabled } from '@/services/sound/narrator';
import { playAlone } from '@/services/sound/playAlone';
import type { Recording } from '@/services/sound/recording.types';
import { getCardSound } from '@/services/treasureMedia';

/**
 * Plays the sound of a card when the component mounts, unless the narrator is off. `toggle` stops it or starts it from the
 * beginning. The component needs a `key`, so that it mounts again for another card.
 */
export function useCardSound(cardId: string) {
  const sound = getCardSound(cardId);
  const [isPlaying, setPlaying] = useState(false);
  const stopSound = useRef(() => {});

  function play() {
    if (!sound) return;
    stopSound.current();
    setPlaying(true);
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
    let isMounted = true;
    void isNarratorEnabled().then((isOn) => isOn && isMounted && playOnMount());
    return () => {
      isMounted = false;
      stopSound.current();
    };
  }, []);

  const toggle = () => {
    if (!isPlaying) return play();
    stopSound.current();
    setPlaying(false);
  };
  return sound ? { isPlaying, toggle } : undefined;
}
