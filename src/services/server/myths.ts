import { MYTH_TABLES, type MythRows } from '@/data/myths/newer';
import { mapMyths, MYTH_LISTS, type MythList, type MythProgress } from '@/rules/mythProgress';
import { isText, listOf } from '@/services/storage';

import { backend } from './backend';

const slugs = listOf(isText);

/** What a player's account has discovered. */
export async function loadMyths(player: string): Promise<MythProgress> {
  const supabase = await backend();
  const { data, error } = await supabase
    .from('user_myth_progress')
    .select('*')
    .eq('user_id', player)
    .maybeSingle();
  if (error) throw new Error(error.message);
  return mapMyths((list) => (slugs(data?.[list]) ? data[list] : []));
}

const TABLES = { creatures: 'myth_creatures', items: 'magic_items', places: 'mystical_places' } as const;

/** The myths as they are told today. A table that cannot be read is left out. */
export async function loadMythRows(): Promise<MythRows> {
  const supabase = await backend();
  const answers = MYTH_TABLES.map(async (table) => {
    const { data } = await supabase.from(TABLES[table]).select('*').eq('is_active', true).order('sort_order');
    return data ? [[table, data]] : [];
  });
  return Object.fromEntries((await Promise.all(answers)).flat());
}

export async function reportMyth(player: string, list: MythList, slug: string): Promise<void> {
  const supabase = await backend();
  const { error } = await supabase.rpc('discover_myth_entity', {
    p_user_id: player,
    p_entity_type: MYTH_LISTS[list].entity,
    p_entity_slug: slug,
  });
  if (error) throw new Error(error.message);
}
