import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';

import { FadeInView } from '@/components/ui/FadeInView';
import { motion, hasNativeDriver } from '@/theme';

type Props = { flipped: boolean; front: React.ReactNode; back: () => React.ReactNode };

/** Rotates the front out of sight, then fades in the back: a 3D view cannot be rotated itself. */
export function FlipTransition({ flipped, front, back }: Props) {
  const [rotation] = useState(() => new Animated.Value(0));
  const [isFrontHidden, setFrontHidden] = useState(false);
  useEffect(() => {
    Animated.timing(rotation, {
      toValue: flipped ? 1 : 0,
      duration: motion.swap,
      easing: Easing.linear,
      useNativeDriver: hasNativeDriver,
    }).start();
    if (!flipped) return;
    const timer = setTimeout(() => setFrontHidden(true), motion.swap);
    return () => {
      clearTimeout(timer);
      setFrontHidden(false);
    };
  }, [rotation, flipped]);
  if (flipped && isFrontHidden) return <FadeInView>{back()}</FadeInView>;
  const rotateY = rotation.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '90deg'] });
  return (
    <Animated.View style={{ height: '100%', transform: [{ perspective: 900 }, { rotateY }] }}>
      {front}
    </Animated.View>
  );
}
