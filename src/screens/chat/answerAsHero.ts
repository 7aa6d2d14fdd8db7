import { getOwnEntry } from '@/data/getOwnEntry';
import { INTENTS, SMALL_TALK_INTENTS, type IntentWords } from '@/data/guide/intents';
import { HERO_PROMPT_TEXTS } from '@/data/guide/prompts';
import { GUIDE_TEXTS } from '@/data/guide/texts';
import { HERO_VOICES } from '@/data/guide/voices';
import type { Hero } from '@/data/heroes';
import type { GuideReply } from '@/rules/guide/guideReply';
import type { GuideTextContext } from '@/rules/guide/guideTextContext';
import { generateHeroResponse } from '@/rules/guide/heroReplies';
import { findEmergencyAdvice } from '@/rules/guide/questionParts';
import { buildHeroPrompt } from '@/rules/guide/systemPrompts';
import { understandQuestion } from '@/rules/guide/understandQuestion';
import { sendChatMessage } from '@/services/server/chat';
import { getFunctionErrorStatus, TOO_MANY_REQUESTS } from '@/services/server/functionErrors';
import { LOADING_TIMEOUT_MS, withTimeout } from '@/services/tasks';
import { loadGuideTexts, loadHeroBiography, loadHeroVoice } from '@/translations/loadContent';

import { joinParagraphs, type SearchedQuestion } from './answerContext';
import { findInLife } from './answerFromTexts';
import { toChatTurns, type ChatMessage } from './chatPartner';
import { detectQuestionLanguage } from './detectQuestionLanguage';
import { isCallForHelp } from './isCallForHelp';

const MAX_TURNS = 10;

const loadSpeaker = async (slug: string) =>
  getOwnEntry(HERO_VOICES, slug) &&
  withTimeout(LOADING_TIMEOUT_MS, loadHeroVoice(slug)).catch(() => undefined);

/** In a browser these texts load over the network, which may be gone at the first question. */
export function preloadHeroTexts(slug: string): void {
  void loadSpeaker(slug);
  void loadHeroBiography(slug).catch(() => undefined);
  void loadGuideTexts().catch(() => undefined);
}

/** For heroes without a persona: the biography of their page. */
const describeLife = async ({ slug, nameBg }: Hero) => ({
  persona: `${HERO_PROMPT_TEXTS.persona} ${nameBg}.`,
  knowledge: (await loadHeroBiography(slug)).biographyBg,
});

/** What the app has to say when none of the fixed replies fits. */
async function findHeroAnswer(hero: Hero, asked: SearchedQuestion): Promise<string | undefined> {
  const { intent, voice } = asked;
  if (intent === 'hello' || intent === 'more') return undefined;
  const { answer }: Partial<IntentWords> = intent && SMALL_TALK_INTENTS.has(intent) ? INTENTS[intent] : {};
  if (answer) return voice.translate(answer);
  const found = await withTimeout(LOADING_TIMEOUT_MS, findInLife(hero, asked)).catch(() => undefined);
  return found && joinParagraphs(voice.translate(GUIDE_TEXTS.hero.achievements), found);
}

/**
 * A hero sends whoever calls for help to 112. Everything else is answered by a language model or, without one, by what
 * the backend finds in his notes, else from the texts of the app.
 */
export async function answerAsHero(
  hero: Hero,
  question: string,
  messages: readonly ChatMessage[],
  voice: GuideTextContext,
): Promise<GuideReply> {
  const [speaker] = await Promise.all([
    loadSpeaker(hero.slug),
    withTimeout(LOADING_TIMEOUT_MS, loadGuideTexts()).catch(() => undefined),
  ]);
  const language = await detectQuestionLanguage(question, voice);
  const asked = { ...understandQuestion(question, language), language, voice };
  if (isCallForHelp(asked)) {
    const texts = [INTENTS.danger.answer, ...findEmergencyAdvice(question, language)];
    return { content: joinParagraphs(...texts.map((text) => voice.translate(text))) };
  }

  let notice = '';
  try {
    const persona = speaker ?? (await withTimeout(LOADING_TIMEOUT_MS, describeLife(hero)));
    const prompt = buildHeroPrompt(persona, voice.locale);
    return { content: await sendChatMessage(toChatTurns(messages, MAX_TURNS), prompt) };
  } catch (error) {
    if (getFunctionErrorStatus(error) === TOO_MANY_REQUESTS) notice = voice.translate(GUIDE_TEXTS.card.limit);
  }
  const reply = generateHeroResponse(question, hero, speaker, voice, {
    // Who greets him is greeted, however often he has introduced himself.
    heard: asked.intent === 'hello' ? [] : messages.map(({ content }) => content),
    found: await findHeroAnswer(hero, asked),
    wantsMore: asked.intent === 'more',
  });
  return { content: joinParagraphs(notice, reply) };
}
