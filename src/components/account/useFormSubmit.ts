import { useRef, useState } from 'react';
import type { ScrollView } from 'react-native';

/**
 * The state of a form with several ways to submit it, such as by email or Facebook. Each kind of attempt has its own
 * `busy` flag. The error message stays until the next attempt begins.
 */
export function useFormSubmit<Kind extends string>() {
  const [busy, setBusy] = useState<Partial<Record<Kind, boolean>>>({});
  const [error, setErrorText] = useState('');
  const scrollRef = useRef<ScrollView>(null);

  function setError(text: string) {
    setErrorText(text);
    // The message is above the form, which may have scrolled away for the keyboard.
    if (text) scrollRef.current?.scrollTo({ y: 0 });
  }

  async function submit(kind: Kind, request: () => Promise<void>, getMessage: (error: unknown) => string) {
    setError('');
    setBusy((current) => ({ ...current, [kind]: true }));
    try {
      await request();
    } catch (failure) {
      setError(getMessage(failure));
    } finally {
      setBusy((current) => ({ ...current, [kind]: false }));
    }
  }

  return { busy, error, setError, submit, scrollRef };
}
