import { dayOf, NO_PROGRESS, withXP, type Credit, type Progress } from '@/rules/progress';
import {
  isFlag,
  isNumber,
  isText,
  listOf,
  optional,
  parse,
  recordOf,
  shape,
  type Check,
} from '@/services/storage';

import type { Texts } from './kept';

const VISITS = 'nto-visited-sites';
const XP = 'nto-local-xp';
const GROUPS = 'nto-claimed-group-bonuses';
const DAY_VISITS = 'nto-daily-visits';
const DAY_CLAIMED = 'nto-daily-claimed';
const TIMES = 'nto-visit-timestamps';
/** Stays on the phone when a player signs out: it holds what their account must still hear. */
const ACCOUNT = 'nto-account';

export const PROGRESS_KEYS = [VISITS, XP, GROUPS, DAY_VISITS, DAY_CLAIMED, TIMES, ACCOUNT];

const credit = shape<Credit>({
  id: isText,
  player: isText,
  xp: isNumber,
  siteId: optional(isNumber),
  groupId: optional(isText),
});

const account = shape<Pick<Progress, 'player' | 'unsent'>>({
  player: optional(isText),
  unsent: listOf(credit) as Check<readonly Credit[]>,
});

export function progressFromTexts(texts: Partial<Texts>): Progress {
  const day = dayOf(new Date());
  const visits = parse(texts[DAY_VISITS], shape({ date: isText, count: isNumber }), { date: day, count: 0 });
  const bonus = parse(texts[DAY_CLAIMED], shape({ date: isText, claimed: isFlag }), {
    date: day,
    claimed: false,
  });
  const xp = parseInt(texts[XP] ?? '', 10);
  return {
    visitedIds: new Set(parse(texts[VISITS], listOf(isNumber), [])),
    visitTimestamps: parse(texts[TIMES], recordOf(isText), {}),
    ...withXP(Number.isFinite(xp) ? xp : 0),
    claimedGroupBonuses: new Set(parse(texts[GROUPS], listOf(isText), [])),
    day,
    dailyVisitsToday: visits.date === day ? visits.count : 0,
    dailyClaimed: bonus.date === day && bonus.claimed,
    ...parse(texts[ACCOUNT], account, { unsent: NO_PROGRESS.unsent }),
  };
}

const list = (values: ReadonlySet<unknown>) => (values.size ? JSON.stringify([...values]) : null);

export function progressToTexts(progress: Progress): Texts {
  const { visitTimestamps, player, unsent, day = dayOf(new Date()) } = progress;
  return {
    [VISITS]: list(progress.visitedIds),
    [XP]: progress.totalXP ? String(progress.totalXP) : null,
    [GROUPS]: list(progress.claimedGroupBonuses),
    [DAY_VISITS]: progress.dailyVisitsToday
      ? JSON.stringify({ date: day, count: progress.dailyVisitsToday })
      : null,
    [DAY_CLAIMED]: progress.dailyClaimed ? JSON.stringify({ date: day, claimed: true }) : null,
    [TIMES]: Object.keys(visitTimestamps).length ? JSON.stringify(visitTimestamps) : null,
    [ACCOUNT]: player || unsent.length ? JSON.stringify({ player, unsent }) : null,
  };
}
