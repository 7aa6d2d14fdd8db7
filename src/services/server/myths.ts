import { MYTH_TABLE_NAMES, type MythRowsByTable } from '@/data/myths/updateMyths';
import {
  createMythProgress,
  MYTH_DISCOVERIES,
  type MythListName,
  type MythProgress,
} from '@/rules/mythProgress';
import { isString, isListOf } from '@/services/storage';

import { getBackendClient } from './backend';

const isSlugList = isListOf(isString);

export async function loadMythProgress(player: string): Promise<MythProgress> {
  const supabase = await getBackendClient();
  const { data, error } = await supabase
    .from('user_myth_progress')
    .select('*')
    .eq('user_id', player)
    .maybeSingle();
  if (error) throw new Error(error.message);
  return createMythProgress((list) => (isSlugList(data?.[list]) ? data[list] : []));
}

const TABLE_NAMES = { creatures: 'myth_creatures', items: 'magic_items', places: 'mystical_places' } as const;

/** The current texts of all myths. Tables that cannot be read are left out. */
export async function loadMythRows(): Promise<MythRowsByTable> {
  const supabase = await getBackendClient();
  const requests = MYTH_TABLE_NAMES.map(async (table) => {
    const { data } = await supabase
      .from(TABLE_NAMES[table])
      .select('*')
      .eq('is_active', true)
      .order('sort_order');
    return data ? [[table, data]] : [];
  });
  return Object.fromEntries((await Promise.all(requests)).flat());
}

export async function reportMythDiscovery(player: string, list: MythListName, slug: string): Promise<void> {
  const supabase = await getBackendClient();
  const { error } = await supabase.rpc('discover_myth_entity', {
    p_user_id: player,
    p_entity_type: MYTH_DISCOVERIES[list].entity,
    p_entity_slug: slug,
  });
  if (error) throw new Error(error.message);
}
