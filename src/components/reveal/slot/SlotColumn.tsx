import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';

import { Picture } from '@/components/ui/Picture';
import { Text } from '@/components/ui/Text';
import { cdnImage } from '@/services/media';
import { colors, fontFamilies } from '@/theme';

import { AnimatedView } from '../motion/AnimatedView';
import {
  type REEL_SIZES,
  ANIMATIONS,
  createReelAnimation,
  getReelTiming,
  type ReelSize,
  createStopAnimation,
  type SLOT_THEMES,
  xpToDigits,
} from '../tables/slot';

type Props = {
  /** Null while the reel waits at zero. */
  targetDigit: number | null;
  timing: ReturnType<typeof getReelTiming>;
  size: ReelSize;
  /** Pictures of the digits. Without them, the digits are text. */
  digitImages?: readonly string[];
  glowColor: string;
};

const REEL_DIGITS = [0, 1, 2, 3, 4, 5, 6, 7, 8, 9, 0];

/** One reel with its digits. Only one of them is visible at a time. */
export function SlotColumn({ targetDigit, timing, size, digitImages, glowColor }: Props) {
  const { width, height, pictureWidth, pictureHeight, fontSize } = size;
  const { delay, duration } = timing;
  const animations = useMemo(
    () => ({
      wheel:
        targetDigit === null
          ? ANIMATIONS.still
          : createReelAnimation(targetDigit, height, { delay, duration }),
      ring: targetDigit === null ? ANIMATIONS.hidden : createStopAnimation({ delay, duration }),
    }),
    [targetDigit, height, delay, duration],
  );
  return (
    <View>
      <View style={[styles.window, { width, height }]}>
        <AnimatedView animation={animations.wheel}>
          {REEL_DIGITS.map((digit, index) => (
            <View key={index} style={[styles.cell, { height }]}>
              {digitImages?.[digit] ? (
                <Picture
                  source={cdnImage(digitImages[digit])}
                  fit="contain"
                  style={{ width: pictureWidth, height: pictureHeight }}
                />
              ) : (
                <Text fixedFontSize style={[styles.digit, { fontSize, lineHeight: height }]}>
                  {digit}
                </Text>
              )}
            </View>
          ))}
        </AnimatedView>
      </View>
      <AnimatedView animation={animations.ring} style={[styles.ring, { borderColor: `${glowColor}60` }]} />
    </View>
  );
}

/** How all reels of one slot machine look. */
export type SlotDesign = {
  theme: (typeof SLOT_THEMES)[keyof typeof SLOT_THEMES];
  sizes: (typeof REEL_SIZES)[keyof typeof REEL_SIZES];
  /** Undefined until all pictures of the digits are loaded. */
  digitImages?: readonly string[];
};

type ReelsProps = {
  amount: number;
  /** The place in the list, or null for a single reward. */
  row: number | null;
  frame: string;
  glow: string;
  design: SlotDesign;
  /** All reels stay at zero. */
  waiting?: boolean;
};

/** An amount of XP, with one reel for each digit. */
export const SlotReels = ({ amount, row, frame, glow, design, waiting }: ReelsProps) => (
  <View style={[styles.frame, { borderColor: `${frame}50` }, row !== null && styles.compact]}>
    {xpToDigits(amount).map((digit, reel) => (
      <SlotColumn
        key={reel}
        targetDigit={waiting ? null : digit}
        timing={getReelTiming(row, reel)}
        size={design.sizes[row === null ? 'full' : 'compact']}
        digitImages={design.digitImages}
        glowColor={glow}
      />
    ))}
  </View>
);

const styles = StyleSheet.create({
  frame: { flexDirection: 'row', gap: 4, padding: 4, borderWidth: 1, borderRadius: 14 },
  compact: { padding: 3 },
  window: {
    overflow: 'hidden',
    borderRadius: 10,
    borderWidth: 1,
    borderColor: `${colors.gold}30`,
    backgroundColor: 'rgba(0, 0, 0, 0.3)',
  },
  cell: { alignItems: 'center', justifyContent: 'center' },
  digit: {
    fontFamily: fontFamilies.black,
    color: colors.goldLight,
    fontVariant: ['lining-nums', 'tabular-nums'],
    textShadowColor: colors.goldEdge,
    textShadowOffset: { width: 1, height: 2 },
    textShadowRadius: 0.5,
  },
  ring: {
    position: 'absolute',
    inset: -2,
    borderRadius: 12,
    borderWidth: 2,
    pointerEvents: 'none',
  },
});
