import { useEffect, useState } from 'react';

import { useBackHandler } from '@/components/ui/useBackHandler';

import { coverScreen } from './celebrate';
import { createAnimation } from './motion/viewAnimation';
import { AnimatedView } from './motion/AnimatedView';
import { OverlayBackground, overlayStyles } from './CelebrationOverlay';
import { GOLD_PALETTE } from './tables/stamp';
import { startAt, timing, valueTrack } from './motion/timeline';
import type { CelebrationBackdropProps } from './types';

/** Another celebration may follow within this time. The screen must not light up before it. */
const DELAY_MS = 200;
const FADE_OUT_MS = 500;
const appearing = createAnimation({ opacity: valueTrack(0, startAt(0, timing(1, 300))) });
const disappearing = createAnimation({ opacity: valueTrack(1, startAt(DELAY_MS, timing(0, FADE_OUT_MS))) });

/** Keeps the screen dark and blocks touches between two celebrations. */
export function CelebrationBackdrop({ visible }: CelebrationBackdropProps) {
  useBackHandler(() => undefined, visible);
  useEffect(() => (visible ? coverScreen() : undefined), [visible]);
  const [isMounted, setMounted] = useState(visible);
  if (visible && !isMounted) setMounted(true);
  useEffect(() => {
    if (visible) return;
    const timer = setTimeout(() => setMounted(false), DELAY_MS + FADE_OUT_MS);
    return () => clearTimeout(timer);
  }, [visible]);
  if (!isMounted) return null;
  return (
    <AnimatedView
      animation={visible ? appearing : disappearing}
      style={[overlayStyles.screen, { pointerEvents: visible ? 'auto' : 'none' }]}
    >
      <OverlayBackground backdrop={GOLD_PALETTE.overlay} hasGlow />
    </AnimatedView>
  );
}
