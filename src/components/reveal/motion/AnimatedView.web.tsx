import { use, useLayoutEffect, useRef } from 'react';
import { Text, View } from 'react-native';

import type { ViewAnimation, ViewState } from './viewAnimation';
import {
  ReducedMotionContext,
  type AnimatedView as MovingType,
  type AnimatedText as MovingTextType,
} from './AnimatedView.types';

const toKeyframe = ({
  opacity,
  x = 0,
  y = 0,
  rotate = 0,
  scale = 1,
  scaleY = 1,
  rotateY,
}: ViewState): Keyframe => ({
  ...(opacity !== undefined && { opacity: Math.min(Math.max(opacity, 0), 1) }),
  transform: `translate(${x}px, ${y}px) rotate(${rotate}deg) scale(${scale}, ${scale * scaleY})${
    rotateY === undefined ? '' : ` perspective(800px) rotateY(${rotateY}deg)`
  }`,
});

/** Uses the browser's own animations, so that only phones load the animation library (800 kB). */
function useWebAnimation<Host extends View | Text>(animation: ViewAnimation) {
  const host = useRef<Host>(null);
  const isStill = use(ReducedMotionContext);
  useLayoutEffect(() => {
    const element = host.current as unknown as HTMLElement;
    // Browsers keep an extra layer for as long as an animation fills a view, so the end state is a plain style.
    Object.assign(element.style, toKeyframe(animation.endState));
    const playing = (isStill ? [] : animation.segments).map(({ delayMs, durationMs, repeats, keyframes }) =>
      element.animate(
        keyframes.map(({ offset, state }) => ({ offset, ...toKeyframe(state) })),
        {
          delay: delayMs,
          duration: durationMs,
          iterations: repeats ? Infinity : 1,
          fill: repeats ? 'none' : 'backwards',
        },
      ),
    );
    return () => playing.forEach((segment) => segment.cancel());
  }, [animation, isStill]);
  return host;
}

export const AnimatedView = ((props) => (
  <View ref={useWebAnimation<View>(props.animation)} style={props.style}>
    {props.children}
  </View>
)) satisfies MovingType;

export const AnimatedText = ((props) => (
  <Text ref={useWebAnimation<Text>(props.animation)} style={props.style}>
    {props.children}
  </Text>
)) satisfies MovingTextType;
