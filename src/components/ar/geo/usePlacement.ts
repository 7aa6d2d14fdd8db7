import { useEffect, useRef, useState } from 'react';

import { type Earth, place, type Point } from '@/rules/placement';
import { useLanguageStore } from '@/translations/useLanguageStore';

import type { GeoARProps } from './GeoARNavigator.types';

const START_MS = 2000;

const wait = (milliseconds: number) => new Promise<void>((done) => setTimeout(done, milliseconds));

/** Finds the place of a model, once, after the phone has begun to follow its own movements. */
export function usePlacement(earth: Earth, { onTrackingReady, onError, ...target }: GeoARProps) {
  const t = useLanguageStore((state) => state.t.ar);
  const [isTracking, setTracking] = useState(false);
  const [position, setPosition] = useState<Point>();
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const here = useRef(true);
  useEffect(() => {
    here.current = true;
    return () => {
      here.current = false;
      clearTimeout(timer.current);
    };
  }, []);

  const start = async () => {
    const placed = await place(earth, target, wait);
    if (!here.current) return;
    setPosition(placed.position);
    if (placed.isGuess) onError?.(t.roughly);
  };
  const track = () => {
    if (timer.current !== undefined) return;
    timer.current = setTimeout(() => void start(), START_MS);
    setTracking(true);
    onTrackingReady?.();
  };
  return { position, status: isTracking ? t.searching : t.starting, track };
}
