import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { useReducedMotion } from '@/components/ui/useReducedMotion';
import { type BoosterBonus, sumRewardPoints } from '@/rules/checkinRewards';
import { playSoundEffect } from '@/services/sound/soundEffects';
import { playImpactHaptic } from '@/services/sound/impactHaptic';

import { getNextStage, getSpinDuration, type CountingStage } from '../tables/slot';
import type { SlotReward } from '../types';
import type { SlotDesign } from './SlotColumn';

/** Bundled with the app, so that it also plays without a network. */
const FANFARE: number = require('../../../../assets/audio/slot-reveal.mp3');
const FADE_MS = 400;
/** Between two stages when reduced motion is on. */
const REDUCED_MOTION_PAUSE_MS = 300;

const STAGES: CountingStage[] = ['rows', 'boost', 'total', 'finale'];

export type CountingProgress = ReturnType<typeof useCountingStages>;

/** What the parts of the slot machine show. */
export type SlotPartProps = { boost?: BoosterBonus; tally: CountingProgress; design: SlotDesign };

/** Leads the count from one stage to the next until the player closes it. All XP has been paid before. */
export function useCountingStages(
  rows: readonly SlotReward[],
  boost: BoosterBonus | undefined,
  single: boolean,
  onComplete: () => void,
) {
  const [stage, setStage] = useState<CountingStage>('rows');
  /** True when the reels of all rewards have stopped. */
  const [counted, setCounted] = useState(false);
  const [closing, setClosing] = useState(false);
  const isClosed = useRef(false);

  const still = useReducedMotion();
  const total = sumRewardPoints(rows, boost);

  /** Starts the timer of the next stage and returns it. */
  const endStage = useEffectEvent(() => {
    setCounted(true);
    const { next, pause } = getNextStage(stage, { hasBoost: !!boost, hasTotal: !single && total > 0 });
    return setTimeout(() => setStage(next), still ? REDUCED_MOTION_PAUSE_MS : pause);
  });
  const amounts = {
    rows: rows.map(({ xp }) => xp),
    boost: [boost?.xp ?? 0],
    total: [total],
    finale: [],
  }[stage];
  const spinMs = still ? 0 : getSpinDuration(amounts, single && stage === 'rows');
  useEffect(() => {
    if (stage === 'finale') {
      playSoundEffect(FANFARE);
      playImpactHaptic();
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
    reached: (other: CountingStage) => STAGES.indexOf(stage) >= STAGES.indexOf(other),
    dismiss,
  };
}
