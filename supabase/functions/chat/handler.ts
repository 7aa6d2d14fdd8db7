import { caller, limit } from '../_shared/backend.ts';
import { jsonFunction, Refusal, text } from '../_shared/http.ts';
import { askModel, hasModel } from '../_shared/model.ts';
import { replyFromPrompt } from './localReply.ts';

export type Turn = { role: 'user' | 'assistant'; content: string };

/** A hero's prompt carries all that is known about the hero. */
const MAX_PROMPT = 100_000;
const MAX_TURNS = 12;
const MAX_TURN = 8_000;
/** The phone waits for 25 seconds. What comes later is paid for and read by nobody. */
const PATIENCE = 20_000;

function turns(value: unknown): Turn[] {
  const valid =
    Array.isArray(value) &&
    value.length <= MAX_TURNS &&
    value.every(
      (turn) =>
        (turn?.role === 'user' || turn?.role === 'assistant') &&
        typeof turn.content === 'string' &&
        turn.content.length <= MAX_TURN,
    );
  if (!valid) throw new Refusal(`"messages" must hold at most ${MAX_TURNS} turns`);
  return value.map(({ role, content }) => ({ role, content }));
}

/** The guide and the heroes. The app writes the prompt; so only signed-in players may use the model. */
export const handler = jsonFunction('chat', 1_000_000, async (body, request, env) => {
  const player = await caller(request, env);
  if (!player) throw new Refusal('Sign in first', 401);
  const messages = turns(body.messages);
  const systemPrompt = text(body, 'systemPrompt', MAX_PROMPT);
  await limit(request, env, player, 'chat', { calls: 60, minutes: 60 });

  if (!hasModel(env)) return { reply: replyFromPrompt(systemPrompt, messages) };
  const reply = await askModel(
    env,
    [{ role: 'system', content: systemPrompt }, ...messages],
    { max_tokens: 700 },
    PATIENCE,
  );
  return { reply: reply.trim() };
});
