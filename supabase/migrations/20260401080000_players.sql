-- A player has one private row in `users`. What others may see of it is the view `players`.

-- Helpers and tables that no request may reach: this schema is not part of the API.
create schema private;
grant usage on schema private to anon, authenticated, service_role;

create function private.level_for(points integer) returns integer
language sql immutable set search_path = '' as $$
  select width_bucket(points, array[0, 300, 1000, 3000, 7000, 12000, 20000, 35000, 50000]);
$$;

create table public.users (
  id uuid primary key references auth.users (id) on delete cascade,
  -- Always empty: the address belongs to the sign-in and is read from the session.
  email text not null default '',
  display_name text not null default 'Пътешественик',
  avatar_url text,
  -- All XP ever earned. What the shop took is counted apart, so that no purchase is charged twice.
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

-- Equal players stand in one order for everybody.
create index users_by_score on public.users (greatest(xp - shop_spent_points, 0) desc, id);
create index users_by_visits on public.users (total_visits);

alter table public.users enable row level security;
create policy "read the own row" on public.users
  for select to authenticated using ((select auth.uid()) = id);
create policy "create the own row" on public.users
  for insert to authenticated with check ((select auth.uid()) = id);
create policy "change the own row" on public.users
  for update to authenticated using ((select auth.uid()) = id) with check ((select auth.uid()) = id);
-- Whoever makes the own row anew begins with nothing. A hosted project grants every column by itself.
revoke insert on public.users from anon, authenticated;
grant insert (id, email, display_name, avatar_url) on public.users to authenticated;
grant select, update on public.users to authenticated;

-- The first list with what only the second one holds at its end. Both together are never longer than this, unless
-- somebody wants to hold up the database for everybody.
create function private.with_all(list anyarray, more anyarray) returns anyarray
language sql immutable set search_path = '' as $$
  select case when length(list::text) + length(more::text) <= 20000 then list || array(
    select item from unnest(more) as item
    where item is not null and not exists (select from unnest(list) as known where known = item)
  ) else list end;
$$;

-- The new value, unless it is longer than anything honest.
create function private.in_reason(value anyelement, before anyelement) returns anyelement
language sql immutable set search_path = '' as $$
  select case when length(value::text) <= 10000 then value else before end;
$$;

-- On one line, without marks that turn the writing direction, and with no more than two accents on a letter.
create function private.plain_name(name text) returns text
language sql immutable set search_path = '' as $$
  select btrim(regexp_replace(regexp_replace(
    name,
    '[\u061C\u200E\u200F\u202A-\u202E\u2066-\u2069]|([\u0300-\u036F\u0483-\u0489]{2})[\u0300-\u036F\u0483-\u0489]+', '\1', 'g'
  ), '\s+', ' ', 'g'));
$$;

-- Columns that only the server may set keep their value, whatever a player sends: a refusal would cost
-- the player the rest of the update.
create function private.guard_player() returns trigger
language plpgsql set search_path = '' as $$
begin
  -- Procedures run as their owner, a player's own request as this role.
  if current_user = 'authenticated' and tg_op = 'UPDATE' then
    new.id := old.id;
    -- Progress comes in through perform_checkin and join_progress alone, where all that pays leaves a row.
    new.xp := old.xp;
    new.total_visits := old.total_visits;
    new.visited_nto_ids := old.visited_nto_ids;
    new.claimed_group_bonuses := old.claimed_group_bonuses;
    new.points_received := old.points_received;
    new.points_sent := old.points_sent;
    -- A phone that has not loaded the account yet must not erase what it holds, nor what another phone has bought.
    new.shop_spent_points := greatest(new.shop_spent_points, old.shop_spent_points);
    new.shop_purchased_cards := private.with_all(old.shop_purchased_cards, new.shop_purchased_cards);
    new.shop_purchased_stamps := private.with_all(old.shop_purchased_stamps, new.shop_purchased_stamps);
    new.shop_monthly_stamps := private.in_reason(new.shop_monthly_stamps, old.shop_monthly_stamps);
    new.shop_owned_rewards := private.in_reason(new.shop_owned_rewards, old.shop_owned_rewards);
  end if;
  new.email := '';
  -- A name must show something: blanks come in many widths, zero too.
  new.display_name := case
    when new.display_name ~ '[^\s\u00AD\u115F\u1160\u200B-\u200F\u2028-\u202E\u2060-\u206F\u2800\u3164\uFE00-\uFE0F\uFEFF]'
      then left(private.plain_name(new.display_name), 60)
    else 'Пътешественик'
  end;
  -- Everybody's ranking asks for it, and that would tell the owner of any other address who is looking.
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

create trigger guard_player before insert or update on public.users
  for each row execute function private.guard_player();

-- A phone belongs to the player who signed in on it last; the one before gets no more messages there.
create table private.push_tokens (
  token text primary key,
  user_id uuid not null references public.users (id) on delete cascade deferrable initially deferred,
  updated_at timestamptz not null default now()
);
create index push_tokens_by_user on private.push_tokens (user_id);

-- Security definer: the token may stand under another player, whose rows the writer cannot touch.
create function private.keep_push_token() returns trigger
language plpgsql security definer set search_path = '' as $$
begin
  insert into private.push_tokens (token, user_id) values (left(new.push_token, 500), new.id)
  on conflict (token) do update set user_id = excluded.user_id, updated_at = now();
  -- More phones than anybody carries: the oldest go.
  delete from private.push_tokens
  where user_id = new.id and token not in (
    select token from private.push_tokens where user_id = new.id order by updated_at desc limit 10
  );
  new.push_token := null;
  return new;
end;
$$;

create trigger keep_push_token before insert or update of push_token on public.users
  for each row when (new.push_token is not null) execute function private.keep_push_token();

-- Security definer: runs for the sign-up service, before there is a player who could have rights.
create function private.create_player() returns trigger
language plpgsql security definer set search_path = '' as $$
declare
  about jsonb := coalesce(new.raw_user_meta_data, '{}');
begin
  insert into public.users (id, display_name, avatar_url)
  values (
    new.id,
    coalesce(nullif(about ->> 'display_name', ''), nullif(about ->> 'full_name', ''), about ->> 'name', ''),
    coalesce(about ->> 'avatar_url', about ->> 'picture')
  )
  on conflict (id) do nothing;
  return new;
end;
$$;

create trigger create_player after insert on auth.users
  for each row execute function private.create_player();

-- Runs with its owner's rights, past the policies of `users`: these columns are everybody's, guests included.
create view public.players as
  select id, display_name, avatar_url, greatest(xp - shop_spent_points, 0) as xp, level, total_visits
  from public.users;
revoke all on public.players from anon, authenticated;
grant select on public.players to anon, authenticated;

-- Postgres would write through a view this simple, and past the policies too.
create function private.refuse_write() returns trigger
language plpgsql set search_path = '' as $$
begin
  raise insufficient_privilege using message = tg_table_name || ' can only be read';
end;
$$;

create trigger refuse_write instead of insert or update or delete on public.players
  for each row execute function private.refuse_write();
