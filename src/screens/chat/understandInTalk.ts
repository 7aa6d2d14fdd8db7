import {
  CHEAP_WORDS,
  COMPANY_INTENTS,
  EMERGENCY_INTENTS,
  GAME_INTENTS,
  GAME_TALK_INTENTS,
  INTENTS,
  INTENTS_AFTER_EMERGENCY,
  INTENTS_BESIDE_EMERGENCY,
  LEISURE_INTENTS,
  LIST_INTENTS,
  NEARBY_INTENTS,
  SMALL_TALK_INTENTS,
  TRAVEL_INTENTS,
  UNLISTED_PLACE_INTENTS,
  VENUE_INTENTS,
  VISIT_INTENTS,
} from '@/data/guide/intents';
import type { NavigatorContext } from '@/rules/guide/context';
import type { GuideReply } from '@/rules/guide/guideReply';
import type { GuideTextContext } from '@/rules/guide/guideTextContext';
import { findEmergencyAdvice, getSiteOfSubject } from '@/rules/guide/questionParts';
import { isArea } from '@/rules/guide/subjects';
import { containsListedWord } from '@/rules/guide/textMatching';
import { understandQuestion, type QuestionMeaning } from '@/rules/guide/understandQuestion';
import type { Locale } from '@/translations/useLanguageStore';

import type { AnswerContext } from './answerContext';
import type { ChatMessage } from './chatPartner';
import { detectQuestionLanguage } from './detectQuestionLanguage';
import { findTownWithoutSites } from './findTownWithoutSites';

/** A question as it is meant within its talk. */
type UnderstoodQuestion = Omit<AnswerContext, 'messages' | 'venues' | 'context' | 'voice'>;

/** A question as it is typed, with what was said before. */
interface TypedQuestion {
  readonly typed: string;
  readonly question: UnderstoodQuestion;
  readonly messages: readonly ChatMessage[];
  readonly context: NavigatorContext;
  /** What other words mean at the same place and in the same language. */
  understand(text: string, last?: GuideReply, options?: { skipsHarm: boolean }): QuestionMeaning;
}

/** Undefined when it says nothing on a question. */
type Step = (
  asked: TypedQuestion,
) => UnderstoodQuestion | undefined | Promise<UnderstoodQuestion | undefined>;

const readCallForHelp: Step = ({ typed, question, understand }) => {
  const { intent, language, lastAnswer } = question;
  if (!intent || !EMERGENCY_INTENTS.has(intent)) return undefined;
  // "My girlfriend fell in love with Plovdiv, what can we see?" sounds like an emergency.
  const secondQuestion = understand(typed, lastAnswer, { skipsHarm: true });
  const advice = findEmergencyAdvice(typed, language);
  const isOrdinary =
    !!secondQuestion.subject && !advice.length && INTENTS_BESIDE_EMERGENCY.has(secondQuestion.intent);
  if (isOrdinary || GAME_INTENTS.has(secondQuestion.intent)) return { ...question, secondQuestion };
  return intent === 'lostItem' ? question : { ...question, emergency: { intent, advice } };
};

/** Whether a question after a call for help is about something else: a site, a hero or the game. */
function isChangeOfSubject({ intent, subject }: QuestionMeaning): boolean {
  if (LEISURE_INTENTS.has(intent)) return true;
  // "How far is the peak" may ask for the way to safety.
  const asksForWay = TRAVEL_INTENTS.has(intent) || NEARBY_INTENTS.has(intent);
  return !!subject && !isArea(subject) && !asksForWay;
}

const continueEmergency: Step = ({ typed, question }) => {
  const { emergency } = question.lastAnswer ?? {};
  if (!emergency || isChangeOfSubject(question)) return undefined;
  if (question.intent === 'thanks') return { ...question, emergency };
  const hasOwnAnswer = !!question.subject || INTENTS_AFTER_EMERGENCY.has(question.intent);
  const newAdvice = findEmergencyAdvice(typed, question.language);
  return {
    ...question,
    intent: emergency.intent,
    secondQuestion: hasOwnAnswer ? question : undefined,
    emergency: { ...emergency, advice: newAdvice.length ? newAdvice : emergency.advice },
  };
};

/** "Another one" repeats the question before it, and "another route" asks for a new one. */
const askForOthers: Step = ({ typed, question, messages, context, understand }) => {
  const { intent, language, lastAnswer, siteFilter } = question;
  const asksForOtherRoute = intent === 'route' && containsListedWord(typed, INTENTS.others.words, language);
  if (intent !== 'others' && !asksForOtherRoute) return undefined;
  const shownSites = messages.flatMap(({ sites, routeSites }) => routeSites ?? sites ?? []);
  const excludedSites = new Set(shownSites.map(({ id }) => id));
  if (context.currentSite) excludedSites.add(context.currentSite.id);
  if (asksForOtherRoute) return { ...question, excludedSites };
  const isRepeatable = ({ role, content }: ChatMessage) =>
    role === 'user' && understand(content).intent !== 'others';
  const wasList = !!(lastAnswer?.routeSites ?? lastAnswer?.sites)?.[1];
  const previous = !siteFilter && wasList ? messages.findLast(isRepeatable) : undefined;
  return { ...question, ...(previous && understand(previous.content)), excludedSites };
};

