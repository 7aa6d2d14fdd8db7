import LottieView, { type AnimationObject } from 'lottie-react-native';
import { StyleSheet } from 'react-native';

import type { Lottie as LottieType } from './Lottie.types';

/** Repeats a vector animation, fitted into its parent. */
export const Lottie = (({ source, speed }) => (
  <LottieView
    source={source as unknown as AnimationObject}
    autoPlay
    loop
    speed={speed}
    resizeMode="contain"
    style={StyleSheet.absoluteFill}
  />
)) satisfies LottieType;
