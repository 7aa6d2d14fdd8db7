-- State of a player that has no column of its own: songs, passed quizzes, revealed heroes, times of visits, seen marks.
-- `items` holds it by the storage keys of the phone, so that it reaches the player's other phones.

create table public.synced_state (
  user_id uuid primary key references public.users (id) on delete cascade,
  items jsonb not null default '{}' check (jsonb_typeof(items) = 'object' and length(items::text) < 500000)
);

alter table public.synced_state enable row level security;
create policy "read the own state" on public.synced_state
  for select to authenticated using ((select auth.uid()) = user_id);
grant select on public.synced_state to authenticated;

-- Merges two JSON values without losing anything of either. src/rules/mergeJsonValues.ts does the same on the phone.
create function private.join_values(a jsonb, b jsonb) returns jsonb
language plpgsql immutable set search_path = '' as $$
begin
  if a is null or a = 'null' then
    return coalesce(b, 'null');
  elsif b is null or b = 'null' then
    return a;
  end if;
  case jsonb_typeof(a) || ' ' || jsonb_typeof(b)
    when 'array array' then
      return a || coalesce((
        select jsonb_agg(item order by place) from jsonb_array_elements(b) with ordinality as more (item, place)
        where not exists (select from jsonb_array_elements(a) as known where known = item)
      ), '[]');
    when 'object object' then
      return a || coalesce((
        select jsonb_object_agg(key, private.join_values(a -> key, value)) from jsonb_each(b)
      ), '{}');
    when 'number number' then
      return greatest(a, b);
    when 'string string' then
      return case when (a #>> '{}') collate "C" <= (b #>> '{}') collate "C" then a else b end;
    else
      return case when 'true' in (a, b) then 'true' else a end;
  end case;
end;
$$;

-- Security definer: a phone may add to the state of its player, but not remove anything.
create function public.join_synced_state(p_user_id uuid, p_items jsonb) returns void
language plpgsql security definer set search_path = '' as $$
begin
  perform private.require_caller(p_user_id);
  insert into public.synced_state as stored (user_id, items) values (p_user_id, p_items)
  on conflict (user_id) do update set items = private.join_values(stored.items, excluded.items);
end;
$$;

revoke execute on function public.join_synced_state from public, anon;
grant execute on function public.join_synced_state to authenticated;
