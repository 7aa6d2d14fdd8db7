import { useCallback, useEffect, useMemo } from 'react';

import { useVoice } from '@/components/chat/useVoice';
import { entry } from '@/data/entry';
import { HERO_PROMPT } from '@/data/guide/prompts';
import { GUIDE } from '@/data/guide/texts';
import { HERO_VOICES } from '@/data/guide/voices';
import type { Hero } from '@/data/heroes';
import { HERO_PORTRAITS } from '@/data/heroes/media';
import { HERO_SITE_MAP } from '@/data/heroes/sites';
import { NTO_MAIN_IMAGES, NTO_STAMP_MAP } from '@/data/sites/media';
import { generateHeroResponse, heroWelcome, makeHeroQuickActions } from '@/rules/guide/heroReplies';
import { heroPrompt } from '@/rules/guide/prompt';
import { sendChatMessage } from '@/services/server/chat';
import { statusOf, TOO_MANY } from '@/services/server/statusOf';
import { PATIENCE, withTimeout } from '@/services/tasks';
import { cdnImage } from '@/services/media';
import { loadGuideTexts, loadHeroLife, loadHeroVoice } from '@/translations/stories';

import { turnsOf, type Partner, type Said } from './partner';

const TURNS = 10;

const voiceOf = async (slug: string) =>
  entry(HERO_VOICES, slug) && withTimeout(PATIENCE, loadHeroVoice(slug)).catch(() => undefined);

/** Who has no voice of his own tells what his page tells. */
const fromLife = async ({ slug, nameBg }: Hero) => ({
  persona: `${HERO_PROMPT.persona} ${nameBg}.`,
  knowledge: (await loadHeroLife(slug)).biographyBg,
});

/** A hero as somebody to talk to. */
export function useHeroTalk(hero: Hero): Partner {
  const voice = useVoice();
  const { slug } = hero;

  // In a browser the words come over the network, which may be gone at the first question.
  useEffect(() => {
    void voiceOf(slug);
    void loadGuideTexts().catch(() => undefined);
  }, [slug]);

  const answer = useCallback(
    async (query: string, talk: readonly Said[]) => {
      const [speaker] = await Promise.all([
        voiceOf(slug),
        withTimeout(PATIENCE, loadGuideTexts()).catch(() => undefined),
      ]);
      try {
        const prompt = heroPrompt(speaker ?? (await withTimeout(PATIENCE, fromLife(hero))), voice.locale);
        return { content: await sendChatMessage(turnsOf(talk, TURNS), prompt) };
      } catch (error) {
        const heard = talk.map(({ content }) => content);
        const reply = generateHeroResponse(query, hero, speaker, voice, heard);
        return {
          content: statusOf(error) === TOO_MANY ? `${voice.say(GUIDE.card.limit)}\n\n${reply}` : reply,
        };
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
