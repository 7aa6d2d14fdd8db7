import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { Picture } from '@/components/ui/Picture';
import { Text } from '@/components/ui/Text';
import { useReducedMotion } from '@/components/ui/useReducedMotion';
import { MEDAL_IMAGES } from '@/data/badges/images';
import type { MedalTier } from '@/rules/medals';
import { cdnImage } from '@/services/media';
import { colors, motion, hasNativeDriver } from '@/theme';
import { useLanguageStore } from '@/translations/useLanguageStore';

export const MEDAL_SIZE = 72;

type Props = { tier: MedalTier; isWon: boolean; isNew: boolean; left: number };

const MEDAL_NAME_KEYS = { bronze: 'bronzeMedal', silver: 'silverMedal', gold: 'goldMedal' } as const;

export function RouteProgressMedal({ tier, isWon, isNew, left }: Props) {
  const name = useLanguageStore((state) => state.t.reward[MEDAL_NAME_KEYS[tier]]);
  return (
    <View style={[styles.medal, { left }]}>
      <Picture
        source={cdnImage(MEDAL_IMAGES[tier], 160)}
        label={isWon ? name : undefined}
        fit="contain"
        style={[styles.picture, !isWon && { opacity: 0.25 }]}
      />
      <View style={[styles.peg, isWon && { backgroundColor: colors.goldEdge }]} />
      {isNew && <NewTag />}
    </View>
  );
}

/** A "NEW" label that drops onto the medal. */
function NewTag() {
  const [scale] = useState(() => new Animated.Value(1.5));
  const isMotionReduced = useReducedMotion();
  useEffect(() => {
    const drop = Animated.timing(scale, {
      toValue: 1,
      duration: isMotionReduced ? 0 : 200,
      easing: motion.ease,
      useNativeDriver: hasNativeDriver,
    });
    drop.start();
    return () => drop.stop();
  }, [scale, isMotionReduced]);
  return (
    <Animated.View style={[styles.tag, { transform: [{ rotate: '8deg' }, { scale }] }]}>
      <Text variant="labelStrong" color={colors.white} fixedFontSize>
        NEW
      </Text>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  medal: { position: 'absolute', bottom: 0, width: MEDAL_SIZE, alignItems: 'center' },
  picture: { width: MEDAL_SIZE, height: MEDAL_SIZE },
  peg: { width: 2, height: 8, backgroundColor: colors.edge },
  tag: {
    position: 'absolute',
    right: 0,
    top: 24,
    paddingHorizontal: 6,
    paddingVertical: 1,
    borderRadius: 6,
    backgroundColor: colors.red,
  },
});
