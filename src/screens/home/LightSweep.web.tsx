import { useEffect, useRef, type PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

const transformAt = (x: number) => `translateX(${x}px) rotate(15deg)`;
/** Two seconds of rest, then the way across the card. */
const MOVEMENT: Keyframe[] = [
  { transform: transformAt(-80) },
  { transform: transformAt(-80), offset: 0.625, easing: 'ease-in-out' },
  { transform: transformAt(160) },
];
const FADE: Keyframe[] = [
  { opacity: 0 },
  { opacity: 0, offset: 0.625 },
  { opacity: 1, offset: 0.73 },
  { opacity: 1, offset: 0.895 },
  { opacity: 0 },
];

/** A browser runs these keyframes by itself, where `Animated` would run JavaScript for every frame. */
export function LightSweep({ isStill, children }: PropsWithChildren<{ isStill: boolean }>) {
  const host = useRef<View>(null);
  useEffect(() => {
    if (isStill) return;
    const element = host.current as unknown as HTMLElement;
    const animations = [MOVEMENT, FADE].map((frames) =>
      element.animate(frames, { duration: 3200, iterations: Infinity }),
    );
    return () => animations.forEach((one) => one.cancel());
  }, [isStill]);
  return (
    <View ref={host} style={[StyleSheet.absoluteFill, { opacity: 0 }]}>
      {children}
    </View>
  );
}
