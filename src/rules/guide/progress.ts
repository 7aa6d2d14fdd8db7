import { GUIDE_TEXTS } from '@/data/guide/texts';
import { NTO_100 } from '@/data/sites';

import type { NavigatorContext } from './context';
import { formatProgressBar, type GuideTextContext } from './guideTextContext';

const { progress, daily } = GUIDE_TEXTS;

const MILESTONES = [10, 25, 50, 75, 100, 150, 200];
/** A milestone or level is announced when it is this near. */
const SITES_LEFT = 5;
const PERCENT_DONE = 80;

export function describeLevel(
  { level, xpToNext }: NavigatorContext,
  { translate }: GuideTextContext,
): string[] {
  const title = translate(progress.level, { level: level.level, title: translate(level.titleBg) });
  return xpToNext
    ? [title, `${formatProgressBar(xpToNext.percent)} ${xpToNext.current}/${xpToNext.needed} XP`]
    : [title];
}

/** How many points are missing for the next level. Empty on the last one. */
export const describeNextLevel = (
  { level, xpToNext }: NavigatorContext,
  { translate }: GuideTextContext,
): string =>
  xpToNext
    ? translate(progress.nextLevel, { xp: xpToNext.needed - xpToNext.current, level: level.level + 1 })
    : '';

function getMotivation(context: NavigatorContext, voice: GuideTextContext): string {
  const { xpToNext, visitedIds } = context;
  if (xpToNext && xpToNext.percent >= PERCENT_DONE) return describeNextLevel(context, voice);
  const milestone = MILESTONES.find((sites) => sites > visitedIds.size) ?? Infinity;
  const count = milestone - visitedIds.size;
  return count <= SITES_LEFT ? voice.translate(progress.milestone, { count, milestone }) : '';
}

export function getProgressSummary(context: NavigatorContext, voice: GuideTextContext): string {
  const { visitedIds, dailyVisitsToday: count, dailyTarget: target, dailyClaimed, xpToNext } = context;
  const { translate } = voice;
  const total = NTO_100.length;
  const percent = Math.round((visitedIds.size / total) * 100);
  const motivation = getMotivation(context, voice);
  return [
    ...describeLevel(context, voice),
    ...(xpToNext ? [] : [translate(progress.topLevel)]),
    '',
    translate(progress.visited, { visited: visitedIds.size, total, percent }),
    '',
    translate(progress.today, { count, target }),
    ...(dailyClaimed
      ? [translate(progress.bonusClaimed)]
      : count >= target
        ? [translate(progress.bonusReady)]
        : []),
    ...(motivation ? ['', motivation] : []),
  ].join('\n');
}

export function getDailyChallengeMessage(context: NavigatorContext, { translate }: GuideTextContext): string {
  const { dailyVisitsToday: visits, dailyTarget: target, dailyClaimed } = context;
  if (dailyClaimed) return translate(daily.claimed);
  if (visits >= target) return translate(daily.done);
  return [
    translate(daily.title),
    translate(daily.target, { count: target }),
    `${formatProgressBar((visits / target) * 100)} ${visits}/${target}`,
    translate(daily.left, { count: target - visits }),
    translate(daily.prize),
  ].join('\n');
}
