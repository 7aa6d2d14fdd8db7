/** What the server answered to a function's call that failed; 0 when it was not reached. */
export const statusOf = (error: unknown): number =>
  (error as { context?: Partial<Response> } | undefined)?.context?.status ?? 0;

/** Asked more often than the function allows. */
export const TOO_MANY = 429;
