import { create } from 'zustand';

import { getIdSetOptions, persistForPlayer } from './player/persistForPlayer';

interface SongUnlockState {
  unlockedSongIds: ReadonlySet<string>;
  loaded: boolean;
  load(): Promise<void>;
  unlockSong(id: string): Promise<void>;
  isSongUnlocked(id: string): boolean;
}

export const useSongUnlockStore = create<SongUnlockState>()((set, get) => {
  const phone = persistForPlayer({
    ...getIdSetOptions('unlocked-songs'),
    get: () => get().unlockedSongIds,
    set: (unlockedSongIds) => set({ unlockedSongIds, loaded: true }),
  });

  return {
    unlockedSongIds: new Set(),
    loaded: false,
    load: phone.load,
    unlockSong: async (id) => {
      set({ unlockedSongIds: new Set([...get().unlockedSongIds, id]) });
      await phone.save();
    },
    isSongUnlocked: (id) => get().unlockedSongIds.has(id),
  };
});
