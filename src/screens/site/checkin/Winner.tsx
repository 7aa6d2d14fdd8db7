import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { VictoryScreen } from '@/components/reveal';
import { Icon } from '@/components/ui/Icon';
import { Press } from '@/components/ui/Press';
import { Text } from '@/components/ui/Text';
import { NTO_100 } from '@/data/sites';
import { colors, radius, space } from '@/theme';
import { useLanguageStore } from '@/translations/useLanguageStore';

/** The last site of all has been visited: a golden button waits until it is pressed, and then comes the finale. */
export function Winner({ onDone }: { onDone: () => void }) {
  const t = useLanguageStore((state) => state.t);
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      {!isOpen && (
        <View style={styles.place}>
          <Press onPress={() => setOpen(true)} testID="winner" style={styles.button}>
            <Icon name="emoji-events" size={28} color={colors.oak} />
            <Text kind="heading" color={colors.oak} style={{ letterSpacing: 2 }}>
              {t.nto.winner}
            </Text>
          </Press>
        </View>
      )}
      {isOpen && <VictoryScreen totalBadges={NTO_100.length} onClose={onDone} />}
    </>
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
