import { GUIDE } from '@/data/guide/texts';
import { NTO_100 } from '@/data/sites';

import type { NavigatorContext } from './context';
import { levelLines } from './progress';
import { pick, type Voice } from './voice';

const { greeting, mission } = GUIDE;

/** The first thing that he notices. */
function getContextPrefix(context: NavigatorContext, { say }: Voice): string {
  const { arrivingSite, approachingSite, nearbyMyth, currentCity } = context;
  if (arrivingSite) return say(greeting.arriving, { name: say(arrivingSite.name) });
  if (approachingSite) return say(greeting.approaching, { name: say(approachingSite.name) });
  if (nearbyMyth) return `🔮 _${say(nearbyMyth.teaserBg ?? nearbyMyth.descriptionBg)}_`;
  if (currentCity) return say(greeting.city, { city: say(currentCity) });
  const { dailyVisitsToday, dailyTarget, dailyClaimed } = context;
  if (dailyVisitsToday === 0 || dailyClaimed) return '';
  if (dailyVisitsToday >= dailyTarget) return say(greeting.dailyDone);
  return dailyTarget - dailyVisitsToday === 1 ? say(greeting.dailyOneLeft) : '';
}

/** XP without a visit comes from a phone whose list of visits has not arrived yet. */
const visitsOf = ({ visitedIds, totalXP }: NavigatorContext) => visitedIds.size || Math.round(totalXP / 50);

const getProgressLine = (context: NavigatorContext, voice: Voice): string =>
  [
    ...levelLines(context, voice),
    voice.say(greeting.visited, { count: visitsOf(context), total: NTO_100.length }),
  ].join('\n');

function getDailyMissionTeaser(context: NavigatorContext, { say }: Voice): string {
  const count = context.dailyTarget - context.dailyVisitsToday;
  if (context.dailyClaimed) return say(mission.claimed);
  if (count <= 0) return say(mission.done);
  const { currentCity } = context;
  const task = currentCity
    ? say(mission.inCity, { count, city: say(currentCity) })
    : say(mission.today, { count });
  return `${say(mission.title)}\n${task}\n\n${say(mission.prize)}`;
}

function getCuriosityHook({ nearbyMyth, nearestSites }: NavigatorContext, { say }: Voice): string {
  if (nearbyMyth) return say(greeting.secret);
  return nearestSites.length > 3 ? say(greeting.legend) : '';
}

/** What he says when he knows where the traveller is. */
export const getGreeting = (context: NavigatorContext, voice: Voice): string =>
  [
    voice.say(pick(GUIDE.greetings[context.timeOfDay], voice)),
    getContextPrefix(context, voice),
    voice.say(greeting.self),
    `\n${voice.say(greeting.choices)}`,
    getProgressLine(context, voice),
    getDailyMissionTeaser(context, voice),
    getCuriosityHook(context, voice),
    voice.say(greeting.commands),
  ]
    .filter(Boolean)
    .join('\n\n');

export type Mood = keyof typeof GUIDE.closings;

/** Ends a text in one of his moods. */
export const wrapResponse = (text: string, mood: Mood, voice: Voice): string =>
  `${text}\n\n${voice.say(pick(GUIDE.closings[mood], voice))}`;
