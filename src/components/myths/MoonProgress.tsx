import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import Svg, { Circle, G, Path } from 'react-native-svg';

import { useReducedMotion } from '@/components/ui/useReducedMotion';
import { motion } from '@/theme';

import { getMoonPhaseShapes } from './moonPhaseShapes';

const ANIMATION_MS = 900;
const SIZE = 104;
const RADIUS = SIZE / 2 - 6;

/** The progress that was displayed last, so that only the change is animated. */
let lastShare = 0;

/** Shows the progress of a collection, from 0 to 1, as the phase of the moon. New progress is animated. */
export function MoonProgress({ share }: { share: number }) {
  const { light, seas } = getMoonPhaseShapes(useAnimatedShare(share));
  return (
    <Svg width={SIZE} height={SIZE} aria-hidden>
      <G transform={`translate(${SIZE / 2} ${SIZE / 2}) scale(${RADIUS})`}>
        <Circle r={1} fill="#2B2150" stroke="#5B4C8A" strokeWidth={1.5 / RADIUS} />
        {share > 0 && <Path d={light} fill="#F4E9CC" />}
        {share > 0 && seas.map(([x, y, width]) => <Circle key={x} cx={x} cy={y} r={width} fill="#E3D3A6" />)}
      </G>
    </Svg>
  );
}

function useAnimatedShare(share: number): number {
  const still = useReducedMotion();
  const [shown, setShown] = useState(still ? share : lastShare);
  useEffect(() => {
    const value = new Animated.Value(lastShare);
    value.addListener((state) => setShown(state.value));
    const animation = Animated.timing(value, {
      toValue: share,
      duration: still ? 0 : ANIMATION_MS,
      easing: motion.ease,
      useNativeDriver: false,
    });
    animation.start();
    lastShare = share;
    return () => {
      animation.stop();
      value.removeAllListeners();
    };
  }, [share, still]);
  return shown;
}
