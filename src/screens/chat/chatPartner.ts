import type { QuickAction } from '@/rules/guide/quickActions';
import type { Reply } from '@/rules/guide/guideVoice';
import type { ChatTurn } from '@/services/server/chat';
import type { MediaImage } from '@/services/media';

/** Somebody to talk to: the guide, or a hero. */
export interface ChatPartner {
  name: string;
  /** Under the name. */
  subtitle: string;
  portrait?: MediaImage;
  /** What is seen from the window. */
  backgroundImage?: MediaImage;
  postmark?: MediaImage;
  placeholder: string;
  typingText: string;
  welcome: string;
  chips: readonly QuickAction[];
  /**
   * Answers a question, or does what a chip asks for. `talk` is all that was said, with the question at its end.
   * Always comes to something, also without a network; nothing when there is nothing to say.
   */
  answer(query: string, talk: readonly ChatMessage[]): Promise<Reply | undefined>;
}

export interface ChatMessage extends Reply {
  readonly role: ChatTurn['role'];
}

export const toChatTurns = (talk: readonly ChatMessage[], most: number): ChatTurn[] =>
  talk.slice(-most).map(({ role, content }) => ({ role, content }));

/** Whose tales the talk has heard. */
export const getToldStories = (talk: readonly ChatMessage[]): NonNullable<Reply['storySubject']>[] =>
  talk.flatMap(({ storySubject }) => storySubject ?? []);
