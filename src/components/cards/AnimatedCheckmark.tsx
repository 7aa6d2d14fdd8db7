import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';

import { Icon } from '@/components/ui/Icon';
import { StarSpinner } from '@/components/ui/LoadingAndEmptyState';
import { colors, hasNativeDriver } from '@/theme';

const SIZE = 120;

/** An animated star with a checkmark, for a passed quiz. */
export function AnimatedCheckmark() {
  const [progress] = useState(() => new Animated.Value(0));
  useEffect(() => {
    Animated.timing(progress, {
      toValue: 1,
      duration: 900,
      easing: Easing.out(Easing.back(1.7)),
      useNativeDriver: hasNativeDriver,
    }).start();
  }, [progress]);
  const rotate = progress.interpolate({ inputRange: [0, 1], outputRange: ['-180deg', '0deg'] });
  return (
    <View style={styles.star} aria-hidden>
      <Animated.View style={{ transform: [{ scale: progress }, { rotate }] }}>
        <StarSpinner size={SIZE} paused />
      </Animated.View>
      <Animated.View style={[styles.checkmark, { opacity: progress }]}>
        <Icon name="check" size={44} color={colors.white} />
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  star: { width: SIZE, height: SIZE },
  checkmark: {
    position: 'absolute',
    left: 30,
    top: 30,
    width: 60,
    height: 60,
    borderRadius: 30,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.green,
  },
});
