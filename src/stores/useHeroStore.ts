import { create } from 'zustand';

import { HEROES } from '@/data/heroes';
import { getScratchedHeroKey, type StorageKey } from '@/data/storageKeys';
import { applyListChanges } from '@/rules/progress';
import type { StoredTextByKey } from '@/services/storage';

import { persistForPlayer } from './player/persistForPlayer';
import { waitUntilLoaded } from './player/persistedState';
import { payReward, type RewardPayment } from './payReward';

/** For each achievement, the heroes with whom the player has reached it. */
interface Achievements {
  /** The coating over the portrait has been scratched away. */
  revealed: ReadonlySet<string>;
  /** The biography has been read. */
  read: ReadonlySet<string>;
  /** The player has talked to the hero. */
  asked: ReadonlySet<string>;
  /** The bonus for the other three has been paid. */
  rewarded: ReadonlySet<string>;
}

export type HeroAchievementKey = keyof Achievements;

interface HeroState extends Achievements {
  isLoaded: boolean;
  load(): Promise<void>;
  /** Marks an achievement as reached. */
  markReached(achievement: Exclude<HeroAchievementKey, 'rewarded'>, hero: string): Promise<void>;
  /** Pays the bonus for all three achievements of a hero once. */
  claimBonus(hero: string): Promise<RewardPayment>;
}

const HERO_BONUS_XP = 50;

const getKey: Record<HeroAchievementKey, (hero: string) => StorageKey> = {
  revealed: getScratchedHeroKey,
  read: (hero) => `hero-ach-bio-${hero}`,
  asked: (hero) => `hero-ach-chat-${hero}`,
  rewarded: (hero) => `hero-ach-bonus-${hero}`,
};
const ACHIEVEMENTS = Object.keys(getKey) as HeroAchievementKey[];
const SLUGS = HEROES.map(({ slug }) => slug);

const createAchievements = (getHeroes: (deed: HeroAchievementKey) => Iterable<string>): Achievements =>
  Object.fromEntries(
    ACHIEVEMENTS.map((achievement) => [achievement, new Set(getHeroes(achievement))]),
  ) as unknown as Achievements;

const NO_ACHIEVEMENTS = createAchievements(() => []);

export const useHeroStore = create<HeroState>()((set, get) => {
  const phone = persistForPlayer<Achievements>({
    keys: ACHIEVEMENTS.flatMap((achievement) => SLUGS.map(getKey[achievement])),
    nothing: NO_ACHIEVEMENTS,
    get,
    set: ({ revealed, read, asked, rewarded }) => set({ revealed, read, asked, rewarded, isLoaded: true }),
    fromTexts: (texts) =>
      createAchievements((achievement) =>
        SLUGS.filter((hero) => texts[getKey[achievement](hero)] === 'true'),
      ),
    toTexts: (achievements) =>
      Object.fromEntries(
        ACHIEVEMENTS.flatMap((achievement) =>
          SLUGS.map((hero) => [
            getKey[achievement](hero),
            achievements[achievement].has(hero) ? 'true' : null,
          ]),
        ),
      ) as StoredTextByKey,
    replay: (stored, saved, current) =>
      createAchievements((achievement) =>
        applyListChanges(stored[achievement], saved[achievement], current[achievement]),
      ),
  });

  /** Returns whether the achievement is new. */
  function add(achievement: HeroAchievementKey, hero: string): boolean {
    if (get()[achievement].has(hero)) return false;
    set({ [achievement]: new Set([...get()[achievement], hero]) });
    return true;
  }

  return {
    ...NO_ACHIEVEMENTS,
    isLoaded: false,
    load: phone.load,
    markReached: async (achievement, hero) => {
      if (add(achievement, hero)) await phone.save();
    },
    claimBonus: async (hero) => {
      await waitUntilLoaded().catch(() => undefined);
      return add('rewarded', hero) ? payReward(`hero-bonus:${hero}`, HERO_BONUS_XP) : { points: 0 };
    },
  };
});
