import { StyleSheet, View } from 'react-native';

import { Page } from '@/components/ui/Page';
import { ProgressBar } from '@/components/ui/ProgressBar';
import { Star } from '@/components/ui/States';
import { Text } from '@/components/ui/Text';
import { NTO_100 } from '@/data/sites';
import { colors, space } from '@/theme';
import { fill } from '@/translations/fill';
import { useLanguageStore } from '@/translations/useLanguageStore';

/** In milliseconds. The plan is often ready sooner, but the screen stays this long. */
export const PAUSE = 2400;

export function PlanningPause() {
  const t = useLanguageStore((state) => state.t.tripPlanner);
  return (
    <Page title={t.planner} back="back" contentStyle={styles.content} testID="planning">
      <Star size={132} picture={require('../../../assets/images/logo.webp')} />
      <View style={styles.texts} accessibilityLiveRegion="polite">
        <Text kind="heading" center>
          {t.calculatingRoute}
        </Text>
        <Text kind="sub" color={colors.oak} center>
          {fill(t.aiAnalyzing, { count: NTO_100.length })}
        </Text>
      </View>
      <ProgressBar share={1} duration={PAUSE - 200} delay={0} style={styles.bar} />
    </Page>
  );
}

const styles = StyleSheet.create({
  content: { justifyContent: 'center', alignItems: 'center', gap: space.xxl, padding: space.xxl },
  texts: { gap: space.xs },
  bar: { width: '80%' },
});
