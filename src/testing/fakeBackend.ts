import { isRecord } from '@/services/storage';

import { FakeAccountServer, type AccountRow as Progress } from './fakeAccountServer';

type Row = Progress & { id: string; email: string; display_name: string; avatar_url?: string | null };

interface Account {
  id: string;
  email: string;
  password: string;
  /** One for each phone. A refresh token is valid once. */
  refreshTokens: Set<string>;
}

const createAccessToken = (id: string, expires: number) => {
  const encode = (value: object) => Buffer.from(JSON.stringify(value)).toString('base64url');
  return [encode({ alg: 'HS256', typ: 'JWT' }), encode({ sub: id, exp: expires }), 'c2ln'].join('.');
};

/** The id of the account whose access token a request carries. Undefined for guests, and null if it has expired. */
const getAccountId = (headers: Headers): string | undefined | null => {
  const [, payload] = (headers.get('Authorization') ?? '').split('.');
  if (!payload) return undefined;
  const { sub, exp } = JSON.parse(Buffer.from(payload, 'base64url').toString()) as {
    sub: string;
    exp: number;
  };
  return exp * 1000 > Date.now() ? sub : null;
};

/** A fake `fetch` that answers the account requests of the real Supabase client. */
export class FakeBackend {
  accounts: Account[] = [];
  private progress = new FakeAccountServer();
  rows = this.progress.rows as Map<string, Row>;
  isOnline = true;
  /** Every request, such as "POST /auth/v1/logout". */
  log: string[] = [];
  /** Responses to URLs that contain `part` wait for `until`. */
  private held?: { part: string; until: Promise<void> };
  private tokenCounter = 0;

  /** Registers an account and creates its row, as the trigger of the database does. */
  add(email: string, password: string, row: Partial<Row> = {}): Row {
    const id = `player-${email}`;
    this.accounts.push({ id, email, password, refreshTokens: new Set() });
    return Object.assign(this.progress.add(id), { id, email, display_name: email, ...row });
  }

  /** Delays the responses to URLs that contain `part` until the returned function is called. */
  delayResponses(part: string): () => void {
    let release = () => {};
    this.held = { part, until: new Promise((resolve) => (release = resolve)) };
    return () => {
      this.held = undefined;
      release();
    };
  }

  private createSession(account: Account) {
    const refreshToken = `renewal-${++this.tokenCounter}`;
    account.refreshTokens.add(refreshToken);
    const expires = Math.floor(Date.now() / 1000) + 3600;
    const { id, email } = account;
    return {
      access_token: createAccessToken(id, expires),
      refresh_token: refreshToken,
      token_type: 'bearer',
      expires_in: 3600,
      expires_at: expires,
      user: { id, email, user_metadata: {}, identities: [{ id }] },
    };
  }

  /** A session that did not begin on the phone. Returns its refresh token. */
  openSession = (address: string): string =>
    this.createSession(this.accounts.find(({ email }) => email === address)!).refresh_token;

  fetch = async (input: RequestInfo | URL, init: RequestInit = {}): Promise<Response> => {
    const url = new URL(String(input));
    const method = init.method ?? 'GET';
    this.log.push(`${method} ${url.pathname}`);
    if (!this.isOnline) throw new TypeError('Network request failed');
    const body: unknown = typeof init.body === 'string' ? JSON.parse(init.body) : {};
    const values = isRecord(body) ? body : {};
    const headers = new Headers(init.headers);
    const [, procedure] = url.pathname.split('/rpc/');
    const [status, answer] = procedure
      ? [200, (await this.progress.rpc(procedure, values)).data]
      : this.answer(method, url, headers, values);
    if (this.held && url.pathname.includes(this.held.part)) {
      const aborted = new Promise<never>((_, reject) =>
        init.signal?.addEventListener('abort', () => reject(new Error('Aborted'))),
      );
      await Promise.race([this.held.until, aborted]);
    }
    return new Response(status === 204 ? null : JSON.stringify(answer), {
      status,
      headers: { 'Content-Type': 'application/json' },
    });
  };

  private answer(
    method: string,
    url: URL,
    headers: Headers,
    body: Record<string, unknown>,
  ): [status: number, answer?: unknown] {
    const accountId = getAccountId(headers);
    const account = this.accounts.find(({ id }) => id === accountId);
    if (accountId === null && url.pathname.startsWith('/rest/')) return [401, { message: 'JWT expired' }];
    switch (url.pathname) {
      case '/auth/v1/signup': {
        if (this.accounts.some(({ email }) => email === body.email)) {
          return [422, { code: 422, error_code: 'user_already_exists', msg: 'User already registered' }];
        }
        this.add(String(body.email), String(body.password));
        return [200, this.createSession(this.accounts.at(-1)!)];
      }
      case '/auth/v1/token': {
        const isRefresh = url.searchParams.get('grant_type') === 'refresh_token';
        const found = this.accounts.find(({ refreshTokens, email, password }) =>
          isRefresh
            ? refreshTokens.delete(String(body.refresh_token))
            : email === body.email && password === body.password,
        );
        if (found) return [200, this.createSession(found)];
        return isRefresh
          ? [400, { code: 400, error_code: 'refresh_token_not_found', msg: 'Invalid Refresh Token' }]
          : [400, { code: 400, error_code: 'invalid_credentials', msg: 'Invalid login credentials' }];
      }
      case '/auth/v1/logout':
        account?.refreshTokens.clear();
        return account ? [204] : [403, { code: 403, error_code: 'bad_jwt', msg: 'invalid JWT' }];
      case '/functions/v1/delete-account':
        this.accounts = this.accounts.filter(({ id }) => id !== accountId);
        this.rows.delete(accountId ?? '');
        return [200, { success: true }];
      case '/rest/v1/synced_state':
        return [200, [{ items: this.progress.syncedState.get(accountId ?? '') }]];
      case '/rest/v1/users': {
        if (!accountId) return [401, { message: 'permission denied for table users' }];
        if (method === 'POST') this.rows.set(accountId, { ...this.rows.get(accountId), ...body } as Row);
        if (method === 'PATCH') Object.assign(this.rows.get(accountId) ?? {}, body);
        const row = this.rows.get(accountId);
        return [200, row ? [row] : []];
      }
      default:
        return [404, { message: 'not found' }];
    }
  }
}
