import { use } from 'react';
import type { TextStyle, ViewStyle } from 'react-native';
import Animated, { css, type CSSAnimationProperties } from 'react-native-reanimated';

import type { ViewAnimation, ViewState, KeyframeSegment } from './viewAnimation';
import {
  ReducedMotionContext,
  type AnimatedView as MovingType,
  type AnimatedText as MovingTextType,
} from './AnimatedView.types';

const toStyle = ({ opacity, x = 0, y = 0, rotate = 0, scale = 1, scaleY = 1, rotateY }: ViewState) => ({
  ...(opacity !== undefined && { opacity: Math.min(Math.max(opacity, 0), 1) }),
  transform: [
    { translateX: x },
    { translateY: y },
    { rotate: `${rotate}deg` },
    { scale },
    { scaleY },
    ...(rotateY === undefined ? [] : [{ perspective: 800 }, { rotateY: `${rotateY}deg` }]),
  ],
});

const toCSSKeyframes = ({ keyframes }: KeyframeSegment) =>
  css.keyframes(
    Object.fromEntries(keyframes.map(({ offset, state }) => [`${offset * 100}%`, toStyle(state)])),
  );

const cache = new WeakMap<ViewAnimation, CSSAnimationProperties>();

function toCSSAnimation(animation: ViewAnimation): CSSAnimationProperties {
  const cached = cache.get(animation);
  if (cached) return cached;
  const { segments } = animation;
  const properties: CSSAnimationProperties = {
    animationName: segments.map(toCSSKeyframes),
    animationDelay: segments.map(({ delayMs }) => delayMs),
    animationDuration: segments.map(({ durationMs }) => durationMs),
    animationIterationCount: segments.map(({ repeats }) => (repeats ? 'infinite' : 1)),
    animationFillMode: segments.map(({ repeats }) => (repeats ? 'none' : 'both')),
    animationTimingFunction: 'linear',
  };
  cache.set(animation, properties);
  return properties;
}

const useAnimationStyle = (animation: ViewAnimation) =>
  (use(ReducedMotionContext) ? toStyle(animation.endState) : toCSSAnimation(animation)) as ViewStyle &
    TextStyle;

export const AnimatedView = ((props) => (
  <Animated.View style={[props.style, useAnimationStyle(props.animation)]}>{props.children}</Animated.View>
)) satisfies MovingType;

export const AnimatedText = ((props) => (
  <Animated.Text style={[props.style, useAnimationStyle(props.animation)]} allowFontScaling={false}>
    {props.children}
  </Animated.Text>
)) satisfies MovingTextType;
