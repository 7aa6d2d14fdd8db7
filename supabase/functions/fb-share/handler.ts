import { ask, type Caller, caller, limit } from '../_shared/backend.ts';
import { type Env, jsonFunction, Refusal, text } from '../_shared/http.ts';

const PICTURES = '/storage/v1/object/public/share-images/';
const LINK = /:\/\//;
/** A full stop within a word: Facebook makes a link of "bit.ly". */
const INNER_STOP = /(?<=[\p{L}\d])\.(?=\p{L}{2})/gu;

const oneLine = (value: string) => value.replace(/\s+/g, ' ').trim();

function count(value: unknown): number {
  if (!Number.isInteger(value) || (value as number) < 0 || (value as number) > 219) {
    throw new Refusal('Невалидна публикация.');
  }
  return value as number;
}

/** A picture may go on the page only when this player uploaded it here. */
async function ownPicture(env: Env, player: Caller, address: unknown): Promise<string | null> {
  if (address === undefined) return null;
  const path = typeof address === 'string' && URL.canParse(address) ? new URL(address).pathname : '';
  const name = path.startsWith(PICTURES) ? decodeURIComponent(path.slice(PICTURES.length)) : '';
  const isOwn = await ask<boolean>(env, '/rest/v1/rpc/is_own_picture', {
    body: { p_name: name },
    token: player.token,
  });
  if (!isOwn) throw new Refusal('Може да се сподели само снимка, качена от теб.');
  return `${env.SUPABASE_URL}${PICTURES}${encodeURIComponent(name)}`;
}

async function publish(env: Env, message: string, imageUrl: string | null): Promise<string> {
  const answer = await fetch(
    `https://graph.facebook.com/v23.0/${env.FACEBOOK_PAGE_ID}/${imageUrl ? 'photos' : 'feed'}`,
    {
      method: 'POST',
      headers: { authorization: `Bearer ${env.FACEBOOK_PAGE_TOKEN}`, 'content-type': 'application/json' },
      body: JSON.stringify({ message, ...(imageUrl && { url: imageUrl }) }),
      signal: AbortSignal.timeout(30_000),
    },
  );
  if (!answer.ok) {
    console.error('[fb-share] the page answered', answer.status);
    throw new Refusal('Facebook не прие публикацията. Опитай пак по-късно.', 502);
  }
  const { post_id: postId, id } = await answer.json();
  return postId ?? id;
}

/**
 * Posts an achievement on the app's own page. Without a page the post is only kept, where its player can read
 * it back. The errors are shown as they are.
 */
export const handler = jsonFunction('fb-share', 20_000, async (body, request, env) => {
  const player = await caller(request, env);
  if (!player) throw new Refusal('Влез в профила си, за да споделиш.', 401);
  const userName = oneLine(text(body, 'userName', 100));
  const siteName = oneLine(text(body, 'siteName', 200));
  const [siteId, totalVisits] = [count(body.siteId), count(body.totalVisits)];
  const written =
    body.customMessage === undefined
      ? [
          siteId ? `🏔️ ${userName} посети „${siteName}"!` : `🏆 ${userName}: ${siteName}!`,
          `Посетени национални обекти: ${totalVisits} от 219.`,
          '#Velmora #България',
        ].join('\n')
      : text(body, 'customMessage', 1_500);
  // The phone ends its posts with the address of the app: this word, and none that only begins with it.
  const home = (env.EXPO_PUBLIC_WEB_ADDRESS || 'https://velmora.example').replace(/\/+$/, '');
  const message = written.replace(/\S+/g, (word) => {
    if (word === home) return word;
    if (LINK.test(word)) throw new Refusal('В публикацията не може да има връзки.');
    // Many people are called "ivan.petrov" here, so that is no reason to refuse.
    return word.replace(INNER_STOP, '. ');
  });
  const imageUrl = await ownPicture(env, player, body.imageUrl);
  await limit(request, env, player, 'fb-share', {
    calls: 20,
    minutes: 24 * 60,
    message: 'Достигнат е дневният лимит от 20 публикации. Опитай пак утре.',
  });

  const postId = env.FACEBOOK_PAGE_TOKEN ? await publish(env, message, imageUrl) : null;
  await ask(env, '/rest/v1/shared_posts', {
    body: { user_id: player.id, site_id: siteId, message, image_url: imageUrl, post_id: postId },
  });
  return { success: true };
});
