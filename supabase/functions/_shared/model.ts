import { type Env, RefusalError } from './http.ts';

export type ModelMessage = {
  role: 'system' | 'user' | 'assistant';
  content: string | { type: string; text?: string; image_url?: { url: string } }[];
};

export const hasLanguageModel = (env: Env) => Boolean(env.AI_KEY);

/** Tells the app that the model would refuse the same request again. */
export const createModelRefusal = () => new RefusalError('The model refuses this request', 422);

/** The model answers with these when it cannot or will not read a request, such as one with a broken picture. */
const REFUSALS = [400, 413, 415, 422];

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
  if (REFUSALS.includes(response.status)) {
    const refusal = await response.json().catch(() => undefined);
    // The code also tells of a setting that this model does not know.
    console.error('The model refuses a request:', response.status, refusal?.error?.code);
    throw createModelRefusal();
  }
  if (!response.ok) throw new Error(`the model answered ${response.status}`);
  const { choices } = await response.json();
  return choices?.[0]?.message?.content ?? '';
}
