import type { Position } from '@/rules/distance';
import type { AccountProgress, PhoneReport } from '@/rules/progress';
import { isNumber, isRecord, isText } from '@/services/storage';
import { withTimeout } from '@/services/tasks';

import { backend } from './backend';
import type { Database } from './database.types';

type Procedures = Database['public']['Functions'];

/** On a mountain an answer can take for ever. What was asked may still arrive: every request can be repeated. */
const PATIENCE = 8_000;

async function ask<Name extends keyof Procedures>(
  procedure: Name,
  values: Procedures[Name]['Args'],
): Promise<Record<string, unknown> | null> {
  const supabase = await backend();
  const { data, error } = await withTimeout(PATIENCE, supabase.rpc(procedure, values));
  if (error) throw new Error(error.message);
  return isRecord(data) ? data : null;
}

const numberIn = (value: unknown) => (isNumber(value) ? value : undefined);
const listIn = (value: unknown): unknown[] => (Array.isArray(value) ? value : []);

/**
 * Joins the phone's progress to the account's and answers with the whole. Null when the account has no row yet.
 * `listPaid`: with the names of all that the account has paid, which can be some hundred.
 */
export async function joinAccount(
  player: string,
  report: PhoneReport,
  { listPaid = false } = {},
): Promise<AccountProgress | null> {
  const row = await ask('join_progress', {
    p_user_id: player,
    p_xp: report.xp,
    p_visited: report.visited,
    p_claimed: report.claimed,
    p_credits: report.credits,
    p_list_paid: listPaid,
  });
  if (!row) return null;
  return {
    xp: numberIn(row.xp) ?? 0,
    visited: listIn(row.visited_nto_ids).filter(isNumber),
    claimed: listIn(row.claimed_group_bonuses).filter(isText),
    paid: listIn(row.paid).filter(isText),
  };
}

export interface CheckinAnswer {
  success: boolean;
  error?: string;
  distance?: number;
  totalXP?: number;
  xpEarned?: number;
  isFirstVisit?: boolean;
  /** All visits of the account, also those made with another phone. */
  visited: number[];
}

export interface CheckinQuestion {
  player: string;
  placeId: string;
  position: Position;
  /** The id of the credit that this check-in is, also when the phone ends up deciding it. */
  creditId: string;
}

/** Lets the server decide a check-in. Rejects when it gives no answer. */
export async function askForCheckin(question: CheckinQuestion): Promise<CheckinAnswer> {
  const answer = await ask('perform_checkin', {
    p_user_id: question.player,
    p_place_id: question.placeId,
    p_user_lat: question.position.latitude,
    p_user_lng: question.position.longitude,
    p_credit_id: question.creditId,
  });
  if (!answer) throw new Error('an empty answer');
  return {
    success: answer.success === true,
    error: isText(answer.error) && answer.error ? answer.error : undefined,
    distance: numberIn(answer.distance),
    totalXP: numberIn(answer.total_xp),
    xpEarned: numberIn(answer.xp_earned),
    isFirstVisit: typeof answer.is_first_visit === 'boolean' ? answer.is_first_visit : undefined,
    visited: listIn(answer.visited_nto_ids).filter(isNumber),
  };
}
