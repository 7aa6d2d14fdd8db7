import { type Env, Refusal } from './http.ts';

/** A hosted project gives its functions a dictionary of keys. */
const key = (keys: string | undefined): string => JSON.parse(keys!).default;

/** A request to our own backend, as the caller (their token) or as the server itself. */
export async function ask<Answer>(
  env: Env,
  path: string,
  options: { method?: string; body?: unknown; token?: string } = {},
): Promise<Answer> {
  const answer = await fetch(`${env.SUPABASE_URL}${path}`, {
    method: options.method ?? (options.body === undefined ? 'GET' : 'POST'),
    headers: {
      apikey: key(options.token ? env.SUPABASE_PUBLISHABLE_KEYS : env.SUPABASE_SECRET_KEYS),
      'content-type': 'application/json',
      ...(options.token && { authorization: `Bearer ${options.token}` }),
    },
    body: options.body === undefined ? undefined : JSON.stringify(options.body),
  });
  const content = await answer.text();
  if (!answer.ok) throw new Error(`${path}: ${answer.status} ${content.slice(0, 200)}`);
  return (content ? JSON.parse(content) : undefined) as Answer;
}

export type Caller = { id: string; token: string };

/** The signed-in player behind a request. The public key stands for nobody. */
export async function caller(request: Request, env: Env): Promise<Caller | undefined> {
  const token = request.headers.get('authorization')?.replace(/^Bearer /, '');
  if (!token || token === key(env.SUPABASE_PUBLISHABLE_KEYS)) return undefined;
  try {
    const { id } = await ask<{ id: string }>(env, '/auth/v1/user', { token });
    return { id, token };
  } catch {
    return undefined;
  }
}

/** Counts this call for the player, or for a guest's address, and refuses what is over the limit. */
export async function limit(
  request: Request,
  env: Env,
  who: Caller | undefined,
  name: string,
  { calls, minutes, message }: { calls: number; minutes: number; message?: string },
) {
  // Set by the gateway of a hosted project. Of x-forwarded-for a caller can write the beginning.
  const address = request.headers.get('cf-connecting-ip') ?? 'unknown';
  const allowed = await ask<boolean>(env, '/rest/v1/rpc/allow_call', {
    body: { p_caller: who?.id ?? `guest ${address}`, p_function: name, p_limit: calls, p_minutes: minutes },
  });
  if (!allowed) throw new Refusal(message ?? 'Too many requests, try again later', 429);
}
