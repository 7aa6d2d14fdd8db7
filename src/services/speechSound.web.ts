import type { PlayAloud } from './speechSound.types';

export const playAloud: PlayAloud = (uri, { onProgress, onEnd, onError }) => {
  const audio = new Audio(uri);
  audio.ontimeupdate = onProgress;
  audio.onended = onEnd;
  audio.onerror = () => onError(audio.error);
  audio.play().catch(onError);
  return () => {
    audio.ontimeupdate = audio.onended = audio.onerror = null;
    audio.pause();
    // It would go on loading.
    audio.removeAttribute('src');
    audio.load();
  };
};
