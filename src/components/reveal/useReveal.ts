import { useEffect, useEffectEvent, useState } from 'react';

import { useReducedMotion } from '@/components/ui/useReducedMotion';

type Options = {
  visible: boolean;
  /** Milliseconds until a tap may close it; left out when `finish` says so. */
  doneAfter?: number;
  onDone?: () => void;
  /** What happens beside the pictures, such as sounds: [milliseconds after the start, what]. */
  steps?: [ms: number, step: () => void][];
};

type State = {
  phase: 'hidden' | 'playing' | 'done' | 'closing';
  /** Counts the showings: the key of whatever starts anew with each. */
  showing: number;
  visible: boolean;
};

/** The fade after an accepted tap, and the moment at which the caller hears of it. */
export const FADE = 400;
const CALLBACK = 450;

export type Reveal = ReturnType<typeof useReveal>;

/** Who asked for less movement sees at once how it ends, and need not wait for what does not move. */
export const SOON = 1000;

/** When a celebration shows, when a tap may close it, and that its caller hears of that once. */
export function useReveal({ visible, doneAfter, onDone, steps = [] }: Options) {
  const [state, setState] = useState<State>({ phase: 'hidden', showing: 0, visible: false });
  const { phase, showing } = state;
  const latest = useReducedMotion() ? SOON : Infinity;
  if (visible !== state.visible) {
    // A celebration that began stays until it is closed, whatever `visible` says meanwhile.
    setState(visible ? { phase: 'playing', showing: showing + 1, visible } : { ...state, visible });
  }

  const finish = () => setState((now) => (now.phase === 'playing' ? { ...now, phase: 'done' } : now));
  const finished = useEffectEvent(() => onDone?.());

  useEffect(() => {
    if (phase !== 'playing' || doneAfter === undefined) return;
    const timer = setTimeout(finish, Math.min(doneAfter, latest));
    return () => clearTimeout(timer);
  }, [phase, showing, doneAfter, latest]);

  const start = useEffectEvent(() => steps.map(([ms, step]) => setTimeout(step, Math.min(ms, latest))));
  useEffect(() => {
    if (!showing) return;
    const timers = start();
    return () => timers.forEach(clearTimeout);
  }, [showing]);

  useEffect(() => {
    if (phase !== 'closing') return;
    const timer = setTimeout(() => {
      setState((now) => ({ ...now, phase: 'hidden' }));
      finished();
    }, CALLBACK);
    return () => clearTimeout(timer);
  }, [phase, showing]);

  return {
    showing,
    shown: phase !== 'hidden',
    done: phase === 'done' || phase === 'closing',
    closing: phase === 'closing',
    finish,
    /** The tap. Two quick ones close it once. */
    close: () => setState((now) => (now.phase === 'done' ? { ...now, phase: 'closing' } : now)),
  };
}
