import { useEffect, useRef } from 'react';
import { Pressable, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { useReducedMotion } from '@/components/ui/useReducedMotion';

import { filmOf, type Film } from './film';
import { Moving } from './Moving';
import { Still } from './Moving.types';
import { takeFocus } from './readerFocus';
import { at, to, track } from './timeline';
import { FADE, type Reveal } from './useReveal';

type Props = {
  reveal: Reveal;
  appearing: Film;
  backdrop: string;
  /** What a screen reader says: what was won, then how to go on. */
  words: (string | undefined)[];
  style?: StyleProp<ViewStyle>;
  children: React.ReactNode;
  testID?: string;
};

const leaving = filmOf({ opacity: track(1, at(0, to(0, FADE))) });

/** The layer above the whole screen on which a celebration plays. A tap beside its buttons closes it. */
export function Stage({ reveal, ...rest }: Props) {
  const still = useReducedMotion();
  if (!reveal.shown) return null;
  return (
    <Still value={still}>
      <Scene key={reveal.showing} reveal={reveal} {...rest} />
    </Still>
  );
}

function Scene({ reveal, appearing, backdrop, words, style, children, testID }: Props) {
  const area = useRef<View>(null);
  useEffect(() => takeFocus(area.current), []);
  return (
    <Moving film={reveal.closing ? leaving : appearing} style={styles.stage}>
      <View style={[StyleSheet.absoluteFill, styles.dimmed]} />
      <View style={[StyleSheet.absoluteFill, { backgroundColor: backdrop }]} />
      <Pressable
        ref={area}
        style={[StyleSheet.absoluteFill, styles.area]}
        onPress={reveal.close}
        accessibilityRole="button"
        accessibilityLabel={words.filter(Boolean).join('. ')}
        testID={testID}
      />
      <View style={[StyleSheet.absoluteFill, styles.content, style]}>{children}</View>
    </Moving>
  );
}

const styles = StyleSheet.create({
  stage: { ...StyleSheet.absoluteFill, zIndex: 999, overflow: 'hidden' },
  // The screen beneath steps back, or its text would shine through the backdrop.
  dimmed: { backgroundColor: '#140C08', opacity: 0.7 },
  area: { cursor: 'auto' },
  content: { alignItems: 'center', justifyContent: 'center', pointerEvents: 'box-none' },
});
