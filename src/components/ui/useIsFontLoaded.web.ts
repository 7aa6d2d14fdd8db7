import { useSyncExternalStore } from 'react';

/** Whether the font has arrived. Until then, browsers show its texts in another one. */
export const useIsFontLoaded = (fontFamily?: string): boolean =>
  useSyncExternalStore(subscribe, () => !fontFamily || document.fonts.check(`1em ${fontFamily}`));

function subscribe(update: () => void) {
  document.fonts.addEventListener('loadingdone', update);
  return () => document.fonts.removeEventListener('loadingdone', update);
}
