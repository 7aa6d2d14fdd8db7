/**
 * How long an answer may take, by what is asked. On one bar of signal some never come, and the phone itself would
 * wait for ever. Pictures on their way up and answers that are thought over get the longest.
 */
const PATIENCE = [
  ['/auth/v1/logout', 4_000],
  ['/auth/v1/', 15_000],
  ['/rest/v1/', 15_000],
  ['', 60_000],
] as const;

export const patientFetch: typeof fetch = async (input, init) => {
  const address = typeof input === 'string' ? input : input instanceof URL ? input.href : input.url;
  const [, patience] = PATIENCE.find(([part]) => address.includes(part))!;
  const stop = new AbortController();
  const asked = init?.signal;
  const stopToo = () => stop.abort();
  asked?.addEventListener('abort', stopToo);
  let late = false;
  const timer = setTimeout(() => {
    late = true;
    stop.abort();
  }, patience);
  try {
    if (asked?.aborted) stop.abort();
    const answer = await fetch(input, { ...init, signal: stop.signal });
    // Its end may stay away as well as its beginning.
    const text = await answer.text();
    const { status, statusText, headers } = answer;
    return new Response(text || null, { status, statusText, headers });
  } catch (error) {
    // The account screens know a time-out by this word.
    throw late ? new Error('timeout') : error;
  } finally {
    clearTimeout(timer);
    asked?.removeEventListener('abort', stopToo);
  }
};
