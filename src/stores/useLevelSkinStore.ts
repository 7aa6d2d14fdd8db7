import { create } from 'zustand';

import { getSkinById } from '@/data/levelSkins';
import { readText, remove, writeText } from '@/services/storage';

import { onPlayerLeaves } from './player/playerData';

interface LevelSkinState {
  activeSkinId: string | null;
  load(): Promise<void>;
  /** Null puts the standard figures back. */
  activateSkin(id: string | null): Promise<void>;
  /** The skin's figure and name for a level, where it has them. */
  getLevelImage(level: number): string | null;
  getLevelName(level: number): string | null;
}

const STORED_AS = 'level-skin-active';

export const useLevelSkinStore = create<LevelSkinState>()((set, get) => {
  const skin = () => getSkinById(get().activeSkinId ?? '');
  // The skin stays with the phone, unless it went with a deleted account.
  onPlayerLeaves(() => void get().load());
  return {
    activeSkinId: null,
    load: async () => {
      set({ activeSkinId: (await readText(STORED_AS).catch(() => null)) || null });
    },
    activateSkin: async (id) => {
      if (id && !getSkinById(id)) return;
      set({ activeSkinId: id || null });
      await (id ? writeText(STORED_AS, id) : remove([STORED_AS]));
    },
    getLevelImage: (level) => skin()?.levelImages[level] ?? null,
    getLevelName: (level) => skin()?.levelNamesBg[level] || null,
  };
});
