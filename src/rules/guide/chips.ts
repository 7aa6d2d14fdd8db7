import { GUIDE } from '@/data/guide/texts';

import type { NavigatorContext } from './context';
import type { Voice } from './voice';

export interface QuickAction {
  id: string;
  label: string;
  /** Bulgarian, as the rules understand it, or one of the TOKENS. */
  query: string;
  /** What the traveller is seen to ask. */
  asked: string;
}

/** What the chat answers without a question being asked. */
export const TOKENS = {
  story: '__STORY__',
  progress: '__PROGRESS__',
  daily: '__DAILY__',
  planner: '__PLANNER__',
} as const;

const MOST = 5;
const { chips, asks } = GUIDE;

/** What he offers under his greeting, the most pressing first. */
export function getDynamicActions(context: NavigatorContext, { say }: Voice): QuickAction[] {
  const { arrivingSite, approachingSite, nearbyMyth, location } = context;
  const { dailyVisitsToday: visits, dailyTarget: target, dailyClaimed } = context;
  const site = arrivingSite ?? approachingSite;
  const isDone = visits >= target;

  const token = (id: string, query: string, label: string, values = {}): QuickAction => ({
    id,
    label: say(label, values),
    query,
    asked: '',
  });
  const question = (id: string, sign: string, query: string): QuickAction => ({
    id,
    label: `${sign} ${say(query)}`,
    query,
    asked: say(query),
  });

  return [
    site && {
      id: 'approach',
      label: say(chips.approach, { name: say(site.name), metres: Math.round(site.distance * 1000) }),
      query: asks.about.replace('{name}', site.name),
      asked: say(asks.about, { name: say(site.name) }),
    },
    !dailyClaimed && isDone && token('daily-claim', TOKENS.daily, chips.claim),
    nearbyMyth && token('myth', TOKENS.story, chips.myth),
    !dailyClaimed && !isDone && token('daily', TOKENS.daily, chips.daily, { visits, target }),
    location && question('nearby', '📍', asks.nearby),
    location && question('route', '🗺️', asks.route),
    token('progress', TOKENS.progress, chips.progress),
    !nearbyMyth && token('story', TOKENS.story, chips.story),
    token('planner', TOKENS.planner, chips.planner),
  ]
    .filter((action) => !!action)
    .slice(0, MOST);
}
