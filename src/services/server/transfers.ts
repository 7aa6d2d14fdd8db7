import type { SeenPlayer } from '@/rules/ranking';
import { isNumber, isRecord, isText } from '@/services/storage';

import { backend } from './backend';

/** Points that went from one player to another. Whose account is gone has no id and no face. */
export interface PointTransfer {
  id: string;
  sender_id: string | null;
  receiver_id: string | null;
  amount: number;
  message: string | null;
  created_at: string;
  sender: SeenPlayer | null;
  receiver: SeenPlayer | null;
}

export interface Letter {
  /** The same for every attempt: the server sends it once. */
  id: string;
  receiver: string;
  amount: number;
  message: string;
}

const FACE = 'id, display_name, avatar_url, level';
const TRANSFER = `id, sender_id, receiver_id, amount, message, created_at,
  sender:players!point_transfers_sender_id_fkey(${FACE}),
  receiver:players!point_transfers_receiver_id_fkey(${FACE})`;

/** The newest fifty that a player has sent or received. */
export async function loadTransfers(player: string): Promise<PointTransfer[]> {
  const { data, error } = await (
    await backend()
  )
    .from('point_transfers')
    .select(TRANSFER)
    .or(`sender_id.eq.${player},receiver_id.eq.${player}`)
    .order('created_at', { ascending: false })
    .limit(50)
    .overrideTypes<PointTransfer[], { merge: false }>();
  if (error) throw new Error(error.message);
  return data;
}

/** Everybody else whose name holds these letters, the nearest ten. */
export async function findPlayers(name: string): Promise<SeenPlayer[]> {
  const { data, error } = await (await backend()).rpc('find_players', { p_name: name });
  if (error) throw new Error(error.message);
  return data;
}

export interface Receipt {
  success: boolean;
  /** Why not, in Bulgarian. */
  error?: string;
  /** What has gone, and to whom. An earlier try with the same id may have said something else. */
  amount?: number;
  receiver?: string;
}

/** What the server says to it. Rejects when nobody knows what became of it. */
export async function sendLetter(
  sender: string,
  { id, receiver, amount, message }: Letter,
): Promise<Receipt> {
  const { data, error } = await (
    await backend()
  ).rpc('transfer_points', {
    p_id: id,
    p_sender_id: sender,
    p_receiver_id: receiver,
    p_amount: amount,
    ...(message && { p_message: message }),
  });
  // The database names its failures, and has then changed nothing.
  if (error?.code) return { success: false };
  if (error) throw new Error(error.message);
  if (!isRecord(data)) return { success: false };
  return {
    success: data.success === true,
    error: data.error ? String(data.error) : undefined,
    amount: isNumber(data.amount) ? data.amount : undefined,
    receiver: isText(data.receiver) ? data.receiver : undefined,
  };
}
