import type { StartAmbience } from './ambience.types';
import { openPlayer } from './players';

export const startAmbience: StartAmbience = async (sound, { loop, volume }) => {
  const { player, ready, play, pause, setMuted, end } = openPlayer(sound, { isListened: true });
  player.loop = loop;
  player.volume = volume;
  player.addListener('playbackStatusUpdate', ({ didJustFinish }) => {
    if (didJustFinish && !loop) end();
  });
  await ready;
  play();
  return { play, pause, setMuted, stop: end };
};
