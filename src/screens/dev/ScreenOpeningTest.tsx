import { router, useNavigation, type Href } from 'expo-router';
import { useEffect, useEffectEvent, useState } from 'react';

import { usePauseCelebrations } from '@/components/reveal/usePauseCelebrations';
import { useIsStillFocused } from '@/components/shell/useIsStillFocused';
import { SectionTitle } from '@/components/ui/SectionTitle';
import { Text } from '@/components/ui/Text';
import {
  clearAllMetrics,
  getAllMetrics,
  rateMetric,
  type ScreenMetric,
  markScreenPress,
} from '@/services/performance';
import { colors } from '@/theme';

import { MetricTiles } from './MetricValues';
import { PerfReport } from './PerfReport';
import { MeasurementProgress } from './MeasurementProgress';
import { TestButton } from './TestButton';

/** The routes of the measured screens, by the names that the screens give to `usePerformanceMonitor`. */
const PERF_SHORTCUT_SCREENS: Readonly<Record<string, Href>> = {
  Home: '/(tabs)/home',
  Map: '/(tabs)/map',
  Heroes: '/(tabs)/heroes',
  Chat: '/(tabs)/chat',
  Missions: '/(tabs)/missions',
  Artifacts: '/(tabs)/artifacts',
  AR: '/ar-view',
  Badges: '/(tabs)/badges',
  Profile: '/(tabs)/profile',
  Rewards: '/(tabs)/rewards',
  Myths: '/(tabs)/myths',
  Poetry: '/(tabs)/poetry',
  Cards: '/(tabs)/cards',
  Leaderboard: '/(tabs)/leaderboard',
  Settings: '/(tabs)/settings',
  Shop: '/(tabs)/shop',
};
const NAMES = Object.keys(PERF_SHORTCUT_SCREENS);
/** Without "AR", because "Artifacts" and "Rewards" open the same gallery. */
const AUTO_SCAN_SCREENS = NAMES.filter((name) => name !== 'AR');

function open(name: string): void {
  markScreenPress(name);
  router.push(PERF_SHORTCUT_SCREENS[name]!);
}

const SHOWN_MS = 3000;
const PAUSE_MS = 1000;

/** Unmounts all other tabs, so that opening one measures its first render. */
function useResetOtherTabs(): () => void {
  const navigation = useNavigation();
  return () =>
    navigation.dispatch((state) => {
      const currentRoute = state.routes[state.index]!;
      const routes = state.routes.map((route) => (route === currentRoute ? route : { name: route.name }));
      const history = [{ type: 'route', key: currentRoute.key }];
      return { type: 'RESET', target: state.key, payload: { ...state, routes, history } };
    });
}

/** Measures how long screens take to open: one by one, or all in turn. */
export function ScreenOpeningTest() {
  const [metrics, setMetrics] = useState<readonly ScreenMetric[]>([]);
  const [isOpen, setOpen] = useState(false);
  const [step, setStep] = useState(-1);
  const isScanning = step >= 0;
  const isPageFocused = useIsStillFocused();
  const resetOtherTabs = useResetOtherTabs();
  // A celebration would cover the screens that are measured next.
  usePauseCelebrations(isScanning);

  const refresh = () => setMetrics(getAllMetrics());
  const clearMetrics = () => {
    clearAllMetrics();
    resetOtherTabs();
  };
  const openReport = () => {
    refresh();
    setOpen(true);
  };

  const scanNext = useEffectEvent(() => {
    if (step + 1 < AUTO_SCAN_SCREENS.length) return setStep(step + 1);
    setStep(-1);
    openReport();
  });
  const returnToPage = useEffectEvent(() => {
    if (!isPageFocused()) router.back();
  });
  useEffect(() => {
    if (step < 0) return;
    open(AUTO_SCAN_SCREENS[step]!);
    const timers = [setTimeout(returnToPage, SHOWN_MS), setTimeout(scanNext, SHOWN_MS + PAUSE_MS)];
    return () => timers.forEach(clearTimeout);
  }, [step]);

  const start = () => {
    clearMetrics();
    setStep(0);
  };

  return (
    <>
      <SectionTitle title="Performance Monitor" />
      <TestButton icon="timer" label="Покажи метрики за лаг" onPress={openReport} testID="show-metrics" />
      {isScanning ? (
        <MeasurementProgress
          text={`${AUTO_SCAN_SCREENS[step]} (${step + 1}/${AUTO_SCAN_SCREENS.length})`}
          onStop={() => setStep(-1)}
        />
      ) : (
        <TestButton icon="play-circle" label="▶ Авто-скан (всички страници)" onPress={start} testID="scan" />
      )}
      <Text variant="sub" color={colors.text2}>
        Авто-скан отваря всяка страница за 3 сек. и събира метрики
      </Text>
      <MetricTiles
        names={NAMES}
        valueOf={(name) => {
          const metric = metrics.find(({ screenName }) => screenName === name);
          return (
            metric && {
              value: `${metric.mountTimeMs}ms`,
              rating: rateMetric('mountTimeMs', metric.mountTimeMs),
            }
          );
        }}
        onPress={open}
        disabled={isScanning}
        testID="open"
      />
      {isOpen && (
        <PerfReport
          metrics={metrics}
          screens={NAMES}
          onRefresh={refresh}
          onClear={() => {
            clearMetrics();
            refresh();
          }}
          onClose={() => setOpen(false)}
        />
      )}
    </>
  );
}
