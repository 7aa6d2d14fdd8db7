const messageOf = (error: unknown): string => {
  const message: unknown = Object(error).message;
  return typeof message === 'string' ? message : '';
};

/** Words for a failure, by the first part that its message contains. Case counts: these are the backend's own words. */
export function errorText(
  error: unknown,
  words: readonly (readonly [part: string, text: string])[],
  otherwise: string,
): string {
  const message = messageOf(error);
  return words.find(([part]) => message.includes(part))?.[1] ?? otherwise;
}

const CLOSED = [
  ['cancelled', ''],
  ['dismiss', ''],
] as const;

/** Words for a sign-in with Facebook that failed. Whoever has closed its page needs none. */
export const facebookErrorText = (error: unknown, otherwise: string): string =>
  errorText(error, CLOSED, otherwise);
