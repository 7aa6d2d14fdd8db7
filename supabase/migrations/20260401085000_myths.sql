-- Myths: corrections of the built-in ones, and which of them a player has discovered.

-- The app contains all myths. A row here replaces the built-in myth of the same slug on every phone; empty texts keep
-- the built-in ones. Only Bulgarian and English can be corrected.
create table public.myth_creatures (
  id uuid primary key default gen_random_uuid(),
  slug text not null unique,
  name_bg text not null default '',
  name_en text not null default '',
  description_bg text not null default '',
  description_en text not null default '',
  lore_bg text not null default '',
  lore_en text not null default '',
  old_tale_bg text,
  creature_type text not null default '' check (
    creature_type in ('', 'zmey', 'lamya', 'samodiva', 'karakondjul', 'talasam', 'vampir', 'yuda', 'other')
  ),
  rarity text not null default '' check (rarity in ('', 'common', 'uncommon', 'rare', 'epic', 'legendary', 'mythic')),
  power_level integer not null default 0,
  weakness_bg text not null default '',
  weakness_en text,
  image_url text,
  related_place_slugs text[] not null default '{}',
  sort_order integer not null default 0,
  is_active boolean not null default true,
  created_at timestamptz not null default now()
);

create table public.magic_items (
  id uuid primary key default gen_random_uuid(),
  slug text not null unique,
  name_bg text not null default '',
  name_en text not null default '',
  description_bg text not null default '',
  description_en text not null default '',
  lore_bg text not null default '',
  lore_en text not null default '',
  item_type text not null default '' check (
    item_type in ('', 'instrument', 'weapon', 'amulet', 'relic', 'garment', 'potion')
  ),
  rarity text not null default '' check (rarity in ('', 'common', 'uncommon', 'rare', 'epic', 'legendary', 'mythic')),
  power_bg text not null default '',
  power_en text not null default '',
  image_url text,
  related_hero_slug text,
  related_creature_slug text,
  sort_order integer not null default 0,
  is_active boolean not null default true,
  created_at timestamptz not null default now()
);

create table public.mystical_places (
  id uuid primary key default gen_random_uuid(),
  slug text not null unique,
  name_bg text not null default '',
  name_en text not null default '',
  description_bg text not null default '',
  description_en text not null default '',
  legend_bg text not null default '',
  legend_en text not null default '',
  history_bg text not null default '',
  history_en text not null default '',
  latitude double precision,
  longitude double precision,
  nto_id integer references private.places (nto_id),
  hero_slug text not null default '',
  creature_slug text not null default '',
  magic_item_slug text,
  image_url text,
  gallery text[] not null default '{}',
  audio_url_bg text,
  fun_fact_bg text not null default '',
  folk_tale_bg text not null default '',
  beliefs_bg text not null default '',
  related_places text[] not null default '{}',
  rarity text not null default '' check (rarity in ('', 'common', 'uncommon', 'rare', 'epic', 'legendary', 'mythic')),
  region text not null default '',
  sort_order integer not null default 0,
  is_active boolean not null default true,
  created_at timestamptz not null default now()
);

create table public.user_myth_progress (
  id uuid primary key default gen_random_uuid(),
  user_id uuid not null unique references public.users (id) on delete cascade,
  creatures_discovered text[] not null default '{}',
  items_discovered text[] not null default '{}',
  places_visited text[] not null default '{}',
  legends_read text[] not null default '{}',
  total_myth_points integer not null default 0,
  updated_at timestamptz not null default now()
);

alter table public.myth_creatures enable row level security;
alter table public.magic_items enable row level security;
alter table public.mystical_places enable row level security;
alter table public.user_myth_progress enable row level security;
create policy "read by everybody" on public.myth_creatures for select to anon, authenticated using (is_active);
create policy "read by everybody" on public.magic_items for select to anon, authenticated using (is_active);
create policy "read by everybody" on public.mystical_places for select to anon, authenticated using (is_active);
create policy "read own progress" on public.user_myth_progress
  for select to authenticated using ((select auth.uid()) = user_id);
grant select on public.myth_creatures, public.magic_items, public.mystical_places to anon, authenticated;
grant select on public.user_myth_progress to authenticated;

-- All myths of the app. supabase/catalogue.sql fills this table.
create table private.myths (
  entity_type text not null check (entity_type in ('creature', 'item', 'place', 'legend')),
  slug text not null,
  primary key (entity_type, slug)
);

-- Security definer: players have no right to write this table themselves.
-- A discovery pays once, although the phone reports it every time. `p_points` is ignored: the server knows the price.
create function public.discover_myth_entity(
  p_user_id uuid, p_entity_type text, p_entity_slug text, p_points integer default null
) returns jsonb language plpgsql security definer set search_path = '' as $$
declare
  progress public.user_myth_progress;
  known text[];
begin
  perform private.require_caller(p_user_id);
  insert into public.user_myth_progress (user_id) values (p_user_id) on conflict (user_id) do nothing;
  select * into progress from public.user_myth_progress where user_id = p_user_id for update;
  known := case p_entity_type
    when 'creature' then progress.creatures_discovered
    when 'item' then progress.items_discovered
    when 'place' then progress.places_visited
    when 'legend' then progress.legends_read
  end;

  if p_entity_slug = any (known)
    or not exists (select from private.myths where entity_type = p_entity_type and slug = p_entity_slug)
  then
    return jsonb_build_object('success', true, 'new', false, 'total_myth_points', progress.total_myth_points);
  end if;

  known := known || p_entity_slug;
  update public.user_myth_progress
  set creatures_discovered = case p_entity_type when 'creature' then known else creatures_discovered end,
    items_discovered = case p_entity_type when 'item' then known else items_discovered end,
    places_visited = case p_entity_type when 'place' then known else places_visited end,
    legends_read = case p_entity_type when 'legend' then known else legends_read end,
    total_myth_points = total_myth_points
      + case p_entity_type when 'creature' then 150 when 'item' then 30 when 'place' then 50 else 10 end,
    updated_at = now()
  where user_id = p_user_id
  returning * into progress;
  return jsonb_build_object('success', true, 'new', true, 'total_myth_points', progress.total_myth_points);
end;
$$;

revoke execute on function public.discover_myth_entity from public, anon;
grant execute on function public.discover_myth_entity to authenticated;
