import { useState } from 'react';

/** Returns a function that throws an error during rendering, so that it reaches the error boundary. */
export function useThrowInRender(): (error: unknown) => void {
  const [failure, setFailure] = useState<{ error: unknown }>();
  if (failure) throw failure.error;
  return (error) => setFailure({ error });
}
