import { createElement, type ComponentType, type ReactElement } from 'react';
import { create } from 'zustand';

import { onPlayerLeaves } from '@/stores/player/playerData';

/** What the stage itself says to a celebration. */
type Cue = { visible?: boolean; onComplete?: () => void; onClose?: () => void };

interface Turn {
  id: number;
  celebration: unknown;
  isFirst: boolean;
  show: (end: () => void) => ReactElement;
}

interface StageState {
  now: Turn | null;
  waiting: readonly Turn[];
  /** How many pages celebrate something of their own, or are none to burst into: the others wait. */
  holds: number;
}

const BETWEEN = 500;

export const useStage = create<StageState>()(() => ({ now: null, waiting: [], holds: 0 }));

const { getState, setState } = useStage;
let pause: ReturnType<typeof setTimeout> | undefined;
let count = 0;

function goOn(): void {
  const { now, waiting, holds } = getState();
  const [next, ...rest] = waiting;
  if (next && !now && !holds && !pause) setState({ now: next, waiting: rest });
}

/**
 * Celebrates something above everything else, as soon as what is on the stage has finished:
 *
 *     celebrate(ArtifactReveal, { artifactName, artifactImage, rarity });
 *
 * `isFirst` goes before all that wait, and in place of another one of its kind.
 */
export function celebrate<Props extends object>(
  celebration: ComponentType<Props>,
  prize: Omit<Props, keyof Cue>,
  { isFirst = false } = {},
): void {
  const show = (end: () => void) => {
    const cue: Cue = { visible: true, onComplete: end, onClose: end };
    return createElement(celebration, { ...prize, ...cue } as Props & Cue);
  };
  const turn: Turn = { id: ++count, celebration, isFirst, show };
  const { waiting } = getState();
  const others = waiting.filter((one) => !(isFirst && one.isFirst && one.celebration === celebration));
  setState({ waiting: isFirst ? [turn, ...others] : [...others, turn] });
  goOn();
}

/** The one on the stage has been closed. */
export function endTurn(id: number): void {
  if (getState().now?.id !== id) return;
  setState({ now: null });
  pause = setTimeout(() => {
    pause = undefined;
    goOn();
  }, BETWEEN);
}

/** Until the returned function is called, nobody else celebrates. */
export function takeStage(): () => void {
  setState(({ holds }) => ({ holds: holds + 1 }));
  return () => {
    setState(({ holds }) => ({ holds: holds - 1 }));
    goOn();
  };
}

/** Whatever shows or waits is gone, without its end being told. */
export const clearStage = (): void => setState({ now: null, waiting: [] });

// What one player won is not celebrated for the next.
onPlayerLeaves(clearStage);
