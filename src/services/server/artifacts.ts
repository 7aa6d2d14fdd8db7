import { isRecord, isString } from '@/services/storage';

import { getBackendClient } from './backend';

/** Slugs of the artifacts that the player has found. */
export async function loadFoundArtifacts(player: string): Promise<string[]> {
  const supabase = await getBackendClient();
  const { data, error } = await supabase
    .from('user_artifacts')
    .select('artifacts(slug)')
    .eq('user_id', player);
  if (error) throw new Error(error.message);
  return data.map((row) => row.artifacts?.slug).filter(isString);
}

/** The server unlocks the artifacts that the player's visits complete. Returns whether there were any. */
export async function unlockArtifacts(player: string, placeId: string): Promise<boolean> {
  const supabase = await getBackendClient();
  const { data, error } = await supabase.rpc('try_unlock_artifact', {
    p_user_id: player,
    p_place_id: placeId,
    p_action_type: 'checkin',
  });
  if (error) throw new Error(error.message);
  return isRecord(data) && !!data.xp_earned;
}
