-- Points that players send each other.

create table public.point_transfers (
  -- Chosen by the sender's phone, so that a repeated request sends the points once.
  id uuid primary key default gen_random_uuid(),
  -- Null after that account was deleted. The other player keeps the history.
  sender_id uuid constraint point_transfers_sender_id_fkey references public.users (id) on delete set null,
  receiver_id uuid constraint point_transfers_receiver_id_fkey references public.users (id) on delete set null,
  amount integer not null check (amount between 50 and 5000),
  message text check (char_length(message) <= 200),
  created_at timestamptz not null default now()
);
create index point_transfers_by_sender on public.point_transfers (sender_id, created_at desc);
create index point_transfers_by_receiver on public.point_transfers (receiver_id, created_at desc);

alter table public.point_transfers enable row level security;
create policy "read what one sent or received" on public.point_transfers
  for select to authenticated using ((select auth.uid()) in (sender_id, receiver_id));
grant select on public.point_transfers to authenticated;

create function private.transfer_receipt(sent public.point_transfers) returns jsonb
language sql stable set search_path = '' as $$
  select jsonb_build_object('success', true, 'amount', sent.amount, 'receiver', (
    select display_name from public.players where id = sent.receiver_id
  ));
$$;

-- Security definer: it changes the rows of two players. The app shows the errors as they are.
-- A phone without an answer asks again with the same id. The points are sent at most once, and the answer describes the
-- transfer that was made.
create function public.transfer_points(
  p_sender_id uuid, p_receiver_id uuid, p_amount integer, p_message text default null,
  p_id uuid default gen_random_uuid()
) returns jsonb language plpgsql security definer set search_path = '' as $$
declare
  refusal text;
  sent public.point_transfers;
begin
  if auth.uid() is null or p_sender_id is distinct from auth.uid() then
    return jsonb_build_object('success', false, 'error', 'Трябва да сте влезли в профила си.');
  end if;

  -- Always locked in the same order, or two players who send to each other could deadlock.
  perform from public.users where id in (p_sender_id, p_receiver_id) order by id for update;

  select * into sent from public.point_transfers where id = p_id;
  if sent.sender_id = p_sender_id then
    return private.transfer_receipt(sent);
  end if;

  refusal := case
    when sent.id is not null then 'Трансферът не бе успешен.'
    when p_amount is null or p_amount < 50 then 'Минимален трансфер: 50 точки.'
    when p_amount > 5000 then 'Максимален трансфер: 5000 точки.'
    when p_receiver_id = p_sender_id then 'Не можете да изпращате точки на себе си.'
    when not exists (select from public.users where id = p_receiver_id) then 'Получателят не е намерен.'
    when (
      select count(*) from public.point_transfers
      where sender_id = p_sender_id and created_at >= now() - interval '24 hours'
    ) >= 10 then 'Достигнат дневен лимит от 10 трансфера.'
    when coalesce((
      select xp - shop_spent_points + points_received - points_sent from public.users where id = p_sender_id
    ), 0) < p_amount then 'Нямате достатъчно точки.'
  end;
  if refusal is not null then
    return jsonb_build_object('success', false, 'error', refusal);
  end if;

  insert into public.point_transfers (id, sender_id, receiver_id, amount, message)
  values (p_id, p_sender_id, p_receiver_id, p_amount, left(nullif(p_message, ''), 200))
  returning * into sent;
  update public.users set points_sent = points_sent + p_amount where id = p_sender_id;
  update public.users set points_received = points_received + p_amount where id = p_receiver_id;
  return private.transfer_receipt(sent);
end;
$$;

revoke execute on function public.transfer_points from public, anon;
grant execute on function public.transfer_points to authenticated;
