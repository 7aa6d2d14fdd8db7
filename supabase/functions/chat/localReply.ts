export type ChatTurn = { role: 'user' | 'assistant'; content: string };

/** The heading in the story of a hero that answers a question. The first part of a story has no heading. */
const HEADING_BY_QUESTION: readonly (readonly [question: RegExp, heading: string])[] = [
  [/цитат|мъдрост|твои думи/, 'ЦИТАТИ'],
  [/епоха|период|кой век/, 'ИСТОРИЧЕСКА ЕПОХА'],
  [/постижен|направил|наследств/, 'НАСЛЕДСТВО'],
  [/битк|сражен|войн|побед/, 'БИТКИ И ПОБЕДИ'],
  [/места|къде да/, 'СВЪРЗАНИ МЕСТА'],
  [/интересн|случк|тайн/, 'ИНТЕРЕСНИ ИСТОРИИ'],
  [/живот|биограф|кой си|коя си|представи/, ''],
];

/** The beginning of a word, which is the same in most of its forms. */
const stemOf = (word: string) => word.slice(0, Math.max(4, word.length - 3));

const stemsOf = (text: string) => new Set((text.toLowerCase().match(/[\p{L}\p{N}]{4,}/gu) ?? []).map(stemOf));

/** Two forms of a word, such as "закони" and "законите", can have stems of different lengths. */
const mentions = ({ stems }: Passage, stem: string) =>
  [...stems].some((other) => other.startsWith(stem) || stem.startsWith(other));

/** Stems of words that say nothing about the subject of a question. */
const STOP_WORDS = stemsOf(
  'беше бяха какво защо кога къде кажи разкажи може имаше твоят твоите нещо много няма който преди ' +
    'здравей здрасти благодаря добре вече колко',
);

interface Passage {
  heading: string;
  text: string;
  stems: Set<string>;
}

function splitIntoPassages(story: string): Passage[] {
  let heading = '';
  const passages: Passage[] = [];
  for (const line of story.split('\n')) {
    const text = line.replace(/^\s*(?:\d+\.|•)\s*/, '').trim();
    if (/^[\p{Lu}\s]+:$/u.test(text)) heading = text.slice(0, -1);
    else if (text) passages.push({ heading, text, stems: stemsOf(text) });
  }
  return passages;
}

/** Added to the score of passages under the heading that fits the question. */
const HEADING_SCORE = 0.4;

/** The passages that share most words with the question. Rare words count more, so a name beats "година". */
function findInStory(story: string, question: string): string {
  const passages = splitIntoPassages(story);
  const stems = [...stemsOf(question)].filter((stem) => !STOP_WORDS.has(stem));
  const weights = stems.map((stem) => 1 / (1 + passages.filter((passage) => mentions(passage, stem)).length));
  const heading = HEADING_BY_QUESTION.find(([pattern]) => pattern.test(question.toLowerCase()))?.[1];
  const scored = passages.map((passage) => ({
    ...passage,
    score: stems.reduce(
      (sum, stem, index) => sum + (mentions(passage, stem) ? weights[index]! : 0),
      passage.heading === heading ? HEADING_SCORE : 0,
    ),
  }));
  const best = Math.max(...scored.map(({ score }) => score));
  if (!best) return '';
  const chosen = scored.filter(({ score }) => score > best * 0.85).slice(0, 3);
  return ['📖 От записките ми:', ...chosen.map(({ text }) => text)].join('\n\n');
}

/**
 * Answers without a language model, from the prompt alone: with what the app has found for the guide, or with a part of
 * the story of a hero. Empty when nothing there answers the question; the app then answers itself.
 */
export function replyFromPrompt(prompt: string, messages: ChatTurn[]): string {
  const found = prompt.match(/^Какво пише в приложението по въпроса:\n([^]+?)\n\nВАЖНИ ПРАВИЛА/m)?.[1];
  if (found) return found;
  const story = prompt.match(/^Ето подробна информация за теб[^\n]*\n([^]+)\nПРАВИЛА:/m)?.[1];
  const question = messages.findLast(({ role }) => role === 'user')?.content ?? '';
  return story ? findInStory(story, question) : '';
}
