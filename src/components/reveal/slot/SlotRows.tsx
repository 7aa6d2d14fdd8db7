import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/ui/Icon';
import { Text } from '@/components/ui/Text';
import type { BoosterBonus } from '@/rules/checkinRewards';
import { colors, maxFontScale, space } from '@/theme';
import { useLanguageStore } from '@/translations/useLanguageStore';

import { AnimatedView } from '../motion/AnimatedView';
import {
  BOOSTER_ROW_COLOR,
  BOOSTER_ROW_TEXT_COLOR,
  ANIMATIONS,
  createTreasureMarkAnimation,
  type ReelSize,
  createRowAnimations,
} from '../tables/slot';
import type { SlotReward } from '../types';
import { SlotReels, type SlotDesign } from './SlotColumn';
import { Sparkles, TotalSparks } from './SlotSparks';
import type { CountingProgress } from './useCountingStages';

type RewardRowProps = { reward: SlotReward; row: number; design: SlotDesign };

/** One of several rewards. It lights up when its reels stand still. */
export function RewardRow({ reward: { icon, label, xp }, row, design }: RewardRowProps) {
  const { theme, sizes } = design;
  const animations = useMemo(() => createRowAnimations(row, xp), [row, xp]);
  return (
    <View style={styles.row}>
      <AnimatedView animation={animations.icon}>
        <Icon name={icon} size={16} color={theme.accent} />
      </AnimatedView>
      <AnimatedView animation={animations.text} style={styles.label}>
        <Text color={colors.cream} numberOfLines={2} maxFontSizeMultiplier={maxFontScale.title}>
          {label}
        </Text>
      </AnimatedView>
      {xp > 0 ? (
        <SlotReels amount={xp} row={row} frame={theme.accent} glow={theme.glow} design={design} />
      ) : (
        <TreasureMark row={row} size={sizes.compact} color={theme.glow} />
      )}
    </View>
  );
}

/** Stands in place of the reels for a treasure that pays no XP, and lights up when they would stand still. */
function TreasureMark({ row, size, color }: { row: number; size: ReelSize; color: string }) {
  const animation = useMemo(() => createTreasureMarkAnimation(row), [row]);
  return (
    <View style={[styles.mark, { width: 3 * size.width, height: size.height }]}>
      <AnimatedView animation={animation}>
        <Icon name="auto-awesome" size={24} color={color} />
      </AnimatedView>
    </View>
  );
}

type BoostRowProps = {
  boost: BoosterBonus;
  tally: CountingProgress;
  design: SlotDesign;
  hasSparks?: boolean;
};

/** What an active booster adds. */
export function BoosterRow({ boost, tally, design, hasSparks }: BoostRowProps) {
  const isWaiting = !tally.reached('boost');
  return (
    <View>
      <View style={[styles.divider, { backgroundColor: `${BOOSTER_ROW_COLOR}40` }]} />
      <View style={[styles.row, isWaiting && styles.waiting]}>
        <Icon name="bolt" size={24} color={BOOSTER_ROW_TEXT_COLOR} />
        <Text
          variant="heading"
          color={BOOSTER_ROW_TEXT_COLOR}
          style={styles.label}
        >{`Boost x${boost.multiplier}`}</Text>
        <View>
          {hasSparks && <TotalSparks color={design.theme.glow} />}
          <SlotReels
            amount={boost.xp}
            row={0}
            frame={BOOSTER_ROW_COLOR}
            glow={BOOSTER_ROW_COLOR}
            design={design}
            waiting={isWaiting}
          />
        </View>
      </View>
    </View>
  );
}

/** The sum of several rewards. It is visible from the start and stays at zero until all of them are counted. */
export function TotalRow({ tally, design }: { tally: CountingProgress; design: SlotDesign }) {
  const title = useLanguageStore((state) => state.t.tripPlanner.total);
  const { total, counted, finale } = tally;
  const { accent, glow } = design.theme;
  const isWaiting = !tally.reached('total');
  return (
    <>
      <View style={[styles.divider, counted && { backgroundColor: `${accent}40` }]} />
      <View style={[styles.row, isWaiting && styles.waiting]}>
        <AnimatedView animation={finale ? ANIMATIONS.trophy : ANIMATIONS.still}>
          <Icon name="emoji-events" size={24} color={glow} />
        </AnimatedView>
        <Text variant="heading" color={glow} style={styles.label}>
          {title}
        </Text>
        <AnimatedView animation={finale ? ANIMATIONS.completeTotal : ANIMATIONS.still}>
          {finale && <TotalSparks color={glow} />}
          <SlotReels amount={total} row={0} frame={glow} glow={glow} design={design} waiting={isWaiting} />
          {finale && <Sparkles />}
        </AnimatedView>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.s,
    paddingHorizontal: space.s,
    marginVertical: 2,
  },
  label: { flex: 1 },
  mark: { alignItems: 'center', justifyContent: 'center', margin: 4 },
  divider: { height: 1, width: '80%', alignSelf: 'center', marginVertical: space.s },
  waiting: { opacity: 0.4 },
});
