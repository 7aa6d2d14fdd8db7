import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';

import { Text } from '@/components/ui/Text';
import { useReducedMotion } from '@/components/ui/useReducedMotion';
import type { MediaImageSource } from '@/services/media';
import { colors, loopAnimationOptions, space } from '@/theme';

import { ChatAvatar } from './ChatAvatar';

const SWING_MS = 900;

/** Shown while an answer is awaited. The guide's logo swings, a hero's portrait does not. */
export function TypingIndicator({ text, portrait }: { text: string; portrait?: MediaImageSource }) {
  const [needle] = useState(() => new Animated.Value(0));
  const isStill = useReducedMotion() || !!portrait;
  useEffect(() => {
    if (isStill) return;
    const to = (toValue: number) =>
      Animated.timing(needle, {
        toValue,
        duration: SWING_MS,
        easing: Easing.inOut(Easing.sin),
        ...loopAnimationOptions,
      });
    const swinging = Animated.loop(Animated.sequence([to(1), to(-1)]));
    swinging.start();
    return () => swinging.stop();
  }, [needle, isStill]);
  const rotate = needle.interpolate({ inputRange: [-1, 1], outputRange: ['-12deg', '12deg'] });
  return (
    <View style={styles.thinking} accessibilityLiveRegion="polite" testID="thinking">
      <Animated.View style={{ transform: [{ rotate }] }}>
        <ChatAvatar portrait={portrait} />
      </Animated.View>
      <Text variant="sub" color={colors.oak} style={{ fontStyle: 'italic' }}>
        {text}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  thinking: { flexDirection: 'row', alignItems: 'center', gap: space.m, paddingLeft: space.xs },
});
