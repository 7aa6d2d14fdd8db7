/** Environment variables. A hosted project and the local server both set those that begin with SUPABASE_. */
export type Env = Record<string, string | undefined>;

export type Handler = (request: Request, env: Env) => Promise<Response>;

const CORS = {
  'access-control-allow-origin': '*',
  'access-control-allow-headers': 'authorization, apikey, content-type, x-client-info',
};

const jsonResponse = (body: unknown, status = 200) =>
  new Response(JSON.stringify(body), { status, headers: { ...CORS, 'content-type': 'application/json' } });

/** An error whose message and status become the response. */
export class RefusalError extends Error {
  constructor(
    message: string,
    readonly status = 400,
  ) {
    super(message);
  }
}

type Body = Record<string, unknown>;

/**
 * Wraps an edge function: answers preflight requests, parses a JSON object of limited size, and hides the details of
 * unexpected errors.
 */
export function createJsonHandler(
  name: string,
  maxBytes: number,
  answer: (body: Body, request: Request, env: Env) => Promise<unknown>,
): Handler {
  return async (request, env) => {
    if (request.method === 'OPTIONS') return new Response(null, { status: 204, headers: CORS });
    if (request.method !== 'POST') return jsonResponse({ error: 'Use POST' }, 405);
    try {
      const bytes = await request.arrayBuffer();
      if (bytes.byteLength > maxBytes) throw new RefusalError('Too large', 413);
      let body: unknown;
      try {
        body = JSON.parse(new TextDecoder().decode(bytes) || '{}');
      } catch {
        throw new RefusalError('Not JSON');
      }
      if (typeof body !== 'object' || body === null || Array.isArray(body))
        throw new RefusalError('Not an object');
      return jsonResponse(await answer(body as Body, request, env));
    } catch (error) {
      if (error instanceof RefusalError) return jsonResponse({ error: error.message }, error.status);
      console.error(`[${name}]`, (error as Error).message);
      return jsonResponse({ error: 'Something went wrong' }, 500);
    }
  };
}

/** Returns a text field of the body, or refuses the request. */
export function readText(body: Body, field: string, maxLength: number): string {
  const value = body[field];
  if (typeof value !== 'string' || value.length > maxLength) {
    throw new RefusalError(`"${field}" must be a text of at most ${maxLength} characters`);
  }
  return value;
}
