import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { useReducedMotion } from '@/components/ui/useReducedMotion';
import { type Boost, pointsOf } from '@/rules/checkinRewards';
import { playOnce } from '@/services/sound/sound';
import { thud } from '@/services/sound/thud';

import { following, turning, type Stage } from '../tables/slot';
import type { SlotReward } from '../types';
import type { SlotDesign } from './SlotColumn';

/** Ships with the app: points are counted on mountains, too. */
const FANFARE: number = require('../../../../assets/audio/slot-reveal.mp3');
const FADE = 400;
/** Without movement the stages come one by one all the same, but quickly. */
const STILL_PAUSE = 300;

const order: Stage[] = ['rows', 'boost', 'total', 'finale'];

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
  /** The reels of all rewards stand. */
  const [counted, setCounted] = useState(false);
  const [closing, setClosing] = useState(false);
  const closed = useRef(false);

  const still = useReducedMotion();
  const total = pointsOf(rows, boost);

  const rest = useEffectEvent((timers: ReturnType<typeof setTimeout>[]) => {
    setCounted(true);
    const { next, pause } = following(stage, { boosted: !!boost, summed: !single && total > 0 });
    timers.push(setTimeout(() => setStage(next), still ? STILL_PAUSE : pause));
  });
  const amounts = {
    rows: rows.map(({ xp }) => xp),
    boost: [boost?.xp ?? 0],
    total: [total],
    finale: [],
  }[stage];
  const lasts = still ? 0 : turning(amounts, single && stage === 'rows');
  useEffect(() => {
    if (stage === 'finale') {
      playOnce(FANFARE);
      thud();
      return;
    }
    const timers: ReturnType<typeof setTimeout>[] = [];
    timers.push(setTimeout(() => rest(timers), lasts));
    return () => timers.forEach(clearTimeout);
  }, [stage, lasts]);

  const done = useEffectEvent(onComplete);
  useEffect(() => {
    if (!closing) return;
    const timer = setTimeout(() => done(), FADE);
    return () => clearTimeout(timer);
  }, [closing]);

  const dismiss = () => {
    if (stage !== 'finale' || closed.current) return;
    closed.current = true;
    setClosing(true);
  };

  return {
    total,
    counted,
    closing,
    finale: stage === 'finale',
    reached: (one: Stage) => order.indexOf(stage) >= order.indexOf(one),
    dismiss,
  };
}
