import { create } from 'zustand';

import { saveAll } from './player/kept';
import { keepIds } from './player/keptIds';

interface SongUnlockState {
  unlockedSongIds: ReadonlySet<string>;
  loaded: boolean;
  load(): Promise<void>;
  unlockSong(id: string): Promise<void>;
  isSongUnlocked(id: string): boolean;
}

const warn = (error: unknown) => console.warn('Songs:', error);

/** The songs won on this phone. They stay on it, whoever plays next: a song is for everybody who listens. */
export const useSongUnlockStore = create<SongUnlockState>()((set, get) => {
  const phone = keepIds({
    key: 'unlocked-songs',
    get: () => get().unlockedSongIds,
    set: (unlockedSongIds) => set({ unlockedSongIds }),
  });

  return {
    unlockedSongIds: new Set(),
    loaded: false,
    load: async () => {
      await phone.load().catch(warn);
      set({ loaded: true });
    },
    unlockSong: async (id) => {
      set({ unlockedSongIds: new Set([...get().unlockedSongIds, id]) });
      await saveAll().catch(warn);
    },
    isSongUnlocked: (id) => get().unlockedSongIds.has(id),
  };
});

void useSongUnlockStore.getState().load();
