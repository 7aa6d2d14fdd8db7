import { GUIDE } from '@/data/guide/texts';
import { NTO_100 } from '@/data/sites';

import type { NavigatorContext } from './context';
import { bar, type Voice } from './voice';

const { progress, daily } = GUIDE;

const MILESTONES = [10, 25, 50, 75, 100, 150, 200];
/** From here on a milestone or a level is worth a word. */
const SITES_LEFT = 5;
const PERCENT_DONE = 80;

export function levelLines({ level, xpToNext }: NavigatorContext, { say }: Voice): string[] {
  const title = say(progress.level, { level: level.level, title: say(level.titleBg) });
  return xpToNext ? [title, `${bar(xpToNext.percent)} ${xpToNext.current}/${xpToNext.needed} XP`] : [title];
}

function getMotivation({ level, xpToNext, visitedIds }: NavigatorContext, { say }: Voice): string {
  if (xpToNext && xpToNext.percent >= PERCENT_DONE) {
    return say(progress.nextLevel, { xp: xpToNext.needed - xpToNext.current, level: level.level + 1 });
  }
  const milestone = MILESTONES.find((sites) => sites > visitedIds.size) ?? Infinity;
  const count = milestone - visitedIds.size;
  return count <= SITES_LEFT ? say(progress.milestone, { count, milestone }) : '';
}

/** How far the traveller has come. */
export function getProgressSummary(context: NavigatorContext, voice: Voice): string {
  const { visitedIds, dailyVisitsToday: count, dailyTarget: target, dailyClaimed, xpToNext } = context;
  const { say } = voice;
  const total = NTO_100.length;
  const percent = Math.round((visitedIds.size / total) * 100);
  const motivation = getMotivation(context, voice);
  return [
    ...levelLines(context, voice),
    ...(xpToNext ? [] : [say(progress.topLevel)]),
    '',
    say(progress.visited, { visited: visitedIds.size, total, percent }),
    '',
    say(progress.today, { count, target }),
    ...(dailyClaimed ? [say(progress.bonusClaimed)] : count >= target ? [say(progress.bonusReady)] : []),
    ...(motivation ? ['', motivation] : []),
  ].join('\n');
}

export function getDailyChallengeMessage(context: NavigatorContext, { say }: Voice): string {
  const { dailyVisitsToday: visits, dailyTarget: target, dailyClaimed } = context;
  if (dailyClaimed) return say(daily.claimed);
  if (visits >= target) return say(daily.done);
  return [
    say(daily.title),
    say(daily.target, { count: target }),
    `${bar((visits / target) * 100)} ${visits}/${target}`,
    say(daily.left, { count: target - visits }),
    say(daily.prize),
  ].join('\n');
}
