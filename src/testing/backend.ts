import { isRecord } from '@/services/storage';

import { Accounts, type Account as Progress } from './accounts';

type Row = Progress & { id: string; email: string; display_name: string; avatar_url?: string | null };

interface Account {
  id: string;
  email: string;
  password: string;
  /** The one refresh token that is still good. */
  renewal?: string;
}

const token = (id: string, expires: number) => {
  const part = (value: object) => Buffer.from(JSON.stringify(value)).toString('base64url');
  return [part({ alg: 'HS256', typ: 'JWT' }), part({ sub: id, exp: expires }), 'c2ln'].join('.');
};

const ownerOf = (headers: Headers): string | undefined => {
  const [, payload] = (headers.get('Authorization') ?? '').split('.');
  if (!payload) return undefined;
  const { sub, exp } = JSON.parse(Buffer.from(payload, 'base64url').toString()) as {
    sub: string;
    exp: number;
  };
  return exp * 1000 > Date.now() ? sub : undefined;
};

/** The accounts' side of the backend behind `fetch`, so that the app's own client can be tested with all its habits. */
export class FakeBackend {
  accounts: Account[] = [];
  private progress = new Accounts();
  rows = this.progress.rows as Map<string, Row>;
  isOnline = true;
  /** Every request, as "POST /auth/v1/logout". */
  log: string[] = [];
  /** Answers of this part of the address wait for `release`. */
  private held?: { part: string; until: Promise<void> };
  private counter = 0;

  /** The row is made at registration, as the server's trigger does. */
  add(email: string, password: string, row: Partial<Row> = {}): Row {
    const id = `player-${email}`;
    this.accounts.push({ id, email, password });
    return Object.assign(this.progress.add(id), { id, email, display_name: email, ...row });
  }

  /** Holds back the answers to one kind of request, until the returned function is called. */
  hold(part: string): () => void {
    let release = () => {};
    this.held = { part, until: new Promise((resolve) => (release = resolve)) };
    return () => {
      this.held = undefined;
      release();
    };
  }

  private sessionOf(account: Account) {
    account.renewal = `renewal-${++this.counter}`;
    const expires = Math.floor(Date.now() / 1000) + 3600;
    const { id, email } = account;
    return {
      access_token: token(id, expires),
      refresh_token: account.renewal,
      token_type: 'bearer',
      expires_in: 3600,
      expires_at: expires,
      user: { id, email, user_metadata: {}, identities: [{ id }] },
    };
  }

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
      const givenUp = new Promise<never>((_, reject) =>
        init.signal?.addEventListener('abort', () => reject(new Error('Aborted'))),
      );
      await Promise.race([this.held.until, givenUp]);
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
    const owner = ownerOf(headers);
    const account = this.accounts.find(({ id }) => id === owner);
    switch (url.pathname) {
      case '/auth/v1/signup': {
        if (this.accounts.some(({ email }) => email === body.email)) {
          return [422, { code: 422, error_code: 'user_already_exists', msg: 'User already registered' }];
        }
        this.add(String(body.email), String(body.password));
        return [200, this.sessionOf(this.accounts.at(-1)!)];
      }
      case '/auth/v1/token': {
        const isRenewal = url.searchParams.get('grant_type') === 'refresh_token';
        const found = this.accounts.find((one) =>
          isRenewal
            ? one.renewal === body.refresh_token
            : one.email === body.email && one.password === body.password,
        );
        if (found) return [200, this.sessionOf(found)];
        return isRenewal
          ? [400, { code: 400, error_code: 'refresh_token_not_found', msg: 'Invalid Refresh Token' }]
          : [400, { code: 400, error_code: 'invalid_credentials', msg: 'Invalid login credentials' }];
      }
      case '/auth/v1/logout':
        if (account) account.renewal = undefined;
        return account ? [204] : [403, { code: 403, error_code: 'bad_jwt', msg: 'invalid JWT' }];
      case '/functions/v1/delete-account':
        this.accounts = this.accounts.filter(({ id }) => id !== owner);
        this.rows.delete(owner ?? '');
        return [200, { success: true }];
      case '/rest/v1/synced_state':
        return [200, [{ items: this.progress.luggage.get(owner ?? '') }]];
      case '/rest/v1/users': {
        if (!owner) return [401, { message: 'permission denied for table users' }];
        if (method === 'POST') this.rows.set(owner, { ...this.rows.get(owner), ...body } as Row);
        if (method === 'PATCH') Object.assign(this.rows.get(owner) ?? {}, body);
        const row = this.rows.get(owner);
        return [200, row ? [row] : []];
      }
      default:
        return [404, { message: 'not here' }];
    }
  }
}
