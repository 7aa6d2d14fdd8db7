import { NTO_TO_PLACE_ID } from '@/data/sites/placeIds';
import type { Position } from '@/rules/distance';
import type { AccountProgress, ProgressReport } from '@/rules/progress';
import { isNumber, isRecord, isString } from '@/services/storage';
import { withTimeout } from '@/services/tasks';

import { getBackendClient } from './backend';
import type { Database } from './database.types';

type Procedures = Database['public']['Functions'];

/** After a timeout the server may still process the request. All requests can be repeated safely. */
const REQUEST_TIMEOUT_MS = 8_000;

async function callProcedure<Name extends keyof Procedures>(
  procedure: Name,
  args: Procedures[Name]['Args'],
): Promise<Record<string, unknown> | null> {
  const supabase = await getBackendClient();
  const { data, error } = await withTimeout(REQUEST_TIMEOUT_MS, supabase.rpc(procedure, args));
  if (error) throw new Error(error.message);
  return isRecord(data) ? data : null;
}

const toNumber = (value: unknown) => (isNumber(value) ? value : undefined);
const toList = (value: unknown): unknown[] => (Array.isArray(value) ? value : []);

/**
 * Merges the phone's progress into the account and returns the result. Null when the account has no row yet. `listPaid`
 * also requests the ids of all paid rewards, which can be several hundred.
 */
export async function sendProgressReport(
  player: string,
  report: ProgressReport,
  { listPaid = false } = {},
): Promise<AccountProgress | null> {
  const row = await callProcedure('join_progress', {
    p_user_id: player,
    p_xp: report.xp,
    p_visited: report.visited,
    p_claimed: report.claimed,
    p_credits: report.credits,
    p_list_paid: listPaid,
  });
  if (!row) return null;
  return {
    xp: toNumber(row.xp) ?? 0,
    visited: toList(row.visited_nto_ids).filter(isNumber),
    claimed: toList(row.claimed_group_bonuses).filter(isString),
    paid: toList(row.paid).filter(isString),
  };
}

export interface CheckinResponse {
  success: boolean;
  error?: string;
  distance?: number;
  totalXP?: number;
  xpEarned?: number;
  isFirstVisit?: boolean;
  /** All visits of the account, including those from other phones. */
  visited: number[];
}

export interface CheckinRequest {
  player: string;
  siteId: number;
  position: Position;
  /** The id of the reward for this check-in. It stays the same if the phone has to decide the check-in itself. */
  creditId: string;
}

/** The server decides whether the check-in is valid. Rejects when the server cannot be reached. */
export async function requestCheckin(question: CheckinRequest): Promise<CheckinResponse> {
  const answer = await callProcedure('perform_checkin', {
    p_user_id: question.player,
    p_place_id: NTO_TO_PLACE_ID[question.siteId]!,
    p_user_lat: question.position.latitude,
    p_user_lng: question.position.longitude,
    p_credit_id: question.creditId,
  });
  if (!answer) throw new Error('an empty answer');
  return {
    success: answer.success === true,
    error: isString(answer.error) && answer.error ? answer.error : undefined,
    distance: toNumber(answer.distance),
    totalXP: toNumber(answer.total_xp),
    xpEarned: toNumber(answer.xp_earned),
    isFirstVisit: typeof answer.is_first_visit === 'boolean' ? answer.is_first_visit : undefined,
    visited: toList(answer.visited_nto_ids).filter(isNumber),
  };
}
