-- The server decides check-ins: whether the player is near enough, whether it is a first visit, and what it pays.

-- The 219 sites. supabase/catalogue.sql fills this table from the data of the app.
create table private.places (
  id uuid primary key,
  nto_id integer not null unique,
  name text not null,
  latitude double precision not null,
  longitude double precision not null,
  is_unesco boolean not null default false
);

create table private.checkins (
  user_id uuid not null references public.users (id) on delete cascade,
  place_id uuid not null references private.places (id),
  created_at timestamptz not null default now(),
  primary key (user_id, place_id, created_at)
);
create index checkins_by_place on private.checkins (place_id);

-- The haversine formula, as in src/rules/distance.ts: phone and server must agree on who is near enough.
create function private.metres_between(
  lat1 double precision, lng1 double precision, lat2 double precision, lng2 double precision
) returns double precision language sql immutable set search_path = '' as $$
  select 12742000 * atan2(sqrt(a), sqrt(1 - a))
  from (
    select power(sin(radians(lat2 - lat1) / 2), 2)
      + cos(radians(lat1)) * cos(radians(lat2)) * power(sin(radians(lng2 - lng1) / 2), 2) as a
  ) as haversine;
$$;

-- Fails unless the caller is signed in as this player. Procedures call it before they write anything for a player.
create function private.require_caller(user_id uuid) returns void
language plpgsql stable set search_path = '' as $$
begin
  if auth.uid() is null or user_id is distinct from auth.uid() then
    raise insufficient_privilege using message = 'Not signed in as this player';
  end if;
end;
$$;

-- XP paid to players. The phone gives each reward an id, so that a reward is paid once although the phone reports it
-- again after a lost answer.
create table private.credits (
  user_id uuid not null references public.users (id) on delete cascade,
  id text not null check (length(id) between 1 and 64),
  xp integer not null,
  created_at timestamptz not null default now(),
  primary key (user_id, id)
);

-- Records a credit and returns the XP that has not been paid for it before. The caller must have locked the player's
-- row.
create function private.record_credit(player_id uuid, credit_id text, amount integer) returns integer
language plpgsql set search_path = '' as $$
declare
  already_paid integer := coalesce((select xp from private.credits where user_id = player_id and id = credit_id), 0);
begin
  insert into private.credits as credit (user_id, id, xp) values (player_id, credit_id, amount)
  on conflict (user_id, id) do update set xp = greatest(credit.xp, excluded.xp);
  return greatest(amount - already_paid, 0);
end;
$$;

-- Security definer: players have no right to write these tables themselves.
-- A refusal is returned and not raised: after an error the phone decides the check-in itself and reports it later,
-- under the same credit id.
create function public.perform_checkin(
  p_user_id uuid, p_place_id uuid, p_user_lat double precision, p_user_lng double precision,
  p_credit_id text default null
) returns jsonb language plpgsql security definer set search_path = '' as $$
declare
  max_distance constant integer := 200;
  visit_xp constant integer := 30;
  first_visit_xp constant integer := 20;
  unesco_xp constant integer := 200;
  place private.places;
  player public.users;
  distance double precision;
  is_first boolean;
  again_today boolean;
  earned integer := 0;
begin
  perform private.require_caller(p_user_id);

  select * into place from private.places where id = p_place_id;
  if not found then
    return jsonb_build_object('success', false, 'error', 'На това място не се отчитат посещения.');
  end if;
  if (p_user_lat between -90 and 90 and p_user_lng between -180 and 180) is not true then
    return jsonb_build_object('success', false, 'error', 'GPS грешка. Опитайте отново на открито.');
  end if;
  distance := private.metres_between(p_user_lat, p_user_lng, place.latitude, place.longitude);
  if distance > max_distance then
    return jsonb_build_object('success', false, 'distance', distance, 'error', format(
      'Трябва да си на не повече от %s м от обекта. Разстояние: %s м.', max_distance, round(distance)
    ));
  end if;

  -- Locks the row: two phones of one player may check in at the same time.
  select * into player from public.users where id = p_user_id for update;
  if not found then
    insert into public.users (id) values (p_user_id) returning * into player;
  end if;

  select count(*) = 0 and not place.nto_id = any (player.visited_nto_ids),
    coalesce(bool_or(created_at >= date_trunc('day', now(), 'UTC')), false)
  into is_first, again_today
  from private.checkins where user_id = p_user_id and place_id = p_place_id;

  if not place.nto_id = any (player.visited_nto_ids) then
    player.visited_nto_ids := player.visited_nto_ids || place.nto_id;
  end if;
  -- Once a day: players can remove a visit and check in again.
  if not again_today then
    insert into private.checkins (user_id, place_id) values (p_user_id, p_place_id);
    earned := private.record_credit(p_user_id, coalesce(p_credit_id, gen_random_uuid()::text), visit_xp);
  end if;
  -- A fixed id for the first visit: another phone of the player may report the same one later.
  if is_first then
    earned := earned + private.record_credit(
      p_user_id, 'first-visit:' || place.nto_id, first_visit_xp + case when place.is_unesco then unesco_xp else 0 end
    );
  end if;
  update public.users
  set xp = player.xp + earned,
    visited_nto_ids = player.visited_nto_ids,
    total_visits = cardinality(player.visited_nto_ids)
  where id = p_user_id
  returning * into player;

  return jsonb_build_object(
    'success', true, 'distance', distance, 'total_xp', player.xp, 'xp_earned', earned, 'is_first_visit', is_first,
    -- The phone needs the visits of other phones to find out which badges this one completes.
    'visited_nto_ids', player.visited_nto_ids
  );
end;
$$;

revoke execute on function public.perform_checkin from public, anon;
grant execute on function public.perform_checkin to authenticated;
