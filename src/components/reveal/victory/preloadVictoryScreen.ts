import { prefetchPicture } from '@/components/ui/Picture';
import { VICTORY_STAMPS } from '@/data/victoryStamps';
import { cdnImage, cdnUrl } from '@/services/media';
import { preloadSound } from '@/services/sound/soundEffects';

export const VICTORY_SOUND = { uri: cdnUrl('assets/audio/victory.mp3') };

/** Loads the sound and the stamps that `VictoryScreen` needs in its first seconds. */
export function preloadVictoryScreen(): void {
  void preloadSound(VICTORY_SOUND);
  for (const path of VICTORY_STAMPS) void prefetchPicture(cdnImage(path).uri).catch(() => undefined);
}
