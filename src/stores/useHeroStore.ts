import { create } from 'zustand';

import { HEROES } from '@/data/heroes';
import { scratchedKey, type StoredKey } from '@/data/playerKeys';
import { replayList } from '@/rules/progress';
import type { Texts } from '@/services/storage';

import { keepForPlayer } from './player/keepForPlayer';
import { allRead } from './player/kept';
import { payReward, type Payment } from './payReward';

/** What can be done with a hero, each by the heroes with whom this player has done it. */
interface Deeds {
  /** The card over the portrait is scratched away. */
  revealed: ReadonlySet<string>;
  read: ReadonlySet<string>;
  asked: ReadonlySet<string>;
  rewarded: ReadonlySet<string>;
}

export type Deed = keyof Deeds;

interface HeroState extends Deeds {
  isLoaded: boolean;
  load(): Promise<void>;
  /** Keeps that something has been done, once. */
  did(deed: Exclude<Deed, 'rewarded'>, hero: string): Promise<void>;
  /** Pays for all three achievements of a hero, once. */
  claimBonus(hero: string): Promise<Payment>;
}

/** What all three achievements of a hero pay together. */
const HERO_BONUS_XP = 50;

const keyOf: Record<Deed, (hero: string) => StoredKey> = {
  revealed: scratchedKey,
  read: (hero) => `hero-ach-bio-${hero}`,
  asked: (hero) => `hero-ach-chat-${hero}`,
  rewarded: (hero) => `hero-ach-bonus-${hero}`,
};
const DEEDS = Object.keys(keyOf) as Deed[];
const SLUGS = HEROES.map(({ slug }) => slug);

const eachDeed = (heroesOf: (deed: Deed) => Iterable<string>): Deeds =>
  Object.fromEntries(DEEDS.map((deed) => [deed, new Set(heroesOf(deed))])) as unknown as Deeds;

const NOTHING = eachDeed(() => []);

export const useHeroStore = create<HeroState>()((set, get) => {
  const phone = keepForPlayer<Deeds>({
    keys: DEEDS.flatMap((deed) => SLUGS.map(keyOf[deed])),
    nothing: NOTHING,
    get,
    set: ({ revealed, read, asked, rewarded }) => set({ revealed, read, asked, rewarded, isLoaded: true }),
    fromTexts: (texts) => eachDeed((deed) => SLUGS.filter((hero) => texts[keyOf[deed](hero)] === 'true')),
    toTexts: (deeds) =>
      Object.fromEntries(
        DEEDS.flatMap((deed) =>
          SLUGS.map((hero) => [keyOf[deed](hero), deeds[deed].has(hero) ? 'true' : null]),
        ),
      ) as Texts,
    replay: (stored, known, now) => eachDeed((deed) => replayList(stored[deed], known[deed], now[deed])),
  });

  /** False when it had been done before. */
  function add(deed: Deed, hero: string): boolean {
    if (get()[deed].has(hero)) return false;
    set({ [deed]: new Set([...get()[deed], hero]) });
    return true;
  }

  return {
    ...NOTHING,
    isLoaded: false,
    load: phone.load,
    did: async (deed, hero) => {
      if (add(deed, hero)) await phone.save();
    },
    claimBonus: async (hero) => {
      await allRead().catch(() => undefined);
      return add('rewarded', hero) ? payReward(`hero-bonus:${hero}`, HERO_BONUS_XP) : { points: 0 };
    },
  };
});
