import { StyleSheet, View } from 'react-native';

import { Page } from '@/components/ui/Page';
import { ProgressBar } from '@/components/ui/ProgressBar';
import { StarSpinner } from '@/components/ui/LoadingAndEmptyState';
import { Text } from '@/components/ui/Text';
import { NTO_100 } from '@/data/sites';
import { colors, space } from '@/theme';
import { fillPlaceholders } from '@/translations/fillPlaceholders';
import { useLanguageStore } from '@/translations/useLanguageStore';

/** In milliseconds. The plan is often ready sooner, but the screen stays this long. */
export const PLANNING_DURATION_MS = 2400;

export function PlanningProgress() {
  const t = useLanguageStore((state) => state.t.tripPlanner);
  return (
    <Page title={t.planner} back="back" contentStyle={styles.content} testID="planning">
      <StarSpinner size={132} picture={require('../../../assets/images/logo.webp')} />
      <View style={styles.texts} accessibilityLiveRegion="polite">
        <Text variant="heading" center>
          {t.calculatingRoute}
        </Text>
        <Text variant="sub" color={colors.oak} center>
          {fillPlaceholders(t.aiAnalyzing, { count: NTO_100.length })}
        </Text>
      </View>
      <ProgressBar progress={1} duration={PLANNING_DURATION_MS - 200} delay={0} style={styles.bar} />
    </Page>
  );
}

const styles = StyleSheet.create({
  content: { justifyContent: 'center', alignItems: 'center', gap: space.xxl, padding: space.xxl },
  texts: { gap: space.xs },
  bar: { width: '80%' },
});
