import { entry } from '@/data/entry';
import { type StoredKey, TRAVELLING_KEYS } from '@/data/playerKeys';
import { joinValues, newValues, type Value, type Values } from '@/rules/joinValues';
import { addToLuggage, loadLuggage } from '@/services/server/luggage';
import { changeTexts, isRecord, parse, recordOf, type Check, type Texts } from '@/services/storage';
import { oneAfterAnother } from '@/services/tasks';

import { changeStored } from './kept';

/**
 * The synced state is everything that `data/playerKeys.ts` marks for the player's other phones. It is removed from the
 * phone when the player signs out. What the account has not received by then stays under this key until they are back.
 */
const UNSENT = 'player-luggage';
const KEYS: readonly StoredKey[] = [...TRAVELLING_KEYS, UNSENT];

type ByPlayer = Readonly<Record<string, Values>>;

const isDefined = ((value: unknown) => value !== undefined) as Check<Value>;
const isByPlayer = recordOf(isRecord) as Check<ByPlayer>;

/** The synced state that the account had at the last request. */
let account: { player: string; items: Values } | undefined;
let isOutdated = false;
const getAccountState = (player: string) => (account?.player === player ? account.items : undefined);

const getUnsent = (texts: Texts) => parse<ByPlayer>(texts[UNSENT], isByPlayer, {});

const parseValues = (texts: Texts): Values =>
  Object.fromEntries(
    TRAVELLING_KEYS.map((key) => [key, parse<Value>(texts[key], isDefined, null)]).filter(
      ([, value]) => value !== null,
    ),
  );

/** The text to store when `items` are all that the account of this player has not received. */
function setUnsent(unsent: ByPlayer, player: string, items: Values): Texts {
  const { [player]: _, ...others } = unsent;
  const all = Object.keys(items).length ? { ...others, [player]: items } : others;
  return { [UNSENT]: Object.keys(all).length ? JSON.stringify(all) : null };
}

const enqueue = oneAfterAnother();

async function sync(player: string, isSignedIn: () => boolean): Promise<void> {
  const accountState = (!isOutdated && getAccountState(player)) || (await loadLuggage(player));
  isOutdated = false;
  account = { player, items: accountState };
  let news: Values = {};
  await changeStored(KEYS, (texts) => {
    // The player has signed out. Nothing of their account may be written to the phone any more.
    if (!isSignedIn()) return {};
    const onPhone = parseValues(texts);
    const all = joinValues(joinValues(accountState, onPhone), entry(getUnsent(texts), player)) as Values;
    news = newValues(accountState, all);
    const changed = Object.entries(newValues(onPhone, all));
    return Object.fromEntries(changed.map(([key, value]) => [key, JSON.stringify(value)])) as Texts;
  });
  if (Object.keys(news).length) await addToLuggage(player, news);
  account = { player, items: joinValues(accountState, news) as Values };
  await changeTexts([UNSENT], (texts) => {
    const unsent = getUnsent(texts);
    return setUnsent(unsent, player, newValues(getAccountState(player) ?? {}, entry(unsent, player) ?? {}));
  });
}

let nextSync: Promise<void> | undefined;

/**
 * Gives phone and account the same synced state. Calls during a running request share one request after it. Never
 * rejects.
 */
export function joinLuggage(getPlayer: () => string | undefined, { reload = false } = {}): Promise<void> {
  isOutdated ||= reload;
  nextSync ??= enqueue(async () => {
    nextSync = undefined;
    const player = getPlayer();
    if (player) await sync(player, () => getPlayer() === player);
  }).catch((error: unknown) => console.warn('Not joined with the account:', error));
  return nextSync;
}

/**
 * Removes the synced state from the phone when its player signs out. What the account has not received is kept until
 * they sign in again, unless their account was deleted.
 */
export function takeLuggageOff(player: string | undefined, { isDeleted = false } = {}): Promise<void> {
  return changeTexts(KEYS, (texts) => {
    const cleared = Object.fromEntries(TRAVELLING_KEYS.map((key) => [key, null])) as Texts;
    if (!player) return cleared;
    const unsent = getUnsent(texts);
    const all = joinValues(entry(unsent, player), parseValues(texts)) as Values;
    const notReceived = isDeleted ? {} : newValues(getAccountState(player) ?? {}, all);
    return { ...cleared, ...setUnsent(unsent, player, notReceived) };
  });
}
