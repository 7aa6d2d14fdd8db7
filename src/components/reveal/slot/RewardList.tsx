import { useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';

import { painted } from '@/components/ui/light';

import { Moving } from '../motion/Moving';
import { FILMS } from '../tables/slot';
import type { SlotReward } from '../types';
import { BoostRow, RewardRow, TotalRow } from './SlotRows';
import { Flare } from './SlotSparks';
import type { CountProps } from './useTally';

/** Several rewards, one a row, with their sum below. */
export function RewardList({
  rewards,
  boost,
  tally,
  design,
}: CountProps & { rewards: readonly SlotReward[] }) {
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
          <Moving film={finale ? FILMS.restoreRewards : reached('total') ? FILMS.fadeRewards : FILMS.still}>
            {rewards.map((reward, row) => (
              <RewardRow key={row} reward={reward} row={row} design={design} />
            ))}
          </Moving>
        </ScrollView>
        {contentHeight > visibleHeight + 1 && <View style={styles.shade} />}
      </View>
      <View>
        {finale && <Flare color={design.theme.glow} />}
        {boost && <BoostRow boost={boost} tally={tally} design={design} />}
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
    ...painted('linear-gradient(#2B181100, #2B1811E6 66%, #2B181100)'),
  },
});
