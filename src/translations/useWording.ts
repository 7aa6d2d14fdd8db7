import { useMemo } from 'react';

import { formatDist, inUnits } from '@/rules/distance';
import { decimal, grouped } from '@/rules/wording';

import { fill } from './fill';
import { useLanguageStore } from './useLanguageStore';

/** Formats numbers, distances and labels for the current language. */
export function useWording() {
  const locale = useLanguageStore((state) => state.locale);
  const units = useLanguageStore((state) => state.t.tripPlanner);
  const labelledPattern = useLanguageStore((state) => state.t.common.labelled);
  return useMemo(
    () => ({
      /** "5 240", "5,240", "5.240" */
      grouped: (value: number) => grouped(value, locale),
      /** "4.5", "4,5" */
      decimal: (value: number) => decimal(value, locale),
      /** "120 m", "1.5 km" */
      distance: (metres: number) => formatDist(metres, units, locale),
      /** A distance of `src/data`, such as "3 км", with translated units. */
      written: (distance: string) => inUnits(distance, units, locale),
      /** "Sites: 26", "Lieux : 26" */
      labelled: (label: string, value: string | number) => fill(labelledPattern, { label, value }),
    }),
    [locale, units, labelledPattern],
  );
}
