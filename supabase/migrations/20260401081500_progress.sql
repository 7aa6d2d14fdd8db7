-- The phone keeps a player's progress, also without a network. Here it joins the account's, and neither loses any.

-- Security definer: the record of paid credits is out of the players' reach.
create function public.join_progress(
  p_user_id uuid, p_xp integer, p_visited integer[], p_claimed text[], p_credits jsonb,
  p_list_paid boolean default false
) returns jsonb language plpgsql security definer set search_path = '' as $$
declare
  most_xp constant integer := 1000000;
  most_per_credit constant integer := 10000;
  -- Ten a day for five years. Without an end, one account could fill the database for everybody.
  most_credits constant integer := 20000;
  player public.users;
  credit record;
begin
  perform private.require_caller(p_user_id);
  select * into player from public.users where id = p_user_id for update;
  if not found then
    return null;
  end if;

  -- A phone knows more than an account that was brought back from a copy. That leaves a row too, as all that pays.
  if p_xp > player.xp then
    player.xp := player.xp + private.due(p_user_id, 'known-by-phone', least(p_xp - player.xp, most_per_credit));
  end if;
  for credit in
    select id, least(greatest(round(xp), 0), most_per_credit)::integer as xp
    from jsonb_to_recordset(p_credits) as told (id text, xp numeric)
    where length(id) between 1 and 64
    limit greatest(most_credits - (select count(*) from private.credits where user_id = p_user_id), 0)
  loop
    player.xp := player.xp + private.due(p_user_id, credit.id, credit.xp);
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
  set xp = least(player.xp, most_xp),
    visited_nto_ids = player.visited_nto_ids,
    total_visits = cardinality(player.visited_nto_ids),
    claimed_group_bonuses = player.claimed_group_bonuses
  where id = p_user_id
  returning * into player;

  return jsonb_build_object(
    'xp', player.xp,
    'visited_nto_ids', player.visited_nto_ids,
    'claimed_group_bonuses', player.claimed_group_bonuses,
    -- What pays only once has a name, such as "badge:v-1". A phone that knows these does not pay them again.
    'paid', case when p_list_paid then array(
      select id from private.credits where user_id = p_user_id and id like '%:%' order by id
    ) end
  );
end;
$$;

revoke execute on function public.join_progress from public, anon;
grant execute on function public.join_progress to authenticated;
