import { ROUTE_HEADS } from '@/data/routes/heads';
import { getNTOContent, NTO_CONTENT } from '@/data/sites/pages';
import { flatKm, siteById } from '@/data/sites';
import { typographyFaults } from '@/testing/typography';
import type { MissionTask, NTOContent, SiteQuizQuestion } from './types';

const length = (text: string, min: number, max: number) =>
  text.length >= min && text.length <= max ? [] : [`${text.length} letters: ${text}`];

/** Every text of a page, wherever it stands; picture paths and ids of routes and icons are no texts. */
function textsOf(value: unknown): string[] {
  if (typeof value === 'string') return /[а-я]/i.test(value) && !value.startsWith('assets/') ? [value] : [];
  return value && typeof value === 'object' ? Object.values(value).flatMap(textsOf) : [];
}

/** Written in one way on every page: "IV век пр. Хр.", "хан Крум", "Кольо Фичето". */
const OTHER_SPELLING = /пр\.(?! Хр\.)|[IVX] ?в\.|(?<![а-я])[Кк]ан [А-Я]|Колю Фичето/;

function taskFaults(task: MissionTask): string[] {
  const asks = [task.quizQuestion, task.quizAnswer, task.quizHint].filter(Boolean).length;
  return [
    ...(Boolean(task.photoPrompt) === (task.type === 'photo') ? [] : [`photo: ${task.text}`]),
    ...(asks === (task.type === 'quiz' ? 3 : 0) ? [] : [`quiz: ${task.text}`]),
  ];
}

const quizFaults = ({ question, answers, correctIndex, funFact }: SiteQuizQuestion) => [
  ...(question.length <= 100 && question.endsWith('?') ? [] : ['question']),
  ...(answers.every((answer) => answer.length <= 40) ? [] : ['long answer']),
  ...(new Set(answers).size === 4 && answers.length === 4 && answers[correctIndex] ? [] : ['four answers']),
  ...length(funFact, 70, 330),
];

function faults(page: NTOContent): string[] {
  const { history, relatedPeople, nearbySites, nearbyAttractions, restaurants, mission } = page;
  const places = [...nearbySites, ...nearbyAttractions];
  const taskXp = mission.tasks.reduce((sum, task) => sum + task.xp, 0);
  return [
    ...textsOf(page).flatMap((text) => typographyFaults(text).map((fault) => `${fault}: ${text}`)),
    ...textsOf(page).filter((text) => OTHER_SPELLING.test(text)),
    ...length(page.heroSubtitle, 17, 41),
    ...length(page.fullDescription, 200, 500),
    ...history.flatMap((event) => length(event.text, 100, 400)),
    ...relatedPeople.flatMap(({ quote }) => (quote && !/^„.*"$/.test(quote) ? [`quote ${quote}`] : [])),
    ...places
      .filter(({ type, ntoId }) => (type === 'nto') !== (ntoId !== undefined) || ntoId === page.id)
      .map(({ name }) => `place ${name}`),
    ...[...places, ...restaurants]
      .filter(({ distance }) => distance && !/^\d+(,\d)? к?м$/.test(distance))
      .map(({ distance }) => `distance ${distance}`),
    ...mission.tasks.flatMap(taskFaults),
    ...quizFaults(page.quiz),
    ...(mission.reward.xp >= taskXp + 5 && mission.reward.xp <= taskXp + 15 ? [] : ['reward']),
    ...(!page.historicalRoute || ROUTE_HEADS.some((route) => route.id === page.historicalRoute)
      ? []
      : ['route']),
  ].map((fault) => `${page.id} ${fault}`);
}

const allPages = () =>
  Promise.all(
    Object.entries(NTO_CONTENT).map(async ([id, load]) => ({ id: Number(id), page: (await load()).page })),
  );

test('every page is complete, typeset, and stands under the number of its site', async () => {
  const pages = await allPages();
  expect(pages.flatMap(({ page }) => faults(page))).toEqual([]);
  expect(pages.filter(({ id, page }) => page.id !== id || !siteById(id)).map(({ id }) => id)).toEqual([]);
});

test('a site without a page of its own has none', async () => {
  expect((await getNTOContent(85))?.id).toBe(85);
  expect(await Promise.all([0, 220].map(getNTOContent))).toEqual([null, null]);
});

test('the length of an answer does not give it away', async () => {
  const quizzes = (await allPages()).map(({ page }) => page.quiz);
  const longest = quizzes.filter(({ answers, correctIndex }) =>
    answers.every((answer, index) => index === correctIndex || answer.length < answers[correctIndex]!.length),
  );
  expect(longest.length).toBeLessThan(quizzes.length / 4);
});

test('the way to a neighbour is as long as the way back, and no shorter than a straight line', async () => {
  const ways = (await allPages()).flatMap(({ id, page }) =>
    [...page.nearbySites, ...page.nearbyAttractions].flatMap(({ ntoId, distance }) =>
      ntoId
        ? [
            {
              from: id,
              to: ntoId,
              km: parseFloat(distance.replace(',', '.')) / (distance.endsWith('км') ? 1 : 1000),
            },
          ]
        : [],
    ),
  );
  const wrong = ways.filter(({ from, to, km }) => {
    const back = ways.find((way) => way.from === to && way.to === from)?.km ?? km;
    const { latitude, longitude } = siteById(from)!;
    const rounding = 0.15 + km * 0.1;
    return Math.abs(km - back) > rounding || km + rounding < flatKm(latitude, longitude, siteById(to)!);
  });
  expect(wrong).toEqual([]);
});
