import { useState } from 'react';

/** Takes an error from where no error boundary would hear of it, and throws it while drawing. */
export function useThrow(): (error: unknown) => void {
  const [thrown, setThrown] = useState<{ error: unknown }>();
  if (thrown) throw thrown.error;
  return (error) => setThrown({ error });
}
