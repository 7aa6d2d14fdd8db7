import { createAudioPlayer, setAudioModeAsync } from 'expo-audio';

import type { StartAmbience } from './ambience.types';

export const startAmbience: StartAmbience = async (sound, { loop, volume }) => {
  await setAudioModeAsync({ playsInSilentMode: true });
  const player = createAudioPlayer(sound);
  player.loop = loop;
  player.volume = volume;
  let ended = false;
  const stop = () => {
    if (ended) return;
    ended = true;
    player.remove();
  };
  player.addListener('playbackStatusUpdate', ({ didJustFinish }) => {
    if (didJustFinish && !loop) stop();
  });
  player.play();
  return {
    play: () => ended || player.play(),
    pause: () => ended || player.pause(),
    setMuted: (muted) => {
      if (!ended) player.muted = muted;
    },
    stop,
  };
};
