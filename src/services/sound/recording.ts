import { createAudioPlayer, setAudioModeAsync } from 'expo-audio';

import type { PlayRecording } from './recording.types';

export const playRecording = (async (sound, listener) => {
  await setAudioModeAsync({ playsInSilentMode: true, shouldPlayInBackground: false });
  const player = createAudioPlayer(sound, { updateInterval: 500 });
  let isOver = false;
  const stop = () => {
    if (isOver) return;
    isOver = true;
    watching.remove();
    player.remove();
  };
  const watching = player.addListener('playbackStatusUpdate', (status) => {
    if (isOver) return;
    if (status.error || status.didJustFinish) {
      stop();
      if (status.error) listener.onFailure(status.error);
      else listener.onEnd();
    } else listener.onPosition({ at: status.currentTime, duration: status.duration || 0 });
  });
  player.volume = 1;
  player.play();
  return {
    play: () => isOver || player.play(),
    pause: () => isOver || player.pause(),
    stop,
  };
}) satisfies PlayRecording;
