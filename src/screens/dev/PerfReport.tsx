import { ScrollView, StyleSheet, View } from 'react-native';

import { Button } from '@/components/ui/Button';
import { BottomSheet } from '@/components/ui/Dialog';
import { IconButton } from '@/components/ui/IconButton';
import { Text } from '@/components/ui/Text';
import { rateMetric, type ScreenMetric } from '@/services/performance';
import { colors, space } from '@/theme';

import { type LabelledMetric, MetricValues, MetricCard } from './MetricValues';

type Props = {
  metrics: readonly ScreenMetric[];
  /** The names of all screens that report. */
  screens: readonly string[];
  onRefresh: () => void;
  onClear: () => void;
  onClose: () => void;
};

/** Measured screens, slowest first, then the names of those without a measurement. */
export function PerfReport({ metrics, screens, onRefresh, onClear, onClose }: Props) {
  const unmeasured = screens.filter((name) => !metrics.some(({ screenName }) => screenName === name));
  const slowestFirst = [...metrics].sort((one, other) => other.mountTimeMs - one.mountTimeMs);
  return (
    <BottomSheet onClose={onClose} testID="perf-report">
      <View style={styles.row}>
        <Text variant="heading" style={{ flex: 1 }}>
          Performance Report
        </Text>
        <IconButton
          icon="close"
          label="Затвори"
          color={colors.oak}
          backgroundColor={colors.paperDim}
          onPress={onClose}
        />
      </View>
      <ScrollView style={{ flexShrink: 1 }} contentContainerStyle={styles.body}>
        {slowestFirst[0] ? (
          <>
            <MetricValues of={getTotals(metrics, slowestFirst[0].mountTimeMs, screens.length)} />
            {slowestFirst.map((metric) => (
              <MetricCard
                key={metric.screenName}
                name={metric.screenName}
                rating={rateMetric('mountTimeMs', metric.mountTimeMs)}
                of={getFigures(metric)}
              />
            ))}
            {unmeasured.length > 0 && (
              <Text variant="sub" color={colors.text2}>
                Без измерване: {unmeasured.join(', ')}
              </Text>
            )}
          </>
        ) : (
          <Text center color={colors.text2}>
            Няма данни. Отвори страниците и се върни тук.
          </Text>
        )}
      </ScrollView>
      <View style={styles.row}>
        <Button title="Обнови" icon="refresh" variant="secondary" onPress={onRefresh} style={{ flex: 1 }} />
        <Button title="Изчисти" variant="destructive" onPress={onClear} style={{ flex: 1 }} />
      </View>
    </BottomSheet>
  );
}

const getTotals = (metrics: readonly ScreenMetric[], slowest: number, screens: number): LabelledMetric[] => [
  { label: 'Измерени', value: `${metrics.length}/${screens}` },
  {
    label: 'Ср. FPS',
    value: Math.round(metrics.reduce((sum, { fps }) => sum + fps, 0) / metrics.length),
  },
  { label: 'Макс mount', value: `${slowest}ms`, rating: slowest > 300 ? 'bad' : 'good' },
];

function getFigures(metric: ScreenMetric): LabelledMetric[] {
  const figure = (label: string, name: keyof ScreenMetric & string, unit = ''): LabelledMetric => {
    const value = metric[name] as number;
    return { label, value: `${value}${unit}`, rating: rateMetric(name, value) };
  };
  return [
    figure('Mount', 'mountTimeMs', 'ms'),
    figure('Interact', 'interactionTimeMs', 'ms'),
    figure('Renders', 'renderCount'),
    figure('FPS', 'fps'),
    figure('Slow Fr.', 'slowFrames'),
    ...(metric.memoryMB === undefined ? [] : [figure('Memory', 'memoryMB', 'MB')]),
  ];
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: space.m },
  body: { gap: space.m, paddingVertical: space.m },
});
