import { useEffect, useEffectEvent, useState } from 'react';

import { useReducedMotion } from '@/components/ui/useReducedMotion';

type Options = {
  visible: boolean;
  /** Milliseconds until a tap can close it. Without them, the caller calls `finish`. */
  doneAfter?: number;
  onDone?: () => void;
  /** Functions to call at certain times after the start, for example to play sounds. */
  steps?: [ms: number, step: () => void][];
};

type State = {
  phase: 'hidden' | 'playing' | 'done' | 'closing';
  /** Counts how often it has been shown. Used as a key, it restarts everything inside. */
  showing: number;
  visible: boolean;
};

/** Milliseconds of the fade after the tap that closes a celebration. */
export const FADE_OUT_MS = 400;
/** Milliseconds from that tap to the callback. */
const CALLBACK_DELAY = 450;

export type CelebrationState = ReturnType<typeof useCelebrationState>;

/** Milliseconds after which a celebration can be closed when reduced motion is on. */
export const REDUCED_MOTION_DURATION_MS = 1000;

/** Controls when a celebration is visible, when a tap can close it, and when its callback is called. */
export function useCelebrationState({ visible, doneAfter, onDone, steps = [] }: Options) {
  const [state, setState] = useState<State>({ phase: 'hidden', showing: 0, visible: false });
  const { phase, showing } = state;
  const maxDelay = useReducedMotion() ? REDUCED_MOTION_DURATION_MS : Infinity;
  if (visible !== state.visible) {
    // Once it has begun, only the player can close it.
    setState(visible ? { phase: 'playing', showing: showing + 1, visible } : { ...state, visible });
  }

  const finish = () =>
    setState((current) => (current.phase === 'playing' ? { ...current, phase: 'done' } : current));
  const callOnDone = useEffectEvent(() => onDone?.());

  useEffect(() => {
    if (phase !== 'playing' || doneAfter === undefined) return;
    const timer = setTimeout(finish, Math.min(doneAfter, maxDelay));
    return () => clearTimeout(timer);
  }, [phase, showing, doneAfter, maxDelay]);

  const startSteps = useEffectEvent(() =>
    steps.map(([ms, step]) => setTimeout(step, Math.min(ms, maxDelay))),
  );
  useEffect(() => {
    if (!showing) return;
    const timers = startSteps();
    return () => timers.forEach(clearTimeout);
  }, [showing]);

  useEffect(() => {
    if (phase !== 'closing') return;
    const timer = setTimeout(() => {
      setState((current) => ({ ...current, phase: 'hidden' }));
      callOnDone();
    }, CALLBACK_DELAY);
    return () => clearTimeout(timer);
  }, [phase, showing]);

  return {
    showing,
    shown: phase !== 'hidden',
    done: phase === 'done' || phase === 'closing',
    closing: phase === 'closing',
    finish,
    /** Does nothing before the celebration is done, or when it is already closing. */
    close: () =>
      setState((current) => (current.phase === 'done' ? { ...current, phase: 'closing' } : current)),
  };
}
