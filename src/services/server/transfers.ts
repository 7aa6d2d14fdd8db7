import type { PublicPlayer } from '@/rules/ranking';
import { isNumber, isRecord, isString } from '@/services/storage';

import { getBackendClient } from './backend';

/** Points that one player sent to another. A deleted account has neither an id nor a profile. */
export interface PointTransfer {
  id: string;
  sender_id: string | null;
  receiver_id: string | null;
  amount: number;
  message: string | null;
  created_at: string;
  sender: PublicPlayer | null;
  receiver: PublicPlayer | null;
}

export interface TransferRequest {
  /** Repeated attempts use the same id, so that the server sends the points once. */
  id: string;
  receiver: string;
  amount: number;
  message: string;
}

const PLAYER_COLUMNS = 'id, display_name, avatar_url, level';
const TRANSFER_COLUMNS = `id, sender_id, receiver_id, amount, message, created_at,
  sender:players!point_transfers_sender_id_fkey(${PLAYER_COLUMNS}),
  receiver:players!point_transfers_receiver_id_fkey(${PLAYER_COLUMNS})`;

/** The latest 50 transfers that the player has sent or received. */
export async function loadTransfers(player: string): Promise<PointTransfer[]> {
  const { data, error } = await (
    await getBackendClient()
  )
    .from('point_transfers')
    .select(TRANSFER_COLUMNS)
    .or(`sender_id.eq.${player},receiver_id.eq.${player}`)
    .order('created_at', { ascending: false })
    .limit(50)
    .overrideTypes<PointTransfer[], { merge: false }>();
  if (error) throw new Error(error.message);
  return data;
}

/** The visits tell players of the same name apart. */
export type FoundPlayer = PublicPlayer & { total_visits: number };

/** The ten best matches for a part of a name, without the current player. */
export async function findPlayers(name: string): Promise<FoundPlayer[]> {
  const { data, error } = await (await getBackendClient()).rpc('find_players', { p_name: name });
  if (error) throw new Error(error.message);
  return data;
}

export interface TransferResult {
  success: boolean;
  /** The reason for a refusal, in Bulgarian. */
  error?: string;
  /** The amount and the receiver that the server has recorded. They may differ when an earlier attempt had the same id. */
  amount?: number;
  receiver?: string;
}

/** Rejects when it is unknown whether the points were sent. */
export async function sendTransfer(
  sender: string,
  { id, receiver, amount, message }: TransferRequest,
): Promise<TransferResult> {
  const { data, error } = await (
    await getBackendClient()
  ).rpc('transfer_points', {
    p_id: id,
    p_sender_id: sender,
    p_receiver_id: receiver,
    p_amount: amount,
    ...(message && { p_message: message }),
  });
  // An error with a code comes from the database, which has then changed nothing.
  if (error?.code) return { success: false };
  if (error) throw new Error(error.message);
  if (!isRecord(data)) return { success: false };
  return {
    success: data.success === true,
    error: data.error ? String(data.error) : undefined,
    amount: isNumber(data.amount) ? data.amount : undefined,
    receiver: isString(data.receiver) ? data.receiver : undefined,
  };
}
