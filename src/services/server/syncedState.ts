import type { JSONRecord } from '@/rules/mergeJsonValues';
import { isRecord } from '@/services/storage';

import { getBackendClient } from './backend';

/** The player's data without own database columns, by storage key. It is synced between the player's phones. */
export async function loadSyncedState(player: string): Promise<JSONRecord> {
  const supabase = await getBackendClient();
  const { data, error } = await supabase
    .from('synced_state')
    .select('items')
    .eq('user_id', player)
    .maybeSingle();
  if (error) throw new Error(error.message);
  return isRecord(data?.items) ? (data.items as JSONRecord) : {};
}

/** The server joins the items with the stored ones, so a repeated request changes nothing. */
export async function joinSyncedState(player: string, items: JSONRecord): Promise<void> {
  const supabase = await getBackendClient();
  const { error } = await supabase.rpc('join_synced_state', { p_user_id: player, p_items: items });
  if (error) throw new Error(error.message);
}
