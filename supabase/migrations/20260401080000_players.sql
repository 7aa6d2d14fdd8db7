-- Each player has one row in `users`, which nobody else can read. The view `players` shows its public columns.

-- Helpers and tables that clients cannot reach: this schema is not part of the API.
create schema private;
grant usage on schema private to anon, authenticated, service_role;

create function private.level_for(points integer) returns integer
language sql immutable set search_path = '' as $$
  select width_bucket(points, array[0, 300, 1000, 3000, 7000, 12000, 20000, 35000, 50000]);
$$;

create table public.users (
  id uuid primary key references auth.users (id) on delete cascade,
  -- Always empty: the app reads the address from the session.
  email text not null default '',
  display_name text not null default 'Пътешественик',
  avatar_url text,
  -- All XP ever earned. Spent points are counted separately, so that no purchase is charged twice.
  xp integer not null default 0,
  shop_spent_points integer not null default 0,
  level integer not null default 1,
  total_visits integer not null default 0,
  visited_nto_ids integer[] not null default '{}',
  claimed_group_bonuses text[] not null default '{}',
  points_received integer not null default 0,
  points_sent integer not null default 0,
  -- Always null: a token written here moves to private.push_tokens.
  push_token text,
  shop_purchased_cards text[] not null default '{}',
  shop_purchased_stamps integer[] not null default '{}',
  shop_monthly_stamps jsonb,
  shop_owned_rewards text[] not null default '{}',
  shop_reward_spent integer not null default 0
);

-- The id gives players with equal scores a stable order in the ranking.
create index users_by_score on public.users (greatest(xp - shop_spent_points, 0) desc, id);
create index users_by_visits on public.users (total_visits);

alter table public.users enable row level security;
create policy "read the own row" on public.users
  for select to authenticated using ((select auth.uid()) = id);
create policy "create the own row" on public.users
  for insert to authenticated with check ((select auth.uid()) = id);
create policy "change the own row" on public.users
  for update to authenticated using ((select auth.uid()) = id) with check ((select auth.uid()) = id);
-- A player who inserts the own row cannot set its XP. A hosted project grants all columns by default, so that is
-- revoked first.
revoke insert on public.users from anon, authenticated;
grant insert (id, email, display_name, avatar_url) on public.users to authenticated;
grant select, update on public.users to authenticated;

-- Appends the items that are only in the second list. Lists longer than any honest one stay as they are: they would
-- slow the database down for everybody.
create function private.add_missing_items(list anyarray, more anyarray) returns anyarray
language sql immutable set search_path = '' as $$
  select case when length(list::text) + length(more::text) <= 20000 then list || array(
    select item from unnest(more) as item
    where item is not null and not exists (select from unnest(list) as known where known = item)
  ) else list end;
$$;

-- The new value, or the previous one when the new one is longer than any honest value.
create function private.unless_too_long(value anyelement, previous anyelement) returns anyelement
language sql immutable set search_path = '' as $$
  select case when length(value::text) <= 10000 then value else previous end;
$$;

-- A name on one line, without characters that reverse the text direction, and with at most two accents on a letter.
create function private.clean_name(name text) returns text
language sql immutable set search_path = '' as $$
  select btrim(regexp_replace(regexp_replace(
    name,
    '[\u061C\u200E\u200F\u202A-\u202E\u2066-\u2069]|([\u0300-\u036F\u0483-\u0489]{2})[\u0300-\u036F\u0483-\u0489]+', '\1', 'g'
  ), '\s+', ' ', 'g'));
$$;

