import { GUIDE_TEXTS, UNUSED_GUIDE_TEXTS } from '@/data/guide/texts';
import { NTO_100 } from '@/data/sites';

import type { NavigatorContext } from './context';
import { formatProgressBar, type GuideTextContext } from './guideTextContext';

const { progress, daily } = GUIDE_TEXTS;
const { streak } = UNUSED_GUIDE_TEXTS;

const MILESTONES = [10, 25, 50, 75, 100, 150, 200];
/** A level is announced when this much of the way to it is done. */
export const NEAR_LEVEL_PERCENT = 80;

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
  text: string = progress.nextLevel,
): string =>
  xpToNext ? translate(text, { xp: xpToNext.needed - xpToNext.current, level: level.level + 1 }) : '';

/** How many sites are missing for the next round number. Empty when more than `maxCount` are. */
export function describeMilestone(
  { visitedIds }: NavigatorContext,
  { translate }: GuideTextContext,
  maxCount: number,
): string {
  const milestone = MILESTONES.find((sites) => sites > visitedIds.size) ?? Infinity;
  const count = milestone - visitedIds.size;
  return count <= maxCount ? translate(progress.milestone, { count, milestone }) : '';
}

const describeNextGoal = (context: NavigatorContext, voice: GuideTextContext): string =>
  context.xpToNext && context.xpToNext.percent >= NEAR_LEVEL_PERCENT
    ? describeNextLevel(context, voice)
    : describeMilestone(context, voice, 5);

export function getProgressSummary(context: NavigatorContext, voice: GuideTextContext): string {
  const { visitedIds, dailyVisitsToday: count, dailyTarget: target, dailyClaimed } = context;
  const { xpToNext, streakDays } = context;
  const { translate } = voice;
  const total = NTO_100.length;
  const percent = Math.round((visitedIds.size / total) * 100);
  const goal = describeNextGoal(context, voice);
  return [
    ...describeLevel(context, voice),
    ...(xpToNext ? [] : [translate(progress.topLevel)]),
    '',
    translate(progress.visited, { visited: visitedIds.size, total, percent }),
    ...(streakDays > 0 ? [translate(streak.summary, { count: streakDays })] : []),
    '',
    translate(progress.today, { count, target }),
    ...(dailyClaimed
      ? [translate(progress.bonusClaimed)]
      : count >= target
        ? [translate(progress.bonusReady)]
        : []),
    ...(goal ? ['', goal] : []),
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

/** No screen shows it yet. */
export function getStreakMessage(
  { streakDays: count }: NavigatorContext,
  { translate }: GuideTextContext,
): string {
  if (count === 0) return translate(streak.none);
  const [, text] = streak.long.find(([days]) => count >= days) ?? [];
  return translate(text ?? streak.short, { count });
}
