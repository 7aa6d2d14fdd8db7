-- The phone stores progress while it has no network. This procedure merges it with the progress of the account.

-- Security definer: players cannot write credits themselves.
create function public.join_progress(
  p_user_id uuid, p_xp integer, p_visited integer[], p_claimed text[], p_credits jsonb,
  p_list_paid boolean default false
) returns jsonb language plpgsql security definer set search_path = '' as $$
declare
  max_xp constant integer := 1000000;
  max_xp_per_credit constant integer := 10000;
  -- Ten a day for five years. Without a limit one account could fill the database.
  max_credits constant integer := 20000;
  player public.users;
  credit record;
begin
  perform private.require_caller(p_user_id);
  select * into player from public.users where id = p_user_id for update;
  if not found then
    return null;
  end if;

  -- The phone has more XP than the account when the database was restored from a backup.
  if p_xp > player.xp then
    player.xp := player.xp
      + private.record_credit(p_user_id, 'known-by-phone', least(p_xp - player.xp, max_xp_per_credit));
  end if;
  for credit in
    select id, least(greatest(round(xp), 0), max_xp_per_credit)::integer as xp
    from jsonb_to_recordset(p_credits) as reported (id text, xp numeric)
    where length(id) between 1 and 64
    limit greatest(max_credits - (select count(*) from private.credits where user_id = p_user_id), 0)
  loop
    player.xp := player.xp + private.record_credit(p_user_id, credit.id, credit.xp);
  end loop;

  player.visited_nto_ids := player.visited_nto_ids || array(
    select nto_id from private.places
    where nto_id = any (p_visited) and not nto_id = any (player.visited_nto_ids)
    order by nto_id
  );
  player.claimed_group_bonuses := player.claimed_group_bonuses || array(
    select distinct id from unnest(p_claimed) as id
    where length(id) between 1 and 64 and not id = any (player.claimed_group_bonuses)
    limit greatest(500 - cardinality(player.claimed_group_bonuses), 0)
  );

  update public.users
  set xp = least(player.xp, max_xp),
    visited_nto_ids = player.visited_nto_ids,
    total_visits = cardinality(player.visited_nto_ids),
    claimed_group_bonuses = player.claimed_group_bonuses
  where id = p_user_id
  returning * into player;

  return jsonb_build_object(
    'xp', player.xp,
    'visited_nto_ids', player.visited_nto_ids,
    'claimed_group_bonuses', player.claimed_group_bonuses,
    -- Rewards that pay once have ids such as "badge:v-1". The phone needs them to announce only what is still unpaid.
    'paid', case when p_list_paid then array(
      select id from private.credits where user_id = p_user_id and id like '%:%' order by id
    ) end
  );
end;
$$;

revoke execute on function public.join_progress from public, anon;
grant execute on function public.join_progress to authenticated;
