import type { Turn } from './handler.ts';

/** By what is asked, the part of a hero's story that tells of it. The opening has no heading. */
const PARTS: readonly (readonly [asked: RegExp, heading: string])[] = [
  [/цитат|мъдрост|твои думи/, 'ЦИТАТИ'],
  [/епоха|период|кой век/, 'ИСТОРИЧЕСКА ЕПОХА'],
  [/постижен|направил|наследств/, 'НАСЛЕДСТВО'],
  [/битк|сражен|войн|побед/, 'БИТКИ И ПОБЕДИ'],
  [/места|къде да/, 'СВЪРЗАНИ МЕСТА'],
  [/интересн|случк|тайн/, 'ИНТЕРЕСНИ ИСТОРИИ'],
  [/живот|биограф|кой си|коя си|представи/, ''],
];

/** Bulgarian endings change, beginnings rarely do. */
const stem = (word: string) => word.slice(0, Math.max(4, word.length - 3));

const stemsOf = (text: string) => new Set((text.toLowerCase().match(/[\p{L}\p{N}]{4,}/gu) ?? []).map(stem));

/** "Закони" and "законите" are cut in different places. */
const speaksOf = ({ stems }: Passage, word: string) =>
  [...stems].some((other) => other.startsWith(word) || word.startsWith(other));

const SMALL = stemsOf(
  'беше бяха какво защо кога къде кажи разкажи може имаше твоят твоите нещо много няма който',
);

interface Passage {
  heading: string;
  text: string;
  stems: Set<string>;
}

function passagesOf(knowledge: string): Passage[] {
  let heading = '';
  const passages: Passage[] = [];
  for (const line of knowledge.split('\n')) {
    const text = line.replace(/^\s*(?:\d+\.|•)\s*/, '').trim();
    if (/^[\p{Lu}\s]+:$/u.test(text)) heading = text.slice(0, -1);
    else if (text) passages.push({ heading, text, stems: stemsOf(text) });
  }
  return passages;
}

const OF_THE_PART = 0.4;

/** The passages that speak of what was asked, word for word. Rare words weigh more, so a name beats "година". */
function fromStory(knowledge: string, question: string): string {
  const passages = passagesOf(knowledge);
  const asked = [...stemsOf(question)].filter((word) => !SMALL.has(word));
  const weights = asked.map((word) => 1 / (1 + passages.filter((passage) => speaksOf(passage, word)).length));
  const part = PARTS.find(([pattern]) => pattern.test(question.toLowerCase()))?.[1];
  const scored = passages.map((passage) => ({
    ...passage,
    score: asked.reduce(
      (sum, word, index) => sum + (speaksOf(passage, word) ? weights[index]! : 0),
      passage.heading === part ? OF_THE_PART : 0,
    ),
  }));
  const best = Math.max(...scored.map(({ score }) => score));
  if (!best) return '';
  const told = scored.filter(({ score }) => score > best * 0.85).slice(0, 3);
  return ['📖 От записките ми:', ...told.map(({ text }) => text)].join('\n\n');
}

/**
 * An answer without a language model, from nothing but the prompt: what the app has found for the guide, or what a
 * hero tells of himself. Empty when that does not answer it, or not in the traveller's language: the phone then
 * speaks for itself.
 */
export function replyFromPrompt(prompt: string, messages: Turn[]): string {
  const found = prompt.match(/^Какво пише в приложението по въпроса:\n([^]+?)\n\nВАЖНИ ПРАВИЛА/m)?.[1];
  if (found) return found;
  const story = prompt.match(/^Ето подробна информация за теб[^\n]*\n([^]+)\nПРАВИЛА:/m)?.[1];
  const question = messages.findLast(({ role }) => role === 'user')?.content ?? '';
  return story ? fromStory(story, question) : '';
}
