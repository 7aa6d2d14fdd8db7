import { playRecording } from './recording';
import type { PlayRecording } from './recording.types';
import { stopSpeaking } from './speech';

/** Plays a recording that the user wants to hear, such as a song, instead of the text that is being read aloud. */
export const playAlone: PlayRecording = (sound, listener) => {
  stopSpeaking();
  return playRecording(sound, listener);
};
