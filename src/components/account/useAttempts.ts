import { useState } from 'react';

/**
 * What a form sends off. Each kind of attempt is busy on its own; what went wrong stays to be read until the next one
 * begins.
 */
export function useAttempts<Kind extends string>() {
  const [busy, setBusy] = useState<Partial<Record<Kind, boolean>>>({});
  const [error, setError] = useState('');

  async function attempt(kind: Kind, work: () => Promise<void>, wordsFor: (error: unknown) => string) {
    setError('');
    setBusy((now) => ({ ...now, [kind]: true }));
    try {
      await work();
    } catch (failure) {
      setError(wordsFor(failure));
    } finally {
      setBusy((now) => ({ ...now, [kind]: false }));
    }
  }

  return { busy, error, setError, attempt };
}
