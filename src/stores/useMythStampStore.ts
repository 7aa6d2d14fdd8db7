import { create } from 'zustand';

import { getIdSetOptions, persistForPlayer } from './player/persistForPlayer';

interface MythStampState {
  /** Slugs of places whose stamp the player has collected. Undefined until the phone has been read. */
  collectedSlugs?: ReadonlySet<string>;
  collectStamp(placeSlug: string): Promise<void>;
}

export const useMythStampStore = create<MythStampState>()((set, get) => {
  const phone = persistForPlayer({
    ...getIdSetOptions('myth-stamps'),
    get: () => get().collectedSlugs ?? new Set<string>(),
    set: (taken) => set({ collectedSlugs: taken }),
  });

  return {
    collectStamp: async (placeSlug) => {
      set({ collectedSlugs: new Set([...(get().collectedSlugs ?? []), placeSlug]) });
      await phone.save();
    },
  };
});
