/** The HTTP status of a failed Edge Function call, or 0 when the server was not reached. */
export const getFunctionErrorStatus = (error: unknown): number =>
  (error as { context?: Partial<Response> } | undefined)?.context?.status ?? 0;

export const TOO_MANY_REQUESTS = 429;
