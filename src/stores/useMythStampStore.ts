import { create } from 'zustand';

import { idsUnder, keepForPlayer } from './player/keepForPlayer';

interface MythStampState {
  /** Slugs of places whose stamp the player has collected. Undefined until the phone has been read. */
  taken?: ReadonlySet<string>;
  take(placeSlug: string): Promise<void>;
}

export const useMythStampStore = create<MythStampState>()((set, get) => {
  const phone = keepForPlayer({
    ...idsUnder('myth-stamps'),
    get: () => get().taken ?? new Set<string>(),
    set: (taken) => set({ taken }),
  });

  return {
    take: async (placeSlug) => {
      set({ taken: new Set([...(get().taken ?? []), placeSlug]) });
      await phone.save();
    },
  };
});
