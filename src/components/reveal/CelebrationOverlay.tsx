import { useEffect, useRef } from 'react';
import { Pressable, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { radialGlowStyle } from '@/components/ui/gradients';
import { Text } from '@/components/ui/Text';
import { useReducedMotion } from '@/components/ui/useReducedMotion';
import { useBackHandler } from '@/components/ui/useBackHandler';
import { colors, maxContentWidth, space } from '@/theme';
import { useLanguageStore } from '@/translations/useLanguageStore';

import { centredStyle } from './effects';
import { createAnimation, type ViewAnimation } from './motion/viewAnimation';
import { AnimatedView } from './motion/AnimatedView';
import { ReducedMotionContext } from './motion/AnimatedView.types';
import { moveScreenReaderFocus } from './moveScreenReaderFocus';
import { startAt, timing, valueTrack } from './motion/timeline';
import { FADE_OUT_MS, type CelebrationState } from './useCelebrationState';
import { useCelebrationSize } from './useCelebrationSize';

type Props = {
  reveal: CelebrationState;
  appearing: ViewAnimation;
  backdrop: string;
  /** For screen readers: what was won, then how to continue. */
  accessibilityTexts: (string | undefined)[];
  /** For screen readers and keyboards, when activating does not close the celebration. */
  onActivate?: () => void;
  /** The phone's back button leaves the page, for players who do not want to reveal the prize now. */
  canBeLeft?: boolean;
  /** Fades out only the prize, because another celebration follows. */
  staysDark?: boolean;
  /** Rendered behind the content, outside of its layout. */
  behind?: React.ReactNode;
  style?: StyleProp<ViewStyle>;
  children: React.ReactNode;
  testID?: string;
};

const fadingOut = createAnimation({ opacity: valueTrack(1, startAt(0, timing(0, FADE_OUT_MS))) });

/** Covers the whole screen while a celebration plays. A tap outside of its buttons closes it. */
export function CelebrationOverlay({ reveal, ...rest }: Props) {
  const still = useReducedMotion();
  if (!reveal.shown) return null;
  return (
    <ReducedMotionContext value={still}>
      <Scene key={reveal.showing} reveal={reveal} {...rest} />
    </ReducedMotionContext>
  );
}

function Scene(props: Props) {
  const {
    reveal,
    appearing,
    backdrop,
    accessibilityTexts,
    onActivate = reveal.close,
    canBeLeft = false,
    staysDark,
    behind,
    style,
    children,
    testID,
  } = props;
  const animation = reveal.closing ? fadingOut : appearing;
  const area = useRef<View>(null);
  useEffect(() => moveScreenReaderFocus(area.current), []);
  useBackHandler(reveal.close, !canBeLeft);
  const { fit } = useCelebrationSize();
  return (
    <View style={overlayStyles.screen}>
      <AnimatedView animation={staysDark ? appearing : animation} style={StyleSheet.absoluteFill}>
        <OverlayBackground backdrop={backdrop} hasGlow={staysDark} />
      </AnimatedView>
      <AnimatedView animation={animation} style={StyleSheet.absoluteFill}>
        {behind}
        {/* Buttons inside receive their own taps. All other taps close the celebration. */}
        <Pressable
          onPress={reveal.close}
          accessible={false}
          tabIndex={-1}
          style={[overlayStyles.content, style, fit]}
          testID={testID}
        >
          <Pressable
            ref={area}
            style={[StyleSheet.absoluteFill, { pointerEvents: 'none' }]}
            onPress={onActivate}
            accessibilityRole="button"
            accessibilityLabel={accessibilityTexts.filter(Boolean).join('. ')}
          />
          {children}
        </Pressable>
      </AnimatedView>
    </View>
  );
}

/** Two layers: the backdrop alone would let the text of the screen below shine through. */
export const OverlayBackground = ({ backdrop, hasGlow }: { backdrop: string; hasGlow?: boolean }) => (
  <>
    <View style={[StyleSheet.absoluteFill, overlayStyles.dimmed]} />
    <View style={[StyleSheet.absoluteFill, { backgroundColor: backdrop }]} />
    {/* A faint glow stays where the prize was. */}
    {hasGlow && (
      <View style={overlayStyles.glow}>
        <View style={[centredStyle(640), radialGlowStyle({ color: colors.gold, opacity: 0.26 })]} />
      </View>
    )}
  </>
);

/** Its space is reserved while it is hidden, so that nothing moves when it appears. */
export function TapToCloseHint({ shown, color = colors.goldLight }: { shown: boolean; color?: string }) {
  const hint = useLanguageStore((state) => state.t.common.tapToClose);
  return (
    <Text
      variant="label"
      color={`${color}80`}
      style={[overlayStyles.hint, !shown && { opacity: 0 }]}
      aria-hidden
    >
      {hint}
    </Text>
  );
}

export const overlayStyles = StyleSheet.create({
  // Otherwise a mouse that scratches the coating of a hero would select text.
  screen: { ...StyleSheet.absoluteFill, zIndex: 999, overflow: 'hidden', userSelect: 'none' },
  dimmed: { backgroundColor: '#140C08' },
  glow: { position: 'absolute', left: '50%', top: '37%' },
  column: {
    alignItems: 'center',
    maxWidth: maxContentWidth.narrow,
    paddingHorizontal: space.l,
  },
  label: { fontSize: 13, fontWeight: '600', letterSpacing: 5, marginBottom: 6 },
  line: { fontSize: 15, fontStyle: 'italic', marginTop: 4 },
  hint: { marginTop: 28, letterSpacing: 1 },
  content: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', cursor: 'auto' },
});
