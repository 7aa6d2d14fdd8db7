import { useCallback, useMemo } from 'react';

import { useVoice } from '@/components/chat/useVoice';
import { HERO_VOICES } from '@/data/guide/voices';
import { entry } from '@/data/entry';
import type { Hero } from '@/data/heroes';
import { HERO_PORTRAITS } from '@/data/heroes/media';
import { HERO_SITE_MAP } from '@/data/heroes/sites';
import { NTO_MAIN_IMAGES, NTO_STAMP_MAP } from '@/data/sites/media';
import { generateHeroResponse, heroWelcome, makeHeroQuickActions } from '@/rules/guide/heroReplies';
import { heroPrompt } from '@/rules/guide/prompt';
import { sendChatMessage } from '@/services/chat';
import { cdnImage } from '@/services/media';
import { loadGuideTexts, loadHeroVoice } from '@/translations/stories';

import { turnsOf, type Partner, type Said } from './partner';

const TURNS = 10;

/** A hero as somebody to talk to. */
export function useHeroTalk(hero: Hero): Partner {
  const voice = useVoice();
  const { slug } = hero;

  const answer = useCallback(
    async (query: string, talk: readonly Said[]) => {
      const speaker = await (entry(HERO_VOICES, slug) && loadHeroVoice(slug).catch(() => undefined));
      try {
        // Without a voice of his own he would make his life up.
        if (!speaker) throw new Error('no voice');
        const prompt = heroPrompt(speaker, voice.locale);
        return { content: await sendChatMessage(turnsOf(talk, TURNS), prompt) };
      } catch {
        await loadGuideTexts().catch(() => undefined);
        return { content: generateHeroResponse(query, hero, speaker, voice) };
      }
    },
    [hero, slug, voice],
  );

  return useMemo(() => {
    const { chat, say } = voice;
    const name = say(hero.nameBg);
    const place = HERO_SITE_MAP[slug]?.[0];
    const picture = place ? NTO_MAIN_IMAGES[place] : undefined;
    const stamp = place ? NTO_STAMP_MAP[place]?.image : undefined;
    return {
      name,
      line: `💬 ${chat.heroConversation}`,
      portrait: cdnImage(HERO_PORTRAITS[slug]!, 320),
      view: picture ? cdnImage(picture, 720) : undefined,
      postmark: stamp ? cdnImage(stamp, 320) : undefined,
      hint: chat.askHeroPlaceholder.replace('{name}', name),
      thinking: `✍️ ${chat.typingHero}`,
      welcome: heroWelcome(hero, voice),
      chips: makeHeroQuickActions(voice),
      answer,
    };
  }, [hero, slug, voice, answer]);
}
