import { useRef, useState } from 'react';
import type { ScrollView } from 'react-native';

/**
 * What a form sends off. Each kind of attempt is busy on its own; what went wrong stays to be read until the next one
 * begins.
 */
export function useAttempts<Kind extends string>() {
  const [busy, setBusy] = useState<Partial<Record<Kind, boolean>>>({});
  const [error, setText] = useState('');
  const scroller = useRef<ScrollView>(null);

  /** The words stand above the form, which the keyboard may have pushed out of sight. */
  function setError(text: string) {
    setText(text);
    if (text) scroller.current?.scrollTo({ y: 0 });
  }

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

  return { busy, error, setError, attempt, scroller };
}
