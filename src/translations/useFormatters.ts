import { useMemo } from 'react';

import { formatDist, localizeDistance } from '@/rules/distance';
import { formatDecimal, formatInteger } from '@/rules/textFormat';

import { fillPlaceholders } from './fillPlaceholders';
import { useLanguageStore } from './useLanguageStore';

/** Formats numbers, distances and labels for the current language. */
export function useFormatters() {
  const locale = useLanguageStore((state) => state.locale);
  const units = useLanguageStore((state) => state.t.tripPlanner);
  const labelledPattern = useLanguageStore((state) => state.t.common.labelled);
  return useMemo(
    () => ({
      /** "5 240", "5,240", "5.240" */
      formatInteger: (value: number) => formatInteger(value, locale),
      /** "4.5", "4,5" */
      formatDecimal: (value: number) => formatDecimal(value, locale),
      /** "120 m", "1.5 km" */
      formatDistance: (metres: number) => formatDist(metres, units, locale),
      /** A distance of `src/data`, such as "3 км", with translated units. */
      translateDistance: (distance: string) => localizeDistance(distance, units, locale),
      /** The name of a day of the week, with Monday as 0. */
      formatWeekday: (day: number) =>
        new Date(2024, 0, 1 + day).toLocaleDateString(locale, { weekday: 'long' }),
      /** "Sites: 26", "Lieux : 26" */
      formatLabel: (label: string, value: string | number) =>
        fillPlaceholders(labelledPattern, { label, value }),
    }),
    [locale, units, labelledPattern],
  );
}
