import { createElement, type ComponentType, type ReactElement } from 'react';
import { create } from 'zustand';

import { addPlayerResetListener } from '@/stores/player/playerData';

/** The props that the queue sets itself. */
type QueueProps = { visible?: boolean; onComplete?: () => void; onClose?: () => void };

interface QueuedCelebration {
  id: number;
  component: unknown;
  isFirst: boolean;
  show: (end: () => void) => ReactElement;
}

interface CelebrationQueue {
  now: QueuedCelebration | null;
  waiting: readonly QueuedCelebration[];
  /** How many screens keep the queue waiting. */
  holds: number;
  /** How many dark backgrounds of celebrations cover the screen. */
  covers: number;
}

const PAUSE_MS = 500;

export const useCelebrationQueue = create<CelebrationQueue>()(() => ({
  now: null,
  waiting: [],
  holds: 0,
  covers: 0,
}));

const { getState, setState } = useCelebrationQueue;
let pauseTimer: ReturnType<typeof setTimeout> | undefined;
let lastId = 0;

function showNext(): void {
  const { now, waiting, holds } = getState();
  const [next, ...rest] = waiting;
  if (next && !now && !holds && !pauseTimer) setState({ now: next, waiting: rest });
}

/**
 * Shows a celebration above all screens as soon as the one before it is closed:
 *
 *     celebrate(ArtifactReveal, { artifactName, artifactImage, rarity });
 *
 * With `isFirst` it goes to the front of the queue, and replaces a waiting one of the same component.
 */
export function celebrate<Props extends object>(
  component: ComponentType<Props>,
  props: Omit<Props, keyof QueueProps>,
  { isFirst = false } = {},
): void {
  const show = (end: () => void) => {
    const queueProps: QueueProps = { visible: true, onComplete: end, onClose: end };
    return createElement(component, { ...props, ...queueProps } as Props & QueueProps);
  };
  const added: QueuedCelebration = { id: ++lastId, component, isFirst, show };
  const { waiting } = getState();
  const others = waiting.filter((other) => !(isFirst && other.isFirst && other.component === component));
  setState({ waiting: isFirst ? [added, ...others] : [...others, added] });
  showNext();
}

export function endCelebration(id: number): void {
  if (getState().now?.id !== id) return;
  setState({ now: null });
  pauseTimer = setTimeout(() => {
    pauseTimer = undefined;
    showNext();
  }, PAUSE_MS);
}

/** Keeps all celebrations waiting until the returned function is called. */
export function pauseCelebrations(): () => void {
  setState(({ holds }) => ({ holds: holds + 1 }));
  return () => {
    setState(({ holds }) => ({ holds: holds - 1 }));
    showNext();
  };
}

/** Hides what lies above the page, such as the offline banner, until the returned function is called. */
export function coverScreen(): () => void {
  setState(({ covers }) => ({ covers: covers + 1 }));
  return () => setState(({ covers }) => ({ covers: covers - 1 }));
}

/** Removes all celebrations without calling their `onComplete` or `onClose`. */
export const clearCelebrations = (): void => setState({ now: null, waiting: [] });

// The next player of this phone must not see what the last one has won.
addPlayerResetListener(clearCelebrations);
