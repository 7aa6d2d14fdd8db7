import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/ui/Text';
import { space } from '@/theme';

import { SlotReels } from './SlotColumn';
import { BoosterRow } from './SlotRows';
import { TotalGlow, Sparkles, TotalSparks } from './SlotSparks';
import type { SlotPartProps } from './useCountingStages';

/** A reward that was won alone: its reels are as large as the card allows. */
export function SingleReward({ xp, boost, tally, design }: SlotPartProps & { xp: number }) {
  const { theme } = design;
  return (
    <View style={styles.single}>
      {tally.finale && <TotalGlow color={theme.glow} />}
      <View>
        {tally.finale && !boost && <TotalSparks color={theme.glow} />}
        <SlotReels amount={xp} row={null} frame={theme.accent} glow={theme.glow} design={design} />
        {tally.finale && <Sparkles />}
      </View>
      <Text variant="title" color={theme.accent}>
        XP
      </Text>
      {boost && <BoosterRow boost={boost} tally={tally} design={design} hasSparks={tally.finale} />}
    </View>
  );
}

const styles = StyleSheet.create({
  single: { alignItems: 'center', gap: space.m, paddingVertical: space.l },
});