-- Columns that only the server may set keep their value, whatever a client sends. An error would also reject the rest
-- of the update.
create function private.protect_player() returns trigger
language plpgsql set search_path = '' as $$
begin
  -- Procedures run as their owner. Direct requests of a player run as this role.
  if current_user = 'authenticated' and tg_op = 'UPDATE' then
    new.id := old.id;
    -- Only perform_checkin, join_progress and try_unlock_artifact change progress: they record what they pay.
    new.xp := old.xp;
    new.total_visits := old.total_visits;
    new.visited_nto_ids := old.visited_nto_ids;
    new.claimed_group_bonuses := old.claimed_group_bonuses;
    new.points_received := old.points_received;
    new.points_sent := old.points_sent;
    -- A phone may send old values before it has loaded the account. They must not undo purchases.
    new.shop_spent_points := greatest(new.shop_spent_points, old.shop_spent_points);
    new.shop_purchased_cards := private.add_missing_items(old.shop_purchased_cards, new.shop_purchased_cards);
    new.shop_purchased_stamps := private.add_missing_items(old.shop_purchased_stamps, new.shop_purchased_stamps);
    new.shop_monthly_stamps := private.unless_too_long(new.shop_monthly_stamps, old.shop_monthly_stamps);
    new.shop_owned_rewards := private.unless_too_long(new.shop_owned_rewards, old.shop_owned_rewards);
  end if;
  new.email := '';
  -- A name needs a visible character: Unicode has many kinds of spaces, some without any width.
  new.display_name := case
    when new.display_name ~ '[^\s\u00AD\u115F\u1160\u200B-\u200F\u2028-\u202E\u2060-\u206F\u2800\u3164\uFE00-\uFE0F\uFEFF]'
      then left(private.clean_name(new.display_name), 60)
    else 'Пътешественик'
  end;
  -- All players load this picture in the ranking. Another host would learn who looks at it.
  new.avatar_url := case
    when length(new.avatar_url) <= 1000 and (
      new.avatar_url ~ ('^https?://[^/?#@]+/storage/v1/object/public/avatars/' || new.id || '/avatar\.[a-z0-9]{1,5}$')
      or new.avatar_url ~ '^https://([a-z0-9-]+\.)*(facebook\.com|fbcdn\.net|fbsbx\.com)/'
    ) then new.avatar_url
  end;
  new.level := private.level_for(greatest(new.xp - new.shop_spent_points, 0));
  return new;
end;
$$;

create trigger protect_player before insert or update on public.users
  for each row execute function private.protect_player();

-- A phone gets the messages of the player who signed in on it last.
create table private.push_tokens (
  token text primary key,
  user_id uuid not null references public.users (id) on delete cascade deferrable initially deferred,
  updated_at timestamptz not null default now()
);
create index push_tokens_by_user on private.push_tokens (user_id);

-- Security definer: the token may belong to another player, whose rows the caller cannot change.
create function private.store_push_token() returns trigger
language plpgsql security definer set search_path = '' as $$
begin
  insert into private.push_tokens (token, user_id) values (left(new.push_token, 500), new.id)
  on conflict (token) do update set user_id = excluded.user_id, updated_at = now();
  -- Nobody uses more phones than this. Without a limit one account could fill the table.
  delete from private.push_tokens
  where user_id = new.id and token not in (
    select token from private.push_tokens where user_id = new.id order by updated_at desc limit 10
  );
  new.push_token := null;
  return new;
end;
$$;

create trigger store_push_token before insert or update of push_token on public.users
  for each row when (new.push_token is not null) execute function private.store_push_token();

-- Security definer: the sign-up service has no rights on this table.
create function private.create_player() returns trigger
language plpgsql security definer set search_path = '' as $$
declare
  metadata jsonb := coalesce(new.raw_user_meta_data, '{}');
begin
  insert into public.users (id, display_name, avatar_url)
  values (
    new.id,
    coalesce(nullif(metadata ->> 'display_name', ''), nullif(metadata ->> 'full_name', ''), metadata ->> 'name', ''),
    coalesce(metadata ->> 'avatar_url', metadata ->> 'picture')
  )
  on conflict (id) do nothing;
  return new;
end;
$$;

create trigger create_player after insert on auth.users
  for each row execute function private.create_player();

-- A view runs with the rights of its owner and ignores the policies of `users`: anybody may read these columns.
create view public.players as
  select id, display_name, avatar_url, greatest(xp - shop_spent_points, 0) as xp, level, total_visits
  from public.users;
revoke all on public.players from anon, authenticated;
grant select on public.players to anon, authenticated;

-- Postgres can write through a view this simple, and the policies would not apply.
create function private.refuse_write() returns trigger
language plpgsql set search_path = '' as $$
begin
  raise insufficient_privilege using message = tg_table_name || ' can only be read';
end;
$$;

create trigger refuse_write instead of insert or update or delete on public.players
  for each row execute function private.refuse_write();
