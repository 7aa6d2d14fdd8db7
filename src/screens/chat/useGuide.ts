import { router } from 'expo-router';
import { useMemo, useState } from 'react';

import { useVoice } from '@/components/chat/useVoice';
import { useLoaded } from '@/components/ui/useLoaded';
import { GUIDE } from '@/data/guide/texts';
import { NTO_MAIN_IMAGES } from '@/data/sites/media';
import type { Position } from '@/rules/distance';
import { getDynamicActions, TOKENS } from '@/rules/guide/chips';
import { buildNavigatorContext, findCurrentCity, type NavigatorContext } from '@/rules/guide/context';
import { getGreeting, wrapResponse } from '@/rules/guide/greeting';
import { getDailyChallengeMessage, getProgressSummary } from '@/rules/guide/progress';
import { getContextualStory } from '@/rules/guide/stories';
import type { Reply } from '@/rules/guide/voice';
import { cdnImage } from '@/services/media';
import { useNTOVisitStore } from '@/stores/useNTOVisitStore';
import { loadGuideTexts } from '@/translations/stories';

import { answerQuestion } from './answers';
import { tell } from './cards';
import { talesIn, type Partner, type Said } from './partner';

/** What the guide knows at this moment. */
function contextAt(location: Position | null): NavigatorContext {
  const { visitedIds, totalXP, getDailyChallenge } = useNTOVisitStore.getState();
  const { visitsToday, claimed } = getDailyChallenge();
  const today = { dailyVisitsToday: visitsToday, dailyClaimed: claimed };
  return buildNavigatorContext({ location, visitedIds, totalXP, ...today }, new Date());
}

/** The old traveller, who knows where one stands, what one has seen and what lies ahead. */
export function useGuide(location: Position | null): Partner {
  const voice = useVoice();
  const { value: hasTexts } = useLoaded(loadGuideTexts);
  const [luck] = useState(Math.random);
  // Every visit and every bonus brings XP.
  const totalXP = useNTOVisitStore((state) => state.totalXP);

  return useMemo(() => {
    const { chat, say } = voice;
    const context = { ...contextAt(location), totalXP };
    const { arrivingSite, approachingSite, nearestSites } = context;
    const inSight =
      arrivingSite ?? approachingSite ?? nearestSites[0] ?? (location && findCurrentCity(location));

    async function answer(query: string, talk: readonly Said[]): Promise<Reply | undefined> {
      const now = contextAt(location);
      switch (query) {
        case TOKENS.planner:
          return void router.push('/trip-planner');
        case TOKENS.story:
          return tell(getContextualStory(now, voice, talesIn(talk)), voice);
        case TOKENS.progress:
          return { content: wrapResponse(getProgressSummary(now, voice), 'proud', voice) };
        case TOKENS.daily:
          // What the phone could not write down is paid all the same.
          await useNTOVisitStore
            .getState()
            .claimDailyBonus()
            .catch(() => 0);
          return { content: getDailyChallengeMessage(contextAt(location), voice) };
        default:
          return answerQuestion(query, talk, now, voice);
      }
    }

    return {
      name: say(GUIDE.name),
      line: location ? `📍 ${chat.locationActive}` : `⚠️ ${chat.noLocation}`,
      view: inSight ? cdnImage(NTO_MAIN_IMAGES[inSight.id]!, 720) : undefined,
      hint: chat.askNavigatorPlaceholder,
      thinking: `🧭 ${chat.typingNavigator}`,
      welcome:
        location && hasTexts
          ? getGreeting(context, { ...voice, random: () => luck })
          : `${chat.welcomeTitle} 🧭\n\n${chat.welcomeBody}`,
      chips: hasTexts ? getDynamicActions(context, voice) : [],
      answer,
    };
  }, [voice, location, hasTexts, luck, totalXP]);
}
