import { createAudioPlayer, setAudioModeAsync } from 'expo-audio';

import type { PlayAloud } from './speechSound.types';

export const playAloud: PlayAloud = (uri, { onProgress, onEnd, onError }) => {
  // Somebody who asks to hear a text wants to hear it, whatever the ringer says.
  setAudioModeAsync({ playsInSilentMode: true }).catch(() => undefined);
  const player = createAudioPlayer({ uri }, { updateInterval: 500 });
  let heard = 0;
  const listener = player.addListener('playbackStatusUpdate', ({ didJustFinish, error, currentTime }) => {
    if (error) onError(error);
    else if (didJustFinish) onEnd();
    else if (currentTime > heard) {
      heard = currentTime;
      onProgress();
    }
  });
  player.play();
  return () => {
    listener.remove();
    // Each player holds a decoder until it is removed.
    player.remove();
  };
};
