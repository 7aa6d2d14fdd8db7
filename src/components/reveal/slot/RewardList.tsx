import { useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';

import { gradientStyle } from '@/components/ui/gradients';

import { AnimatedView } from '../motion/AnimatedView';
import { ANIMATIONS } from '../tables/slot';
import type { SlotReward } from '../types';
import { BoosterRow, RewardRow, TotalRow } from './SlotRows';
import { TotalGlow } from './SlotSparks';
import type { SlotPartProps } from './useCountingStages';

/** Several rewards, one a row, with their sum below. */
export function RewardList({
  rewards,
  boost,
  tally,
  design,
}: SlotPartProps & { rewards: readonly SlotReward[] }) {
  const { total, finale, reached } = tally;
  const window = useWindowDimensions();
  const [visibleHeight, setVisibleHeight] = useState(0);
  const [contentHeight, setContentHeight] = useState(0);
  return (
    <>
      <View style={{ flexShrink: 1 }}>
        <ScrollView
          style={[styles.list, { maxHeight: window.height * 0.65 }]}
          contentContainerStyle={{ paddingBottom: SHADE_HEIGHT }}
          onLayout={({ nativeEvent }) => setVisibleHeight(nativeEvent.layout.height)}
          onContentSizeChange={(_, height) => setContentHeight(height)}
        >
          <AnimatedView
            animation={
              finale
                ? ANIMATIONS.restoreRewards
                : reached('total')
                  ? ANIMATIONS.fadeRewards
                  : ANIMATIONS.still
            }
          >
            {rewards.map((reward, row) => (
              <RewardRow key={row} reward={reward} row={row} design={design} />
            ))}
          </AnimatedView>
        </ScrollView>
        {contentHeight > visibleHeight + 1 && <View style={styles.shade} />}
      </View>
      <View>
        {finale && <TotalGlow color={design.theme.glow} />}
        {boost && <BoosterRow boost={boost} tally={tally} design={design} />}
        {/* Treasures alone have no sum. */}
        {total > 0 && <TotalRow tally={tally} design={design} />}
      </View>
    </>
  );
}

const SHADE_HEIGHT = 12;

const styles = StyleSheet.create({
  list: { flexGrow: 0, flexShrink: 1 },
  // Shows that the list goes on below.
  shade: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: -SHADE_HEIGHT,
    height: 3 * SHADE_HEIGHT,
    pointerEvents: 'none',
    ...gradientStyle('linear-gradient(#2B181100, #2B1811E6 66%, #2B181100)'),
  },
});
