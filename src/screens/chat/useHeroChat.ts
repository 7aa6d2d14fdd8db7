import { useEffect, useMemo } from 'react';

import { useGuideTextContext } from '@/components/chat/useGuideTextContext';
import type { Hero } from '@/data/heroes';
import { HERO_PORTRAITS } from '@/data/heroes/media';
import { HERO_SITE_MAP } from '@/data/heroes/sites';
import { NTO_MAIN_IMAGES, NTO_STAMP_MAP } from '@/data/sites/media';
import { getHeroWelcome, makeHeroQuickActions } from '@/rules/guide/heroReplies';
import { cdnImage } from '@/services/media';

import { answerAsHero, preloadHeroTexts } from './answerAsHero';
import type { ChatPartner } from './chatPartner';

export function useHeroChat(hero: Hero): ChatPartner {
  const voice = useGuideTextContext();
  const { slug } = hero;
  useEffect(() => preloadHeroTexts(slug), [slug]);

  return useMemo(() => {
    const { chat, translate } = voice;
    const name = translate(hero.nameBg);
    const place = HERO_SITE_MAP[slug]?.[0];
    const picture = place ? NTO_MAIN_IMAGES[place] : undefined;
    const stamp = place ? NTO_STAMP_MAP[place]?.image : undefined;
    return {
      name,
      subtitle: `💬 ${chat.heroConversation}`,
      portrait: cdnImage(HERO_PORTRAITS[slug]!, 320),
      backgroundImage: picture ? cdnImage(picture, 720) : undefined,
      postmark: stamp ? cdnImage(stamp, 320) : undefined,
      placeholder: chat.askHeroPlaceholder.replace('{name}', name),
      typingText: `✍️ ${chat.typingHero}`,
      welcome: getHeroWelcome(hero, voice),
      chips: makeHeroQuickActions(voice),
      answer: (question, messages) => answerAsHero(hero, question, messages, voice),
    };
  }, [hero, slug, voice]);
}
