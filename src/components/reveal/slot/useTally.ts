import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { useReducedMotion } from '@/components/ui/useReducedMotion';
import { playOnce } from '@/services/sound/sound';
import { thud } from '@/services/sound/thud';
import { useNTOVisitStore } from '@/stores/useNTOVisitStore';
import { useShopStore } from '@/stores/useShopStore';

import { following, turning, type Stage } from '../tables/slot';
import type { SlotReward } from '../types';

/** Ships with the app: points are counted on mountains, too. */
const FANFARE: number = require('../../../../assets/audio/slot-reveal.mp3');
const FADE = 400;
/** Without movement the stages come one by one all the same, but quickly. */
const STILL_PAUSE = 300;

const multiplierNow = () => useShopStore.getState().getActiveMultiplier();
const order: Stage[] = ['rows', 'total', 'boost', 'finale'];

/** Leads a count from stage to stage, and pays what a booster adds to it once the player closes it. */
export function useTally(rows: readonly SlotReward[], paidBoost: number, onComplete: () => void) {
  const [stage, setStage] = useState<Stage>('rows');
  /** The reels of all rewards stand. */
  const [counted, setCounted] = useState(false);
  const [multiplier, setMultiplier] = useState(1);
  const [closing, setClosing] = useState(false);
  const closed = useRef(false);

  const still = useReducedMotion();

  const base = rows.reduce((sum, { xp }) => sum + xp, 0);
  const total = multiplier > 1 ? Math.round(base * multiplier) : base;

  const rest = useEffectEvent((timers: ReturnType<typeof setTimeout>[]) => {
    setCounted(true);
    const { next, pause } = following(stage, rows.length, multiplierNow() > 1);
    const go = () => {
      // A booster may run out at any moment: then there is nothing to multiply, and the finale comes.
      const now = multiplierNow();
      setMultiplier(now);
      setStage(next === 'boost' && now === 1 ? 'finale' : next);
    };
    timers.push(setTimeout(go, still ? STILL_PAUSE : pause));
  });
  const amounts = rows.map(({ xp }) => xp);
  const lasts = still ? 0 : turning(stage, amounts, stage === 'boost' ? total : base);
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
    const due = total - base - paidBoost;
    if (due > 0) {
      const { addBonusXP } = useNTOVisitStore.getState();
      addBonusXP(due, `Boost x${multiplier}`).catch(() => undefined);
    }
  };

  return {
    base,
    total,
    multiplier,
    counted,
    closing,
    finale: stage === 'finale',
    reached: (one: Stage) => order.indexOf(stage) >= order.indexOf(one),
    dismiss,
  };
}
