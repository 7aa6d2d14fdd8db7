import type { Turn } from './handler.ts';

const words = (text: string) => text.toLowerCase().match(/[\p{L}\p{N}]{4,}/gu) ?? [];

/** Bulgarian endings change, beginnings rarely do. */
const stem = (word: string) => word.slice(0, Math.max(4, word.length - 3));

/** What the prompt knows: everything before its rules, cut into sentences. */
const sentences = (prompt: string) =>
  prompt
    .split(/^(?:ВАЖНИ ПРАВИЛА|ПРАВИЛА|RULES)/m)[0]!
    .split(/\n+|(?<=[.!?])\s+(?=[\p{Lu}„"])/u)
    .map((sentence) => sentence.replace(/^\s*(?:\d+\.|[-•])\s*/, '').trim())
    .filter(
      (sentence) =>
        sentence.length > 30 && !/^(?:Ти си|Вие сте|Говори|You are|Ето подробна|Here is)/.test(sentence),
    );

/**
 * An answer without a language model: the sentences of the prompt that speak of what was asked, word for
 * word. Rare words weigh more, so that a name beats "когато".
 */
export function replyFromPrompt(prompt: string, messages: Turn[]): string {
  const question = messages.filter(({ role }) => role === 'user').at(-1)?.content ?? '';
  const asked = new Set(words(question).map(stem));
  const known = sentences(prompt).map((sentence, order) => ({
    sentence,
    order,
    stems: new Set(words(sentence).map(stem)),
  }));
  const spread = (word: string) => known.filter(({ stems }) => stems.has(word)).length;
  const weights = new Map([...asked].map((word) => [word, 1 / (1 + spread(word))]));

  const best = known
    .map((entry) => ({
      ...entry,
      score: [...asked].reduce((sum, word) => sum + (entry.stems.has(word) ? weights.get(word)! : 0), 0),
    }))
    .filter(({ score }) => score > 0)
    .sort((a, b) => b.score - a.score || a.order - b.order)
    .slice(0, 3)
    .sort((a, b) => a.order - b.order);
  if (best.length) return best.map(({ sentence }) => sentence).join(' ');

  const nearest = prompt.match(/^Най-близки обекти: (.+)\.$/m)?.[1];
  if (nearest) return `Най-близо до теб са ${nearest}. За кое да ти разкажа?`;
  const first = known[0]?.sentence;
  if (!/\p{Script=Cyrillic}/u.test(question) && question)
    return first ?? 'Ask me about a place, a hero or a legend.';
  return first
    ? `За това не знам. Но ето какво помня: ${first}`
    : 'Попитай ме за място, за герой или за легенда.';
}
