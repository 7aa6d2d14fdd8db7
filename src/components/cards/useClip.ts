import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { playRecording } from '@/services/sound/recording';
import type { Recording } from '@/services/sound/recording.types';
import { getCardSound } from '@/services/treasureMedia';

/**
 * The sound of a card: it begins when the card is opened, and each press ends it or starts it anew. Mount it anew for
 * each card.
 */
export function useClip(cardId: string) {
  const sound = getCardSound(cardId);
  const [isPlaying, setPlaying] = useState(sound !== null);
  const stopClip = useRef(() => {});

  function play() {
    if (!sound) return;
    let recording: Recording | undefined;
    let isOver = false;
    stopClip.current = () => {
      isOver = true;
      recording?.stop();
    };
    const end = () => isOver || setPlaying(false);
    playRecording(sound, { onPosition: () => undefined, onEnd: end, onFailure: end }).then((started) => {
      recording = started;
      if (isOver) started.stop();
    }, end);
  }

  const begin = useEffectEvent(play);
  useEffect(() => {
    begin();
    return () => stopClip.current();
  }, []);

  const toggle = () => {
    stopClip.current();
    if (!isPlaying) play();
    setPlaying(!isPlaying);
  };
  return sound ? { isPlaying, toggle } : undefined;
}
