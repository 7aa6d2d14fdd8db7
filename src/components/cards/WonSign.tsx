import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';

import { Icon } from '@/components/ui/Icon';
import { Star } from '@/components/ui/States';
import { colors, nativeDriver } from '@/theme';

const SIZE = 120;

/** The embroiderers' star opens like a flower, and a tick stands in it. */
export function WonSign() {
  const [open] = useState(() => new Animated.Value(0));
  useEffect(() => {
    Animated.timing(open, {
      toValue: 1,
      duration: 900,
      easing: Easing.out(Easing.back(1.7)),
      useNativeDriver: nativeDriver,
    }).start();
  }, [open]);
  const rotate = open.interpolate({ inputRange: [0, 1], outputRange: ['-180deg', '0deg'] });
  return (
    <View style={styles.sign} aria-hidden>
      <Animated.View style={{ transform: [{ scale: open }, { rotate }] }}>
        <Star size={SIZE} still />
      </Animated.View>
      <Animated.View style={[styles.tick, { opacity: open }]}>
        <Icon name="check" size={44} color={colors.white} />
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  sign: { width: SIZE, height: SIZE },
  tick: {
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
