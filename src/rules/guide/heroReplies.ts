import { HERO_KEYWORDS } from '@/data/guide/keywords';
import { GUIDE_TEXTS } from '@/data/guide/texts';
import { HERO_QUESTION_WORDS } from '@/data/guide/intents';
import type { HeroVoice } from '@/data/guide/voices/types';
import type { Hero } from '@/data/heroes';

import { addQuotationMarks } from '../addQuotationMarks';
import { shuffle } from '../shuffle';
import type { QuickAction } from './quickActions';
import type { GuideTextContext } from './guideTextContext';
import { containsWord, normalizeText } from './textMatching';

export const getHeroWelcome = ({ nameBg }: Hero, { chat, translate }: GuideTextContext): string =>
  [
    chat.welcomeTitle,
    '',
    chat.heroWelcomeBody.replace('{name}', translate(nameBg)),
    '',
    chat.heroWelcomeAsk,
    `• ${chat.heroWelcomeHistory}`,
    `• ${chat.heroWelcomeFacts}`,
    `• ${chat.heroWelcomeQuotes}`,
  ].join('\n');

/** The chat shows the label without its emoji as the question. */
const chip = (id: string, label: string, query: string): QuickAction => ({
  id,
  label,
  query,
  visibleQuestion: label.replace(/^\S+\s/, ''),
});

export const makeHeroQuickActions = ({ chat }: GuideTextContext): QuickAction[] => [
  chip('hero-life', chat.qaHeroLife, 'Разкажи ми за живота си'),
  chip('hero-achievements', chat.qaHeroAchievements, 'Какви са твоите постижения?'),
  chip('hero-quote', chat.qaHeroQuote, 'Кажи ми един твой цитат'),
  chip('hero-era', chat.qaHeroEra, 'В коя епоха си живял?'),
];

const bullets = (lines: readonly string[]) => lines.map((line) => `• ${line}`).join('\n');

interface HeroTalk {
  /** What was said so far. */
  readonly heard?: readonly string[];
  /** What the app has to say when no fixed reply fits. */
  readonly found?: string;
  /** Whether "yes" or "more" asks for any fact. */
  readonly wantsMore?: boolean;
}

/** The answer of a hero when the backend has none. Heroes without texts of their own apologize. */
export function generateHeroResponse(
  text: string,
  { nameBg }: Hero,
  speaker: HeroVoice | undefined,
  { locale, translate, random }: GuideTextContext,
  { heard = [], found, wantsMore = false }: HeroTalk = {},
): string {
  const { unknown, achievements, battles, hello, ask, quote: remember } = GUIDE_TEXTS.hero;
  if (!speaker) return translate(unknown);
  const holdsOne = (about: keyof typeof HERO_KEYWORDS, of: string) =>
    HERO_KEYWORDS[about].some((word) => of.includes(word));
  const asks = (about: keyof typeof HERO_QUESTION_WORDS) =>
    holdsOne(about, text.toLowerCase()) ||
    (locale !== 'bg' &&
      containsWord(normalizeText(text, locale), translate(HERO_QUESTION_WORDS[about]), locale));
  const bio = translate(speaker.bio);
  const facts = speaker.facts.map((fact) => translate(fact));
  const quote = addQuotationMarks(translate(speaker.quote), locale);

  if (asks('life')) return `📜 ${bio}\n\n${bullets(facts)}`;
  if (asks('achievements')) {
    const three = shuffle(facts, random).slice(0, 3);
    return [translate(achievements), ...three.map((fact, index) => `${index + 1}. ${fact}`)].join('\n\n');
  }
  if (asks('quote')) return `${translate(remember)}\n\n${quote}`;
  if (asks('time')) return `📅 ${bio}\n\n${facts[0]}`;
  const fights = facts.filter((_, index) => holdsOne('battleInFact', speaker.facts[index]!.toLowerCase()));
  if (asks('battle') && fights.length) return `${translate(battles)}\n\n${bullets(fights)}`;
  if (found) return found;
  // The introduction comes once; later answers are facts that were not told yet.
  const isNew = (line: string) => !heard.some((said) => said.includes(line));
  const next = isNew(bio) ? undefined : [...facts, quote].find(isNew);
  if (next) return wantsMore ? next : `${translate(GUIDE_TEXTS.card.nextBest)}\n\n${next}`;
  return [translate(hello, { name: translate(nameBg) }), bio, translate(ask), quote].join('\n\n');
}
