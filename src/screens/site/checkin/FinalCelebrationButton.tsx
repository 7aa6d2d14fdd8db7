import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { VictoryScreen } from '@/components/reveal';
import { celebrate } from '@/components/reveal/celebrate';
import { preloadVictoryScreen } from '@/components/reveal/victory/preloadVictoryScreen';
import { Icon } from '@/components/ui/Icon';
import { PressableOpacity } from '@/components/ui/PressableOpacity';
import { Text } from '@/components/ui/Text';
import { NTO_100 } from '@/data/sites';
import { useVictoryStore } from '@/stores/useVictoryStore';
import { colors, radius, space } from '@/theme';
import { useLanguageStore } from '@/translations/useLanguageStore';

/** A button that appears once all sites are visited, and opens the final celebration. */
export function FinalCelebrationButton({ onDone }: { onDone: () => void }) {
  const t = useLanguageStore((state) => state.t);
  useEffect(preloadVictoryScreen, []);
  const open = () => {
    onDone();
    // Otherwise the home page would show the same celebration again.
    useVictoryStore.getState().markShown();
    celebrate(VictoryScreen, { totalBadges: NTO_100.length });
  };
  return (
    <View style={styles.place}>
      <PressableOpacity onPress={open} testID="winner" style={styles.button}>
        <Icon name="emoji-events" size={28} color={colors.oak} />
        <Text variant="heading" color={colors.oak} style={{ letterSpacing: 2 }}>
          {t.nto.winner}
        </Text>
      </PressableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  place: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 100,
    alignItems: 'center',
    pointerEvents: 'box-none',
  },
  button: {
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.s,
    paddingHorizontal: space.xl,
    borderRadius: radius.round,
    backgroundColor: colors.gold,
    boxShadow: `0 0 20px ${colors.gold}`,
  },
});
