import { useEffect, useState } from 'react';
import { Animated, Image, Modal, StyleSheet, useWindowDimensions, View } from 'react-native';

import { Button } from '@/components/ui/Button';
import { Text } from '@/components/ui/Text';
import { useReducedMotion } from '@/components/ui/useReducedMotion';
import type { RewardSummaryData } from '@/rules/checkinRewards';
import { playSoundEffect } from '@/services/sound/soundEffects';
import { colors, hasNativeDriver, radius, space } from '@/theme';
import { useLanguageStore } from '@/translations/useLanguageStore';
import { fillPlaceholders } from '@/translations/fillPlaceholders';

import { RewardDetail } from './RewardDetail';
import { RewardSlot } from './RewardSlot';
import { REWARD_SLOTS, type RewardKey } from './rewardSlots';

/** Bundled with the app, because a check-in can happen without a network. */
const REVEAL_SOUND: number = require('../../../../assets/audio/slot-reveal.mp3');

type Props = { rewards: RewardSummaryData; onComplete: () => void };

/** The rewards of a check-in. Mount it only while it is open. */
export function RewardSummaryModal({ rewards, onComplete }: Props) {
  const t = useLanguageStore((state) => state.t);
  const window = useWindowDimensions();
  const width = Math.min(window.width * 0.92, 400);
  const [openKey, setOpenKey] = useState<RewardKey | null>(null);
  const [opacity] = useState(() => new Animated.Value(0));
  const [scale] = useState(() => new Animated.Value(0.5));
  const isMotionReduced = useReducedMotion();
  const wonSlots = REWARD_SLOTS.filter(({ key }) => rewards[key]);

  useEffect(() => {
    playSoundEffect(REVEAL_SOUND);
  }, []);
  useEffect(() => {
    const appear = Animated.parallel([
      Animated.timing(opacity, { toValue: 1, duration: 300, useNativeDriver: hasNativeDriver }),
      Animated.spring(scale, { toValue: 1, friction: 6, tension: 80, useNativeDriver: hasNativeDriver }),
    ]);
    if (isMotionReduced) scale.setValue(1);
    appear.start();
    return () => appear.stop();
  }, [opacity, scale, isMotionReduced]);

  const close = () =>
    Animated.timing(opacity, { toValue: 0, duration: 300, useNativeDriver: hasNativeDriver }).start(
      onComplete,
    );

  return (
    <Modal transparent animationType="none" onRequestClose={() => undefined} statusBarTranslucent>
      <Animated.View style={[styles.veil, { opacity }]} testID="reward-summary" accessibilityViewIsModal>
        <Animated.View style={[styles.card, { width, transform: [{ scale }] }]}>
          <Image
            source={require('../../../../assets/images/panel.webp')}
            style={styles.panel}
            resizeMode="cover"
          />
          <View style={styles.content}>
            <Text variant="title" center color={colors.goldLight}>
              {t.reward.summary}
            </Text>
            <Text center color={colors.cream2}>
              {fillPlaceholders(t.reward.wonOf, { count: wonSlots.length, all: REWARD_SLOTS.length })}
            </Text>
            <View style={styles.grid}>
              {REWARD_SLOTS.map((slot, index) => (
                <RewardSlot
                  key={slot.key}
                  slot={slot}
                  index={index}
                  isWon={wonSlots.includes(slot)}
                  size={window.width < 380 ? 56 : 68}
                  onPress={() => setOpenKey(slot.key)}
                />
              ))}
            </View>
          </View>
          {openKey && (
            <RewardDetail
              reward={openKey}
              rewards={rewards}
              pictureSize={width * 0.4}
              onClose={() => setOpenKey(null)}
            />
          )}
          <View style={styles.foot}>
            <Button title={t.common.continue} onPress={close} testID="summary-done" />
          </View>
        </Animated.View>
      </Animated.View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  veil: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: 'rgba(0,0,0,0.85)' },
  card: {
    maxHeight: '92%',
    borderWidth: 2,
    borderColor: colors.gold,
    borderRadius: radius.sheet,
    overflow: 'hidden',
    backgroundColor: colors.ink,
  },
  panel: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  content: { flexShrink: 1, paddingHorizontal: space.l, paddingTop: space.xl, gap: space.xs },
  grid: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    rowGap: space.m,
    marginVertical: space.l,
  },
  foot: { paddingHorizontal: space.l, paddingBottom: space.l },
});
