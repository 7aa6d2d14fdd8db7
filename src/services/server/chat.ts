import { withTimeout } from '@/services/tasks';

import { getBackendClient } from './backend';

export interface ChatTurn {
  role: 'user' | 'assistant';
  content: string;
}

/** After this time the app answers by itself. */
const CHAT_TIMEOUT_MS = 25_000;

/** Rejects when the reply is missing or empty. */
export async function sendChatMessage(messages: readonly ChatTurn[], systemPrompt: string): Promise<string> {
  const invokeChat = async () => {
    const supabase = await getBackendClient();
    return supabase.functions.invoke<{ reply?: string }>('chat', { body: { messages, systemPrompt } });
  };
  const { data, error } = await withTimeout(CHAT_TIMEOUT_MS, invokeChat());
  if (error) throw error;
  const reply = data?.reply?.trim();
  if (!reply) throw new Error('the chat had nothing to say');
  return reply;
}
