import { createHash } from 'node:crypto';

type Fetch = (request: Request) => Response | Promise<Response>;

const escapeHtml = (text: string) => text.replace(/[&<>"]/g, (character) => `&#${character.charCodeAt(0)};`);

const consentPage = (redirectTo: string) => `<!doctype html>
<html lang="bg">
  <meta charset="utf-8" />
  <meta name="viewport" content="width=device-width" />
  <title>Вход с Facebook (местен сървър)</title>
  <style>
    body { margin: 0; min-height: 100vh; display: grid; place-items: center; background: #e9dbb8; color: #3b2416;
      font: 17px/1.5 system-ui, sans-serif; }
    form { box-sizing: border-box; width: min(92vw, 380px); padding: 28px; background: #fbf4e0; border-radius: 14px;
      border: 1px solid #c8a84e; }
    h1 { margin: 0 0 8px; font-size: 22px; }
    label { display: block; margin: 20px 0; font-weight: 600; }
    input { box-sizing: border-box; width: 100%; margin-top: 6px; padding: 12px; font: inherit; border-radius: 8px;
      border: 1px solid #b99a5b; background: #fff; }
    button, a { display: block; box-sizing: border-box; width: 100%; padding: 13px; border: 0; border-radius: 8px;
      font: inherit; font-weight: 600; text-align: center; color: #fff; background: #6e1a16; cursor: pointer; }
    a { margin-top: 8px; background: none; color: #6e1a16; text-decoration: none; }
  </style>
  <form method="post">
    <h1>Вход с Facebook</h1>
    Този сървър работи само на твоя компютър, затова Facebook не участва. Кой влиза?
    <label>Име <input name="name" value="Мария Петрова" maxlength="60" required autofocus /></label>
    <button>Продължи</button>
    <a href="${escapeHtml(redirectTo)}#error=access_denied">Отказ</a>
  </form>
</html>`;

/** Only the app may get tokens: by its own scheme, a development client, or a page on this computer. */
function isAllowedRedirect(redirectTo: string, origin: string) {
  if (!URL.canParse(redirectTo)) return false;
  const target = new URL(redirectTo);
  return (
    ['velmora:', 'exp:'].includes(target.protocol) ||
    target.origin === origin ||
    target.hostname === 'localhost'
  );
}

/**
 * Replaces the consent page of Facebook on the local server. Redirects with the tokens in the fragment, as a hosted
 * project does. Each name has its own account.
 */
export async function handleFacebookSignIn(
  request: Request,
  fetchBackend: Fetch,
  publicKey: string,
): Promise<Response> {
  const { origin, searchParams } = new URL(request.url);
  const redirectTo = searchParams.get('redirect_to') ?? `${origin}/auth/callback`;
  if (!isAllowedRedirect(redirectTo, origin))
    return new Response('redirect_to is not allowed', { status: 400 });
  if (request.method !== 'POST') {
    return new Response(consentPage(redirectTo), { headers: { 'content-type': 'text/html; charset=utf-8' } });
  }

  const typed = new URLSearchParams(await request.text()).get('name') ?? '';
  const name = typed.trim().slice(0, 60) || 'Мария Петрова';
  const account = createHash('sha1').update(name.toLowerCase()).digest('hex').slice(0, 12);
  const requestSession = async (path: string) => {
    const response = await fetchBackend(
      new Request(`${origin}/auth/v1/${path}`, {
        method: 'POST',
        headers: { apikey: publicKey, 'content-type': 'application/json' },
        body: JSON.stringify({
          email: `facebook-${account}@velmora.example`,
          password: `facebook-${account}`,
          data: { full_name: name },
        }),
      }),
    );
    return response.ok ? response.json() : undefined;
  };
  const session = (await requestSession('token?grant_type=password')) ?? (await requestSession('signup'));
  if (!session) return new Response('The local sign-in failed', { status: 500 });

  const { access_token, refresh_token, expires_in, token_type } = session;
  const tokens = new URLSearchParams({ access_token, refresh_token, expires_in, token_type });
  return new Response(null, { status: 303, headers: { location: `${redirectTo}#${tokens}` } });
}
