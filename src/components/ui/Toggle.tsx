import { useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';

import { colors, motion, hasNativeDriver } from '@/theme';

import { PressableOpacity } from './PressableOpacity';

type Props = { value: boolean; onChange: (value: boolean) => void; label: string; testID?: string };

/** How far the thumb moves when the switch is turned on. */
const THUMB_DISTANCE = 22;

/** An on/off switch. */
export function Toggle({ value, onChange, label, testID }: Props) {
  const [translateX] = useState(() => new Animated.Value(value ? THUMB_DISTANCE : 0));
  useEffect(() => {
    const animation = Animated.timing(translateX, {
      toValue: value ? THUMB_DISTANCE : 0,
      duration: motion.swap,
      easing: motion.ease,
      useNativeDriver: hasNativeDriver,
    });
    animation.start();
    return () => animation.stop();
  }, [translateX, value]);
  return (
    <PressableOpacity
      label={label}
      accessibilityRole="switch"
      accessibilityState={{ checked: value }}
      onPress={() => onChange(!value)}
      hitSlop={10}
      testID={testID}
      style={[styles.track, value && styles.on]}
    >
      <Animated.View style={[styles.thumb, { transform: [{ translateX }] }]} />
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({
  track: { width: 52, height: 30, padding: 3, borderRadius: 15, backgroundColor: colors.edge },
  on: { backgroundColor: colors.green },
  thumb: { width: 24, height: 24, borderRadius: 12, backgroundColor: colors.white },
});
