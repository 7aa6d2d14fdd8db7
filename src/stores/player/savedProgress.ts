import {
  dayOf,
  NO_PHONE_RECORD,
  withXP,
  type PlayerRecord,
  type Credit,
  type PhoneRecord,
} from '@/rules/progress';
import { isFlag, isNumber, isText, listOf, optional, parse, recordOf, shape } from '@/services/storage';

import { listText, type Texts } from './kept';

const VISITS = 'nto-visited-sites';
const XP = 'nto-local-xp';
const GROUPS = 'nto-claimed-group-bonuses';
const DAY_VISITS = 'nto-daily-visits';
const DAY_CLAIMED = 'nto-daily-claimed';
const PLAYER = 'nto-player';
const TIMES = 'nto-visit-timestamps';
const UNSENT = 'nto-unsent-credits';

export const PLAYER_RECORD_KEYS = [VISITS, XP, GROUPS, DAY_VISITS, DAY_CLAIMED, PLAYER] as const;
export const PHONE_RECORD_KEYS = [TIMES, UNSENT] as const;

const credit = shape<Credit>({
  id: isText,
  player: isText,
  xp: isNumber,
  siteId: optional(isNumber),
  groupId: optional(isText),
});

export function playerRecordFromTexts(texts: Partial<Texts>): PlayerRecord {
  const day = dayOf(new Date());
  const visits = parse(texts[DAY_VISITS], shape({ date: isText, count: isNumber }), { date: day, count: 0 });
  const bonus = parse(texts[DAY_CLAIMED], shape({ date: isText, claimed: isFlag }), {
    date: day,
    claimed: false,
  });
  const xp = parseInt(texts[XP] ?? '', 10);
  return {
    visitedIds: new Set(parse(texts[VISITS], listOf(isNumber), [])),
    ...withXP(Number.isFinite(xp) ? xp : 0),
    claimedGroupBonuses: new Set(parse(texts[GROUPS], listOf(isText), [])),
    day,
    dailyVisitsToday: visits.date === day ? visits.count : 0,
    dailyClaimed: bonus.date === day && bonus.claimed,
    player: texts[PLAYER] ?? undefined,
  };
}

export const phoneRecordFromTexts = (texts: Partial<Texts>): PhoneRecord => ({
  visitTimestamps: parse(texts[TIMES], recordOf(isText), NO_PHONE_RECORD.visitTimestamps),
  unsent: parse(texts[UNSENT], listOf(credit), []),
});

export function playerRecordToTexts(progress: PlayerRecord): Texts {
  const { player = null, day = dayOf(new Date()) } = progress;
  return {
    [VISITS]: listText(progress.visitedIds),
    [XP]: progress.totalXP ? String(progress.totalXP) : null,
    [GROUPS]: listText(progress.claimedGroupBonuses),
    [DAY_VISITS]: progress.dailyVisitsToday
      ? JSON.stringify({ date: day, count: progress.dailyVisitsToday })
      : null,
    [DAY_CLAIMED]: progress.dailyClaimed ? JSON.stringify({ date: day, claimed: true }) : null,
    [PLAYER]: player,
  };
}

export const phoneRecordToTexts = ({ visitTimestamps, unsent }: PhoneRecord): Texts => ({
  [TIMES]: Object.keys(visitTimestamps).length ? JSON.stringify(visitTimestamps) : null,
  [UNSENT]: listText(unsent),
});
