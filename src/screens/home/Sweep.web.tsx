import { useEffect, useRef, type PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

const at = (x: number) => `translateX(${x}px) rotate(15deg)`;
/** Two seconds of rest, then the way across; the light comes and goes at its ends. */
const WAY: Keyframe[] = [
  { transform: at(-80) },
  { transform: at(-80), offset: 0.625, easing: 'ease-in-out' },
  { transform: at(160) },
];
const LIGHT: Keyframe[] = [
  { opacity: 0 },
  { opacity: 0, offset: 0.625 },
  { opacity: 1, offset: 0.73 },
  { opacity: 1, offset: 0.895 },
  { opacity: 0 },
];

/** The browser plays it by itself. Frame by frame it would keep the page busy for as long as it is open. */
export function Sweep({ still, children }: PropsWithChildren<{ still: boolean }>) {
  const host = useRef<View>(null);
  useEffect(() => {
    if (still) return;
    const element = host.current as unknown as HTMLElement;
    const playing = [WAY, LIGHT].map((frames) =>
      element.animate(frames, { duration: 3200, iterations: Infinity }),
    );
    return () => playing.forEach((one) => one.cancel());
  }, [still]);
  return (
    <View ref={host} style={[StyleSheet.absoluteFill, { opacity: 0 }]}>
      {children}
    </View>
  );
}