const lookInTownWithoutSites: Step = async ({ question }) => {
  const { wantsList, intent, subject, keywords, language } = question;
  // "Shumen" is a region with sites, but there are none in the town of that name.
  const isTownOfRegion = subject?.kind === 'region' && LIST_INTENTS.has(intent);
  if (!wantsList || (subject && !isTownOfRegion)) return undefined;
  const town = await findTownWithoutSites(subject ? [subject.name] : keywords, language);
  return town && { ...question, subject: undefined, topic: undefined, center: town, townWithoutSites: town };
};

/** Between two questions in one, such as "who was Levski and where is his house". */
const QUESTION_SEPARATORS: Readonly<Record<Locale, RegExp>> = {
  bg: /\?| и /i,
  en: /\?| and /i,
  ru: /\?| и /i,
  es: /\?| y /i,
  fr: /\?| et /i,
  ro: /\?| [sșş]i /i,
  el: /[?;]| και /i,
  zh: /[?？]|和/,
};

/** Two questions in one, when each part asks for something by itself. */
const splitInTwo: Step = ({ typed, question, understand }) => {
  const separator = QUESTION_SEPARATORS[question.language.locale];
  const [one, two, ...more] = typed.split(separator).filter((part) => /\p{L}/u.test(part));
  if (!one || !two || more.length) return undefined;
  const first = understand(one, question.lastAnswer);
  // "His house" in the second part is that of the hero in the first.
  const second = understand(two, { content: '', topic: first.topic });
  const asksFirst = first.intent ? !SMALL_TALK_INTENTS.has(first.intent) : first.subject?.kind === 'hero';
  const asksSecond = !!second.intent && second.intent !== first.intent && !COMPANY_INTENTS.has(second.intent);
  return asksFirst && asksSecond ? { ...question, ...first, secondQuestion: second } : undefined;
};

/** "How many do I have?" after an answer on the game, "something cheaper" or "is it open?" after restaurants. */
const continueLastAnswer: Step = ({ typed, question, context }) => {
  const { intent, subject, siteFilter, unknownName, keywords, language, lastAnswer } = question;
  if (!lastAnswer || subject || siteFilter || unknownName) return undefined;
  const again = { ...question, intent: lastAnswer.intent, asksNothing: false };
  const asksNothingElse = !intent || intent === 'storyFacts' || intent === 'why';

  const lastSite = getSiteOfSubject(lastAnswer.topic);
  // "Is it far" after restaurants in Melnik asks for Melnik.
  const asksForWay = VISIT_INTENTS.has(intent) && (!lastSite || lastSite.id === context.currentSite?.id);
  const asksForVenue = asksNothingElse || containsListedWord(typed, CHEAP_WORDS, language);
  if (
    (VENUE_INTENTS.has(lastAnswer.intent) && asksForVenue) ||
    (UNLISTED_PLACE_INTENTS.has(lastAnswer.intent) && asksForWay)
  )
    return { ...again, center: lastSite ?? question.center };

  if (!asksNothingElse || !GAME_TALK_INTENTS.has(lastAnswer.intent)) return undefined;
  // What is said on points also tells how many the player has and what they are for.
  const isGuess = lastAnswer.intent !== 'points' || !!keywords.length;
  return { ...again, topic: undefined, isGuess };
};

/** The first that applies decides what a question means. */
const STEPS: readonly Step[] = [
  readCallForHelp,
  continueEmergency,
  askForOthers,
  lookInTownWithoutSites,
  splitInTwo,
  continueLastAnswer,
];

/** Understands a question with what was said before it. */
export async function understandInTalk(
  typed: string,
  messages: readonly ChatMessage[],
  context: NavigatorContext,
  voice: GuideTextContext,
): Promise<UnderstoodQuestion> {
  const lastAnswer = messages.findLast(({ role }) => role === 'assistant');
  const language = await detectQuestionLanguage(typed, voice);
  const understand: TypedQuestion['understand'] = (text, last, options) =>
    understandQuestion(text, language, context, last, options);
  const question = {
    ...understand(typed, lastAnswer),
    language,
    lastAnswer,
    excludedSites: new Set<number>(),
  };
  for (const step of STEPS) {
    const understood = await step({ typed, question, messages, context, understand });
    if (understood) return understood;
  }
  return question;
}
