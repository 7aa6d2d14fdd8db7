import { ASKED_A_HERO } from '@/data/guide/keywords';
import { GUIDE } from '@/data/guide/texts';
import { HERO_WISHES } from '@/data/guide/wishes';
import type { HeroVoice } from '@/data/guide/voices/types';
import type { Hero } from '@/data/heroes';

import { inQuotes } from '../inQuotes';
import { mixed } from '../mixed';
import type { QuickAction } from './chips';
import type { Voice } from './voice';
import { holds, plain } from './words';

export const heroWelcome = ({ nameBg }: Hero, { chat, say }: Voice): string =>
  [
    chat.welcomeTitle,
    '',
    chat.heroWelcomeBody.replace('{name}', say(nameBg)),
    '',
    chat.heroWelcomeAsk,
    `• ${chat.heroWelcomeHistory}`,
    `• ${chat.heroWelcomeFacts}`,
    `• ${chat.heroWelcomeQuotes}`,
  ].join('\n');

/** The label without its picture is what the traveller asks. */
const chip = (id: string, label: string, query: string): QuickAction => ({
  id,
  label,
  query,
  asked: label.replace(/^\S+\s/, ''),
});

export const makeHeroQuickActions = ({ chat }: Voice): QuickAction[] => [
  chip('hero-life', chat.qaHeroLife, 'Разкажи ми за живота си'),
  chip('hero-achievements', chat.qaHeroAchievements, 'Какви са твоите постижения?'),
  chip('hero-quote', chat.qaHeroQuote, 'Кажи ми един твой цитат'),
  chip('hero-era', chat.qaHeroEra, 'В коя епоха си живял?'),
];

const bullets = (lines: readonly string[]) => lines.map((line) => `• ${line}`).join('\n');

/** What a hero answers without the backend. One without a voice of his own can only be sorry. */
export function generateHeroResponse(
  text: string,
  { nameBg }: Hero,
  speaker: HeroVoice | undefined,
  { locale, say, random }: Voice,
  heard: readonly string[] = [],
): string {
  const { unknown, achievements, battles, hello, ask, quote: remember } = GUIDE.hero;
  if (!speaker) return say(unknown);
  const holdsOne = (about: keyof typeof ASKED_A_HERO, of: string) =>
    ASKED_A_HERO[about].some((word) => of.includes(word));
  const asks = (about: keyof typeof HERO_WISHES) =>
    holdsOne(about, text.toLowerCase()) ||
    (locale !== 'bg' && holds(plain(text, locale), say(HERO_WISHES[about]), locale));
  const bio = say(speaker.bio);
  const facts = speaker.facts.map((fact) => say(fact));
  const quote = inQuotes(say(speaker.quote), locale);

  if (asks('life')) return `📜 ${bio}\n\n${bullets(facts)}`;
  if (asks('achievements')) {
    const three = mixed(facts, random).slice(0, 3);
    return [say(achievements), ...three.map((fact, index) => `${index + 1}. ${fact}`)].join('\n\n');
  }
  if (asks('quote')) return `${say(remember)}\n\n${quote}`;
  if (asks('time')) return `📅 ${bio}\n\n${facts[0]}`;
  const fights = facts.filter((_, index) => holdsOne('battleInFact', speaker.facts[index]!.toLowerCase()));
  if (asks('battle') && fights.length) return `${say(battles)}\n\n${bullets(fights)}`;
  // Nobody introduces himself twice.
  const isNew = (line: string) => !heard.some((said) => said.includes(line));
  const next = isNew(bio) ? undefined : [...facts, quote].find(isNew);
  return next ?? [say(hello, { name: say(nameBg) }), bio, say(ask), quote].join('\n\n');
}
