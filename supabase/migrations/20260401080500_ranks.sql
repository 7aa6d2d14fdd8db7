-- How many players have each score, each hundred of scores and each ten thousand. A rank is then a sum over some
-- hundred rows, and not a count of a million players.
create table private.scores (
  -- 1, 100 or 10000: how many scores the row counts, from this one on.
  span integer not null,
  score integer not null,
  players integer not null,
  primary key (span, score)
) with (fillfactor = 50);

-- Changes are only added here. Players with the same score never wait for each other, and a long correction of many
-- rows holds up nobody.
create table private.score_changes (score integer not null, change integer not null);

-- Counts the changes so far. Whoever finds another at it leaves the work to them.
create function private.fold_score_changes() returns void
language plpgsql set search_path = '' as $$
begin
  if not pg_try_advisory_xact_lock(hashtext('private.score_changes')) then
    return;
  end if;
  -- Through its API the platform refuses to delete or update without a condition.
  with folded as (delete from private.score_changes where true returning score, change)
  insert into private.scores as counted (span, score, players)
  select span, score / span * span, sum(change) from folded, (values (1), (100), (10000)) as spans (span)
  group by 1, 2 having sum(change) <> 0
  on conflict (span, score) do update set players = counted.players + excluded.players;
end;
$$;

-- Security definer: whoever changes a player's score, the count follows.
create function private.count_score() returns trigger
language plpgsql security definer set search_path = '' as $$
begin
  insert into private.score_changes (score, change)
  select score, sum(change) from (
    select greatest(old.xp - old.shop_spent_points, 0), -1 where tg_op <> 'INSERT'
    union all
    select greatest(new.xp - new.shop_spent_points, 0), 1 where tg_op <> 'DELETE'
  ) as moved (score, change)
  group by score having sum(change) <> 0;
  -- Often enough that a rank never reads more than some thousand changes.
  if random() < 0.001 then
    perform private.fold_score_changes();
  end if;
  return null;
end;
$$;

create trigger count_score after insert or delete or update of xp, shop_spent_points on public.users
  for each row execute function private.count_score();

-- Security definer: the counts are out of reach, and the score itself is everybody's to see.
create function public.player_rank(p_user_id uuid) returns integer
language plpgsql stable security definer set search_path = '' as $$
declare
  own constant integer := (select xp from public.players where id = p_user_id);
begin
  if own is null then
    return null;
  end if;
  return 1
    + (
      select coalesce(sum(players), 0) from private.scores
      where span = 1 and score between own + 1 and own / 100 * 100 + 99
        or span = 100 and score between own + 1 and own / 10000 * 10000 + 9999
        or span = 10000 and score > own
    )
    + (select coalesce(sum(change), 0) from private.score_changes where score > own);
end;
$$;

revoke execute on function public.player_rank from public, anon;
grant execute on function public.player_rank to authenticated;
