import { create } from 'zustand';

import { HEROES } from '@/data/heroes';
import { scratchedKey, type StoredKey } from '@/data/playerKeys';
import { replayList } from '@/rules/progress';
import type { Texts } from '@/services/storage';

import { keepForPlayer } from './player/keepForPlayer';
import { allRead } from './player/kept';
import { payReward, type Payment } from './payReward';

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

export type Deed = keyof Achievements;

interface HeroState extends Achievements {
  isLoaded: boolean;
  load(): Promise<void>;
  /** Marks an achievement as reached. */
  did(achievement: Exclude<Deed, 'rewarded'>, hero: string): Promise<void>;
  /** Pays the bonus for all three achievements of a hero once. */
  claimBonus(hero: string): Promise<Payment>;
}

const HERO_BONUS_XP = 50;

const getKey: Record<Deed, (hero: string) => StoredKey> = {
  revealed: scratchedKey,
  read: (hero) => `hero-ach-bio-${hero}`,
  asked: (hero) => `hero-ach-chat-${hero}`,
  rewarded: (hero) => `hero-ach-bonus-${hero}`,
};
const ACHIEVEMENTS = Object.keys(getKey) as Deed[];
const SLUGS = HEROES.map(({ slug }) => slug);

const createAchievements = (getHeroes: (deed: Deed) => Iterable<string>): Achievements =>
  Object.fromEntries(
    ACHIEVEMENTS.map((achievement) => [achievement, new Set(getHeroes(achievement))]),
  ) as unknown as Achievements;

const NO_ACHIEVEMENTS = createAchievements(() => []);

export const useHeroStore = create<HeroState>()((set, get) => {
  const phone = keepForPlayer<Achievements>({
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
      ) as Texts,
    replay: (stored, saved, current) =>
      createAchievements((achievement) =>
        replayList(stored[achievement], saved[achievement], current[achievement]),
      ),
  });

  /** Returns whether the achievement is new. */
  function add(achievement: Deed, hero: string): boolean {
    if (get()[achievement].has(hero)) return false;
    set({ [achievement]: new Set([...get()[achievement], hero]) });
    return true;
  }

  return {
    ...NO_ACHIEVEMENTS,
    isLoaded: false,
    load: phone.load,
    did: async (achievement, hero) => {
      if (add(achievement, hero)) await phone.save();
    },
    claimBonus: async (hero) => {
      await allRead().catch(() => undefined);
      return add('rewarded', hero) ? payReward(`hero-bonus:${hero}`, HERO_BONUS_XP) : { points: 0 };
    },
  };
});
