import type { StartBackgroundSound } from './backgroundSound.types';
import { createSoundPlayer } from './createSoundPlayer';

export const startBackgroundSound: StartBackgroundSound = async (sound, { loop, volume }) => {
  const { player, ready, play, pause, setMuted, end } = createSoundPlayer(sound, { isListened: true });
  player.loop = loop;
  player.volume = volume;
  player.addListener('playbackStatusUpdate', ({ didJustFinish }) => {
    if (didJustFinish && !loop) end();
  });
  await ready;
  play();
  return { play, pause, setMuted, stop: end };
};
