import { useCallback, useEffect, useMemo } from 'react';

import { useGuideVoice } from '@/components/chat/useGuideVoice';
import { entry } from '@/data/entry';
import { HERO_PROMPT_TEXTS } from '@/data/guide/prompts';
import { GUIDE_TEXTS } from '@/data/guide/texts';
import { HERO_VOICES } from '@/data/guide/voices';
import type { Hero } from '@/data/heroes';
import { HERO_PORTRAITS } from '@/data/heroes/media';
import { HERO_SITE_MAP } from '@/data/heroes/sites';
import { NTO_MAIN_IMAGES, NTO_STAMP_MAP } from '@/data/sites/media';
import { generateHeroResponse, getHeroWelcome, makeHeroQuickActions } from '@/rules/guide/heroReplies';
import { buildHeroPrompt } from '@/rules/guide/systemPrompts';
import { sendChatMessage } from '@/services/server/chat';
import { statusOf, TOO_MANY } from '@/services/server/statusOf';
import { PATIENCE, withTimeout } from '@/services/tasks';
import { cdnImage } from '@/services/media';
import { loadGuideTexts, loadHeroLife, loadHeroVoice } from '@/translations/stories';

import { toChatTurns, type ChatPartner, type ChatMessage } from './chatPartner';

const TURNS = 10;

const voiceOf = async (slug: string) =>
  entry(HERO_VOICES, slug) && withTimeout(PATIENCE, loadHeroVoice(slug)).catch(() => undefined);

/** For heroes without a persona: the biography of their page. */
const fromLife = async ({ slug, nameBg }: Hero) => ({
  persona: `${HERO_PROMPT_TEXTS.persona} ${nameBg}.`,
  knowledge: (await loadHeroLife(slug)).biographyBg,
});

export function useHeroChat(hero: Hero): ChatPartner {
  const voice = useGuideVoice();
  const { slug } = hero;

  // In a browser these texts load over the network, which may be gone at the first question.
  useEffect(() => {
    void voiceOf(slug);
    void loadGuideTexts().catch(() => undefined);
  }, [slug]);

  const answer = useCallback(
    async (query: string, talk: readonly ChatMessage[]) => {
      const [speaker] = await Promise.all([
        voiceOf(slug),
        withTimeout(PATIENCE, loadGuideTexts()).catch(() => undefined),
      ]);
      try {
        const prompt = buildHeroPrompt(
          speaker ?? (await withTimeout(PATIENCE, fromLife(hero))),
          voice.locale,
        );
        return { content: await sendChatMessage(toChatTurns(talk, TURNS), prompt) };
      } catch (error) {
        const heard = talk.map(({ content }) => content);
        const reply = generateHeroResponse(query, hero, speaker, voice, heard);
        return {
          content:
            statusOf(error) === TOO_MANY ? `${voice.translate(GUIDE_TEXTS.card.limit)}\n\n${reply}` : reply,
        };
      }
    },
    [hero, slug, voice],
  );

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
      answer,
    };
  }, [hero, slug, voice, answer]);
}
