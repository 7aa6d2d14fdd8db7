import { withTimeout } from '@/services/tasks';

import { backend } from './backend';

/** A message as the backend takes it. */
export interface ChatTurn {
  role: 'user' | 'assistant';
  content: string;
}

/** On one bar of signal the phone's own words are better than more waiting. */
const PATIENCE = 25_000;

/** Asks whoever the prompt makes of the model. Rejects when there is no answer, or an empty one. */
export async function sendChatMessage(messages: readonly ChatTurn[], systemPrompt: string): Promise<string> {
  const ask = async () => {
    const supabase = await backend();
    return supabase.functions.invoke<{ reply?: string }>('chat', { body: { messages, systemPrompt } });
  };
  const { data, error } = await withTimeout(PATIENCE, ask());
  if (error) throw error;
  const reply = data?.reply?.trim();
  if (!reply) throw new Error('the chat had nothing to say');
  return reply;
}
