import type { Env } from './http.ts';

export type Message = {
  role: 'system' | 'user' | 'assistant';
  content: string | { type: string; text?: string; image_url?: { url: string } }[];
};

export const hasModel = (env: Env) => Boolean(env.AI_KEY);

/** Asks a language model. Any service that speaks OpenAI's chat format will do. */
export async function askModel(
  env: Env,
  messages: Message[],
  options: Record<string, unknown> = {},
  patience = 40_000,
): Promise<string> {
  const answer = await fetch(`${env.AI_URL || 'https://api.openai.com/v1'}/chat/completions`, {
    method: 'POST',
    headers: { authorization: `Bearer ${env.AI_KEY}`, 'content-type': 'application/json' },
    body: JSON.stringify({ model: env.AI_MODEL || 'gpt-4o-mini', messages, ...options }),
    signal: AbortSignal.timeout(patience),
  });
  if (!answer.ok) throw new Error(`the model answered ${answer.status}`);
  const { choices } = await answer.json();
  return choices?.[0]?.message?.content ?? '';
}
