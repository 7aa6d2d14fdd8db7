import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { useReducedMotion } from '@/components/ui/useReducedMotion';
import { type Boost, pointsOf } from '@/rules/checkinRewards';
import { playOnce } from '@/services/sound/sound';
import { thud } from '@/services/sound/thud';

import { following, turning, type Stage } from '../tables/slot';
import type { SlotReward } from '../types';
import type { SlotDesign } from './SlotColumn';

/** Bundled with the app, so that it also plays without a network. */
const FANFARE: number = require('../../../../assets/audio/slot-reveal.mp3');
const FADE_MS = 400;
/** Between two stages when reduced motion is on. */
const REDUCED_MOTION_PAUSE_MS = 300;

const STAGES: Stage[] = ['rows', 'boost', 'total', 'finale'];

export type Tally = ReturnType<typeof useTally>;

/** What the parts of the slot machine show. */
export type CountProps = { boost?: Boost; tally: Tally; design: SlotDesign };

/** Leads the count from one stage to the next until the player closes it. All XP has been paid before. */
export function useTally(
  rows: readonly SlotReward[],
  boost: Boost | undefined,
  single: boolean,
  onComplete: () => void,
) {
  const [stage, setStage] = useState<Stage>('rows');
  /** True when the reels of all rewards have stopped. */
  const [counted, setCounted] = useState(false);
  const [closing, setClosing] = useState(false);
  const isClosed = useRef(false);

  const still = useReducedMotion();
  const total = pointsOf(rows, boost);

  /** Starts the timer of the next stage and returns it. */
  const endStage = useEffectEvent(() => {
    setCounted(true);
    const { next, pause } = following(stage, { hasBoost: !!boost, hasTotal: !single && total > 0 });
    return setTimeout(() => setStage(next), still ? REDUCED_MOTION_PAUSE_MS : pause);
  });
  const amounts = {
    rows: rows.map(({ xp }) => xp),
    boost: [boost?.xp ?? 0],
    total: [total],
    finale: [],
  }[stage];
  const spinMs = still ? 0 : turning(amounts, single && stage === 'rows');
  useEffect(() => {
    if (stage === 'finale') {
      playOnce(FANFARE);
      thud();
      return;
    }
    let timer = setTimeout(() => {
      timer = endStage();
    }, spinMs);
    return () => clearTimeout(timer);
  }, [stage, spinMs]);

  const complete = useEffectEvent(onComplete);
  useEffect(() => {
    if (!closing) return;
    const timer = setTimeout(() => complete(), FADE_MS);
    return () => clearTimeout(timer);
  }, [closing]);

  const dismiss = () => {
    if (stage !== 'finale' || isClosed.current) return;
    isClosed.current = true;
    setClosing(true);
  };

  return {
    total,
    counted,
    closing,
    finale: stage === 'finale',
    reached: (other: Stage) => STAGES.indexOf(stage) >= STAGES.indexOf(other),
    dismiss,
  };
}
