import type { HeroCard } from '@/data/cards/catalogue';
import { getPlaceByNtoId } from '@/data/myths/places';
import { getNTOContent } from '@/data/sites/pages';
import type { SiteQuizQuestion } from '@/data/sites/pages/types';
import type { NTOSite } from '@/data/sites';
import {
  type Boost,
  type PaidForVisit,
  rewardRows,
  rewardSummary,
  type RewardSummaryData,
  type SlotReward,
} from '@/rules/checkinRewards';
import { beforeVisit, findWins, pickCardQuiz } from '@/rules/checkinWins';
import { PATIENCE, withTimeout } from '@/services/tasks';
import { tc } from '@/translations/tc';
import { useLanguageStore } from '@/translations/useLanguageStore';
import { MESSAGES } from '@/data/messages';
import { withBooster } from '@/stores/player/checkIn';
import { dueOf, payBoost, sumOf } from '@/stores/payReward';
import { useArtifactStore } from '@/stores/useArtifactStore';
import { signedInPlayer } from '@/stores/useAuthStore';
import { useCardQuizStore } from '@/stores/useCardQuizStore';
import { useNTOVisitStore } from '@/stores/useNTOVisitStore';
import { useSiteQuizStore } from '@/stores/useSiteQuizStore';
import { useSongUnlockStore } from '@/stores/useSongUnlockStore';

import { badgeInput } from './badgeInput';
import { markSeen } from './useSeen';
import { badgeWins, discoverMyths, mythWins } from './visitRewards';

/** What a check-in has to show. */
export interface CheckinReport {
  site: NTOSite;
  /** With the booster's part they are what the account has risen by. */
  rows: readonly SlotReward[];
  boost?: Boost;
  summary: RewardSummaryData;
  /** A card to win by a quiz. */
  card?: HeroCard;
  /** The site's own question, when this player has not answered it yet. */
  question?: SiteQuizQuestion;
  /** This was the last site of all. */
  isWinner: boolean;
}

type Outcome = CheckinReport | { refusal: string; distance?: number };

const warn = (error: unknown) => console.warn('Check-in:', error);

/**
 * Records a visit and works out everything it brought. The order matters: badges are paid before the group's bonus,
 * and both before anything is shown. Undefined when the phone went to somebody else meanwhile.
 */
export async function visitSite(site: NTOSite): Promise<Outcome | undefined> {
  const player = signedInPlayer();
  const visits = useNTOVisitStore.getState();
  const hadTime = site.id in visits.visitTimestamps;
  const result = await visits.markVisited(site.id);
  if (!result.success) return { refusal: result.error ?? '', distance: result.distance };
  if (signedInPlayer() !== player) return undefined;

  const after = badgeInput();
  const { visitedIds } = after;
  const before = beforeVisit(after, site.id, { xpEarned: result.xpEarned, hadTime });
  const { passedCardIds } = useCardQuizStore.getState();
  const { unlockedSongIds, unlockSong } = useSongUnlockStore.getState();
  const wins = findWins(site, before, after, { passedCardIds, unlockedSongIds });

  const place = getPlaceByNtoId(site.id);
  const legend = place ? sumOf(dueOf(mythWins(place))) : 0;
  if (place) discoverMyths(place).catch(warn);
  if (wins.song) void unlockSong(wins.song.id);
  const badges = new Set(wins.badges.filter((badge) => dueOf(badgeWins([badge])).length));
  if (wins.badges.length) {
    const seen = wins.badges.map((badge) => badge.id);
    markSeen('badges-seen-ids', seen);
    visits.credit(badgeWins(wins.badges), MESSAGES.gains.bonus).catch(warn);
  }
  const group = await visits.checkGroupBonus(site.id).catch(warn);
  const finds = await useArtifactStore.getState().findAtSite(site.id, visitedIds).catch(warn);
  const isAnswered = useSiteQuizStore.getState().hasAttempted(site.id);
  const page = isAnswered ? undefined : await withTimeout(PATIENCE, getNTOContent(site.id)).catch(warn);
  if (signedInPlayer() !== player) return undefined;

  const { locale, t } = useLanguageStore.getState();
  const inLanguage = (text: string) => tc(text, locale);
  const all = { ...wins, group: group || undefined, artifact: finds?.artifact };
  const paid: PaidForVisit = {
    visit: result.xpEarned,
    legend,
    badges,
    group: group ? withBooster(group.bonusXP) : 0,
    artifacts: finds?.xp ?? 0,
  };
  const rows = rewardRows(all, paid, { ...t.nto, ...t.reward, tc: inLanguage });
  const boost = payBoost(
    `${site.id}`,
    rows.reduce((sum, { worth }) => sum + worth, 0),
  );
  return {
    site,
    rows,
    boost,
    summary: rewardSummary(all, paid, visitedIds, passedCardIds, inLanguage),
    card: pickCardQuiz(passedCardIds),
    question: page?.quiz,
    isWinner: wins.isCatalogueComplete,
  };
}
