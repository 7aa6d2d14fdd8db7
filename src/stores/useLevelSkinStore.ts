import { create } from 'zustand';

import { getSkinById } from '@/data/levelSkins';
import { readText, removeKeys, writeText } from '@/services/storage';

import { addPlayerResetListener } from './player/playerData';

interface LevelSkinState {
  activeSkinId: string | null;
  load(): Promise<void>;
  /** Null activates the default skin. */
  activateSkin(id: string | null): Promise<void>;
  /** Null for levels that the active skin does not change. */
  getLevelImage(level: number): string | null;
  getLevelName(level: number): string | null;
}

const STORED_AS = 'level-skin-active';

export const useLevelSkinStore = create<LevelSkinState>()((set, get) => {
  const getActiveSkin = () => getSkinById(get().activeSkinId ?? '');
  // The skin stays on the phone after a sign-out, but not after the deletion of an account.
  addPlayerResetListener(() => void get().load());
  return {
    activeSkinId: null,
    load: async () => {
      set({ activeSkinId: (await readText(STORED_AS).catch(() => null)) || null });
    },
    activateSkin: async (id) => {
      if (id && !getSkinById(id)) return;
      set({ activeSkinId: id || null });
      await (id ? writeText(STORED_AS, id) : removeKeys([STORED_AS]));
    },
    getLevelImage: (level) => getActiveSkin()?.levelImages[level] ?? null,
    getLevelName: (level) => getActiveSkin()?.levelNamesBg[level] || null,
  };
});
