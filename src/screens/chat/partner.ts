import type { QuickAction } from '@/rules/guide/chips';
import type { Reply } from '@/rules/guide/voice';
import type { ChatTurn } from '@/services/server/chat';
import type { MediaImage } from '@/services/media';

/** Somebody to talk to: the guide, or a hero. */
export interface Partner {
  name: string;
  /** Under the name. */
  line: string;
  portrait?: MediaImage;
  /** What is seen from the window. */
  view?: MediaImage;
  postmark?: MediaImage;
  hint: string;
  thinking: string;
  welcome: string;
  chips: readonly QuickAction[];
  /**
   * Answers a question, or does what a chip asks for. `talk` is all that was said, with the question at its end.
   * Always comes to something, also without a network; nothing when there is nothing to say.
   */
  answer(query: string, talk: readonly Said[]): Promise<Reply | undefined>;
}

export interface Said extends Reply {
  readonly role: ChatTurn['role'];
}

export const turnsOf = (talk: readonly Said[], most: number): ChatTurn[] =>
  talk.slice(-most).map(({ role, content }) => ({ role, content }));

/** Whose tales the talk has heard. */
export const talesIn = (talk: readonly Said[]): NonNullable<Reply['tale']>[] =>
  talk.flatMap(({ tale }) => tale ?? []);
