import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';

import { Appear } from '@/components/ui/Appear';
import { motion, nativeDriver } from '@/theme';

type Props = { flipped: boolean; front: React.ReactNode; back: () => React.ReactNode };

/** The front turns away up to its edge, then the back fades in: what draws in 3D must not be turned itself. */
export function Flip({ flipped, front, back }: Props) {
  const [turn] = useState(() => new Animated.Value(0));
  const [isAway, setAway] = useState(false);
  useEffect(() => {
    Animated.timing(turn, {
      toValue: flipped ? 1 : 0,
      duration: motion.swap,
      easing: Easing.linear,
      useNativeDriver: nativeDriver,
    }).start();
    if (!flipped) return;
    const timer = setTimeout(() => setAway(true), motion.swap);
    return () => {
      clearTimeout(timer);
      setAway(false);
    };
  }, [turn, flipped]);
  if (flipped && isAway) return <Appear>{back()}</Appear>;
  const rotateY = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '90deg'] });
  return (
    <Animated.View style={{ height: '100%', transform: [{ perspective: 900 }, { rotateY }] }}>
      {front}
    </Animated.View>
  );
}
