import { caller, limit } from '../_shared/backend.ts';
import { jsonFunction, Refusal, text } from '../_shared/http.ts';
import { askModel, hasModel } from '../_shared/model.ts';
import { replyFromPrompt } from './localReply.ts';

export type Turn = { role: 'user' | 'assistant'; content: string };

/** Characters. The prompt of a hero contains the whole story of the hero. */
const MAX_PROMPT_LENGTH = 100_000;
const MAX_TURNS = 12;
const MAX_TURN_LENGTH = 8_000;
/** The phone stops waiting after 25 seconds. */
const MODEL_TIMEOUT_MS = 20_000;

function readTurns(value: unknown): Turn[] {
  const valid =
    Array.isArray(value) &&
    value.length <= MAX_TURNS &&
    value.every(
      (turn) =>
        (turn?.role === 'user' || turn?.role === 'assistant') &&
        typeof turn.content === 'string' &&
        turn.content.length <= MAX_TURN_LENGTH,
    );
  if (!valid) throw new Refusal(`"messages" must hold at most ${MAX_TURNS} turns`);
  return value.map(({ role, content }) => ({ role, content }));
}

/** Answers as the guide or as a hero. Only signed-in players may ask, because the app sends the whole prompt. */
export const handler = jsonFunction('chat', 1_000_000, async (body, request, env) => {
  const player = await caller(request, env);
  if (!player) throw new Refusal('Sign in first', 401);
  const messages = readTurns(body.messages);
  const systemPrompt = text(body, 'systemPrompt', MAX_PROMPT_LENGTH);
  await limit(request, env, player, 'chat', { calls: 60, minutes: 60 });

  if (!hasModel(env)) return { reply: replyFromPrompt(systemPrompt, messages) };
  const reply = await askModel(
    env,
    [{ role: 'system', content: systemPrompt }, ...messages],
    { max_tokens: 700 },
    MODEL_TIMEOUT_MS,
  );
  return { reply: reply.trim() };
});
