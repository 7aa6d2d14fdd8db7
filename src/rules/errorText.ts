const getMessage = (error: unknown): string => {
  const message: unknown = Object(error).message;
  return typeof message === 'string' ? message : '';
};

/**
 * Finds the text for an error: the first one whose `part` is contained in the error's message. The search is
 * case-sensitive, because the backend's messages are fixed.
 */
export function getErrorText(
  error: unknown,
  words: readonly (readonly [part: string, text: string])[],
  otherwise: string,
): string {
  const message = getMessage(error);
  return words.find(([part]) => message.includes(part))?.[1] ?? otherwise;
}

/** The user closed the sign-in page, so no message is shown. */
const CANCELLED = [
  ['cancelled', ''],
  ['dismiss', ''],
] as const;

export const getFacebookErrorText = (error: unknown, otherwise: string): string =>
  getErrorText(error, CANCELLED, otherwise);
