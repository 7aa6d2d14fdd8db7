-- Players earn points at a place for reading its story, looking at its photos or answering a question. The points of a
-- place lead to its five achievement tiers.

create table public.action_points (
  action_type text primary key,
  points integer not null
);
insert into public.action_points (action_type, points) values
  ('checkin', 5),
  ('read_story', 5),
  ('view_photos', 5),
  ('explore_map', 5),
  ('watch_video', 10),
  ('view_ar', 10),
  ('find_fact', 10),
  ('answer_quiz', 15),
  ('complete_quiz', 15),
  ('walk_route', 15),
  ('unlock_ar_character', 20),
  ('final_test', 20),
  ('activate_ar_scene', 20),
  ('visit_linked_place', 25);

-- `place_id` is the uuid of a place, or the number of the site when it has none.
create table public.place_achievements (
  id uuid primary key default gen_random_uuid(),
  place_id text not null,
  tier integer not null check (tier between 1 and 5),
  name_bg text not null,
  name_en text not null default '',
  description_bg text not null default '',
  description_en text not null default '',
  icon_name text not null,
  medal text not null check (medal in ('bronze', 'silver', 'gold')),
  points_required integer not null,
  points_max integer not null,
  requirements_bg text[] not null default '{}',
  requirements_en text[] not null default '{}',
  xp_reward integer not null,
  sort_order integer not null,
  created_at timestamptz not null default now(),
  unique (place_id, tier)
);

-- Every site gets the same five tiers. Other places need rows of their own.
create function private.create_ladder() returns trigger
language plpgsql set search_path = '' as $$
begin
  insert into public.place_achievements
    (place_id, tier, name_bg, name_en, icon_name, medal, points_required, points_max, xp_reward, sort_order)
  values
    (new.id::text, 1, 'Гост', 'Guest', 'school', 'bronze', 0, 20, 50, 1),
    (new.id::text, 2, 'Изследовател', 'Explorer', 'explore', 'bronze', 20, 40, 75, 2),
    (new.id::text, 3, 'Познавач', 'Connoisseur', 'military-tech', 'silver', 40, 60, 100, 3),
    (new.id::text, 4, 'Разказвач', 'Storyteller', 'whatshot', 'silver', 60, 80, 150, 4),
    (new.id::text, 5, 'Пазител', 'Guardian', 'emoji-events', 'gold', 80, 100, 250, 5);
  return null;
end;
$$;
create trigger create_ladder after insert on private.places
  for each row execute function private.create_ladder();

create table public.global_titles (
  id text primary key,
  name_bg text not null,
  name_en text not null,
  badges_required integer not null,
  sort_order integer not null
);
insert into public.global_titles (id, name_bg, name_en, badges_required, sort_order) values
  ('guest', 'Гостенин', 'Guest', 0, 1),
  ('seeker', 'Търсач на истории', 'Seeker of stories', 10, 2),
  ('chronicler', 'Летописец', 'Chronicler', 50, 3),
  ('keeper', 'Пазител на паметта', 'Keeper of memory', 150, 4),
  ('elder', 'Народен будител', 'Awakener', 400, 5);

create table public.user_place_progress (
  user_id uuid not null references public.users (id) on delete cascade,
  place_id text not null,
  current_tier integer not null default 0,
  total_points integer not null default 0 check (total_points between 0 and 100),
  primary key (user_id, place_id)
);
create trigger limit_places after insert on public.user_place_progress
  for each row execute function private.limit_rows_of_player(500);

create table public.user_place_achievements (
  user_id uuid not null references public.users (id) on delete cascade,
  achievement_id uuid not null references public.place_achievements (id) on delete cascade,
  earned_at timestamptz not null default now(),
  primary key (user_id, achievement_id)
);
create index user_place_achievements_by_achievement on public.user_place_achievements (achievement_id);

-- The app may report an action again. Only the first time pays.
create table private.place_actions (
  user_id uuid not null references public.users (id) on delete cascade,
  place_id text not null,
  action_type text not null references public.action_points (action_type),
  primary key (user_id, place_id, action_type)
);
create index place_actions_by_type on private.place_actions (action_type);

alter table public.action_points enable row level security;
alter table public.place_achievements enable row level security;
alter table public.global_titles enable row level security;
alter table public.user_place_progress enable row level security;
alter table public.user_place_achievements enable row level security;
create policy "read by everybody" on public.action_points for select to anon, authenticated using (true);
create policy "read by everybody" on public.place_achievements for select to anon, authenticated using (true);
create policy "read by everybody" on public.global_titles for select to anon, authenticated using (true);
create policy "read own progress" on public.user_place_progress
  for select to authenticated using ((select auth.uid()) = user_id);
create policy "read own achievements" on public.user_place_achievements
  for select to authenticated using ((select auth.uid()) = user_id);
grant select on public.action_points, public.place_achievements, public.global_titles to anon, authenticated;
grant select on public.user_place_progress, public.user_place_achievements to authenticated;

-- Security definer: players have no right to write these tables themselves.
create function public.record_place_action(p_user_id uuid, p_place_id text, p_action_type text)
returns jsonb language plpgsql security definer set search_path = '' as $$
declare
  earned integer;
  progress public.user_place_progress;
begin
  perform private.require_caller(p_user_id);
  select points into earned from public.action_points where action_type = p_action_type;
  if not found or p_place_id is null or char_length(p_place_id) > 100 then
    return jsonb_build_object('success', false, 'error', 'Непознато действие.');
  end if;

  insert into private.place_actions values (p_user_id, p_place_id, p_action_type) on conflict do nothing;
  if not found then
    earned := 0;
  end if;
  insert into public.user_place_progress as stored (user_id, place_id, total_points)
  values (p_user_id, p_place_id, earned)
  on conflict (user_id, place_id) do update set total_points = least(stored.total_points + earned, 100)
  returning * into progress;

  insert into public.user_place_achievements (user_id, achievement_id)
  select p_user_id, id from public.place_achievements
  where place_id = p_place_id and points_required <= progress.total_points
  on conflict do nothing;
  update public.user_place_progress
  set current_tier = coalesce(
    (
      select max(tier) from public.place_achievements
      where place_id = p_place_id and points_required <= progress.total_points
    ), 0)
  where user_id = p_user_id and place_id = p_place_id
  returning * into progress;

  return jsonb_build_object(
    'success', true, 'points_earned', earned,
    'total_points', progress.total_points, 'current_tier', progress.current_tier
  );
end;
$$;

revoke execute on function public.record_place_action from public, anon;
grant execute on function public.record_place_action to authenticated;
