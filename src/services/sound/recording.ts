import { createSoundPlayer } from './createSoundPlayer';
import type { PlayRecording } from './recording.types';

export const playRecording = (async (sound, listener) => {
  const { player, ready, play, pause, end } = createSoundPlayer(sound, { isListened: true });
  player.addListener('playbackStatusUpdate', (status) => {
    if (status.error || status.didJustFinish) {
      end();
      if (status.error) listener.onFailure(status.error);
      else listener.onEnd();
    } else if (status.isLoaded)
      listener.onPosition({ at: status.currentTime, duration: status.duration || 0 });
  });
  await ready;
  play();
  return { play, pause, isPaused: () => !player.playing && !player.isBuffering, stop: end };
}) satisfies PlayRecording;
