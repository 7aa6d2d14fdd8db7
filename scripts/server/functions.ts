import { existsSync } from 'node:fs';
import path from 'node:path';

import type { Handler } from '../../supabase/functions/_shared/http';

import { serverEnvironment } from './environment';

type Keys = { root: string; url: string; publicKey: string; secretKey: string };

/** Serves the edge functions in supabase/functions with the variables that a hosted project sets. */
export function serveFunctions({ root, url, publicKey, secretKey }: Keys) {
  const projectVariables = {
    SUPABASE_URL: url,
    SUPABASE_PUBLISHABLE_KEYS: JSON.stringify({ default: publicKey }),
    SUPABASE_SECRET_KEYS: JSON.stringify({ default: secretKey }),
  };
  return async (request: Request): Promise<Response> => {
    const name = new URL(request.url).pathname.split('/')[3] ?? '';
    const file = path.join(root, 'supabase/functions', name, 'handler.ts');
    if (!/^[a-z-]+$/.test(name) || !existsSync(file)) {
      return Response.json({ error: `No function "${name}"` }, { status: 404 });
    }
    const { handler } = require(file) as { handler: Handler };
    return handler(request, { ...serverEnvironment, ...projectVariables });
  };
}
