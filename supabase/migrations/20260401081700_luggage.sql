-- What a player has and no column holds: songs, passed quizzes, revealed heroes, times of visits, seen marks. The phone
-- names each by the key under which it keeps it, and the account brings it to the player's other phones.

create table public.luggage (
  user_id uuid primary key references public.users (id) on delete cascade,
  items jsonb not null default '{}' check (jsonb_typeof(items) = 'object' and length(items::text) < 500000)
);

alter table public.luggage enable row level security;
create policy "read the own luggage" on public.luggage
  for select to authenticated using ((select auth.uid()) = user_id);
grant select on public.luggage to authenticated;

-- One value that loses nothing of two. The phone joins by the same rule, in src/rules/joinValues.ts.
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

-- Security definer: a phone may add to what its player has, and never take away.
create function public.join_luggage(p_user_id uuid, p_items jsonb) returns void
language plpgsql security definer set search_path = '' as $$
begin
  perform private.require_caller(p_user_id);
  insert into public.luggage as held (user_id, items) values (p_user_id, p_items)
  on conflict (user_id) do update set items = private.join_values(held.items, excluded.items);
end;
$$;

revoke execute on function public.join_luggage from public, anon;
grant execute on function public.join_luggage to authenticated;
