-- The number of players by score, in ranges of 1, 100 and 10,000 points. A rank is then a sum over some hundred rows
-- instead of a count over a million players.
create table private.score_counts (
  range_size integer not null,
  range_start integer not null,
  players integer not null,
  primary key (range_size, range_start)
) with (fillfactor = 50);

-- Score changes are only appended here and added to the counts later, so that players with the same score never wait
-- for each other.
create table private.score_changes (score integer not null, change integer not null);

-- Adds the collected changes to the counts. Does nothing while another session does it.
create function private.apply_score_changes() returns void
language plpgsql set search_path = '' as $$
begin
  if not pg_try_advisory_xact_lock(hashtext('private.score_changes')) then
    return;
  end if;
  -- Supabase refuses to delete or update without a condition in requests of its API.
  with changes as (delete from private.score_changes where true returning score, change)
  insert into private.score_counts as counts (range_size, range_start, players)
  select range_size, score / range_size * range_size, sum(change)
  from changes, (values (1), (100), (10000)) as ranges (range_size)
  group by 1, 2 having sum(change) <> 0
  on conflict (range_size, range_start) do update set players = counts.players + excluded.players;
end;
$$;

-- Security definer: players cannot write into these tables.
create function private.record_score_change() returns trigger
language plpgsql security definer set search_path = '' as $$
begin
  insert into private.score_changes (score, change)
  select score, sum(change) from (
    select greatest(old.xp - old.shop_spent_points, 0), -1 where tg_op <> 'INSERT'
    union all
    select greatest(new.xp - new.shop_spent_points, 0), 1 where tg_op <> 'DELETE'
  ) as changes (score, change)
  group by score having sum(change) <> 0;
  -- A rank then reads some thousand changes at most.
  if random() < 0.001 then
    perform private.apply_score_changes();
  end if;
  return null;
end;
$$;

create trigger record_score_change after insert or delete or update of xp, shop_spent_points on public.users
  for each row execute function private.record_score_change();

-- Security definer: players cannot read the counts. Scores themselves are public.
create function public.player_rank(p_user_id uuid) returns integer
language plpgsql stable security definer set search_path = '' as $$
declare
  own_score constant integer := (select xp from public.players where id = p_user_id);
begin
  if own_score is null then
    return null;
  end if;
  return 1
    + (
      select coalesce(sum(players), 0) from private.score_counts
      where range_size = 1 and range_start between own_score + 1 and own_score / 100 * 100 + 99
        or range_size = 100 and range_start between own_score + 1 and own_score / 10000 * 10000 + 9999
        or range_size = 10000 and range_start > own_score
    )
    + (select coalesce(sum(change), 0) from private.score_changes where score > own_score);
end;
$$;

revoke execute on function public.player_rank from public, anon;
grant execute on function public.player_rank to authenticated;
