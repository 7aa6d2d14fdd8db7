import type { Env } from './http.ts';

export type ModelMessage = {
  role: 'system' | 'user' | 'assistant';
  content: string | { type: string; text?: string; image_url?: { url: string } }[];
};

export const hasLanguageModel = (env: Env) => Boolean(env.AI_KEY);

/** Asks a language model, by any service with an API like OpenAI's. */
export async function askLanguageModel(
  env: Env,
  messages: ModelMessage[],
  options: Record<string, unknown> = {},
  timeoutMs = 40_000,
): Promise<string> {
  const response = await fetch(`${env.AI_URL || 'https://api.openai.com/v1'}/chat/completions`, {
    method: 'POST',
    headers: { authorization: `Bearer ${env.AI_KEY}`, 'content-type': 'application/json' },
    body: JSON.stringify({ model: env.AI_MODEL || 'gpt-4o-mini', messages, ...options }),
    signal: AbortSignal.timeout(timeoutMs),
  });
  if (!response.ok) throw new Error(`the model answered ${response.status}`);
  const { choices } = await response.json();
  return choices?.[0]?.message?.content ?? '';
}
