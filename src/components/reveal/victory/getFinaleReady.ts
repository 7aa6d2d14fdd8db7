import { fetchPicture } from '@/components/ui/Picture';
import { VICTORY_STAMPS } from '@/data/victory';
import { cdnImage, cdnUrl } from '@/services/media';
import { getReady } from '@/services/sound/sound';

export const FANFARE = { uri: cdnUrl('assets/audio/victory.mp3') };

/** Loads the sound and the stamps that `VictoryScreen` needs in its first seconds. */
export function getFinaleReady(): void {
  void getReady(FANFARE);
  for (const path of VICTORY_STAMPS) void fetchPicture(cdnImage(path).uri).catch(() => undefined);
}
