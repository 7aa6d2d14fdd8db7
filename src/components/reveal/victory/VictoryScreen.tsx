import { useEffect, useRef, useState } from 'react';
import { KeyboardAvoidingView, ScrollView, StyleSheet, View } from 'react-native';

import { Button } from '@/components/ui/Button';
import { ParchmentBackground } from '@/components/ui/ParchmentBackground';
import { Text } from '@/components/ui/Text';
import { useReducedMotion } from '@/components/ui/useReducedMotion';
import { useBackHandler } from '@/components/ui/useBackHandler';
import { startBackgroundSound } from '@/services/sound/backgroundSound';
import { colors, maxContentWidth, withOpacity, space } from '@/theme';
import { useLanguageStore } from '@/translations/useLanguageStore';

import { AnimatedView } from '../motion/AnimatedView';
import { ReducedMotionContext } from '../motion/AnimatedView.types';
import { moveScreenReaderFocus } from '../moveScreenReaderFocus';
import { ANIMATIONS, VICTORY_LAYOUT, createFadeOut, VICTORY_PALETTE } from '../tables/victory';
import type { VictoryScreenProps } from '../types';
import { Certificate } from './Certificate';
import { VICTORY_SOUND } from './preloadVictoryScreen';
import { FinisherCount } from './FinisherCount';
import { GoldDivider } from './GoldDivider';
import { SecretStory } from './SecretStory';
import { StampsAroundLogo } from './StampsAroundLogo';
import { ItalicText } from './ItalicText';

const CLOSE_DELAY_MS = 550;

/** Celebrates that the player has visited every site. Unlike other celebrations, it is closed only by its button. */
export function VictoryScreen({ totalBadges, onClose }: VictoryScreenProps) {
  const t = useLanguageStore((state) => state.t.victory);
  const { animation, close } = useClosing(onClose);
  useBackHandler(close);
  const title = useRef<View>(null);
  useEffect(() => moveScreenReaderFocus(title.current), []);

  return (
    <ReducedMotionContext value={useReducedMotion()}>
      <AnimatedView animation={animation} style={styles.screen}>
        <ParchmentBackground />
        <KeyboardAvoidingView behavior="padding" style={{ flex: 1 }}>
          <ScrollView
            showsVerticalScrollIndicator={false}
            keyboardShouldPersistTaps="handled"
            contentContainerStyle={styles.content}
            testID="victory"
          >
            <InkDrops />
            <Ornament />
            <StampsAroundLogo />
            <AnimatedView animation={ANIMATIONS.title} style={styles.section}>
              <View ref={title} accessible tabIndex={-1} style={styles.title}>
                <Text variant="display" center color={colors.oak} style={styles.congratulations}>
                  {t.congratulations}
                </Text>
                <GoldDivider width={80} />
                <ItalicText variant="heading" color={VICTORY_PALETTE.inkDark}>
                  {`${t.youWalked}\n${t.thePathOfHistory}`}
                </ItalicText>
              </View>
            </AnimatedView>
            <AnimatedView animation={ANIMATIONS.body} style={styles.section}>
              <Text center color={VICTORY_PALETTE.inkDark}>
                {t.visitedAllSites}
              </Text>
              <Text center color={VICTORY_PALETTE.inkDark}>
                {t.historyLivesOn}
              </Text>
              <View style={styles.rank}>
                <GoldDivider />
                <Text variant="labelStrong" color={VICTORY_PALETTE.inkDark} style={styles.label}>
                  {t.titleAwarded}
                </Text>
                <ItalicText variant="title" color={colors.oak}>
                  {t.guardianTitle}
                </ItalicText>
                <GoldDivider />
              </View>
            </AnimatedView>
            <Certificate />
            <AnimatedView animation={ANIMATIONS.secret} style={styles.section}>
              <SecretStory />
            </AnimatedView>
            <AnimatedView animation={ANIMATIONS.counter} style={styles.section}>
              <FinisherCount visits={totalBadges} />
            </AnimatedView>
            <Button
              title={t.close}
              variant="brown"
              onPress={close}
              style={styles.close}
              testID="victory-close"
            />
            <Ornament />
          </ScrollView>
        </KeyboardAvoidingView>
      </AnimatedView>
    </ReducedMotionContext>
  );
}

/** Plays the fanfare, and fades the screen out when it is closed. */
function useClosing(onClose: () => void) {
  const [animation, setAnimation] = useState(ANIMATIONS.overlay);
  const openedAt = useRef(0);
  const stopSound = useRef<() => void>(undefined);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => {
    openedAt.current = Date.now();
    // Background sound, because that also plays when the phone is muted. This happens only once in the game.
    const fanfare = startBackgroundSound(VICTORY_SOUND, { loop: false, volume: 0.8 });
    fanfare.catch((error: unknown) => console.warn('Victory sound error:', error));
    stopSound.current = () =>
      void fanfare.then(
        ({ stop }) => stop(),
        () => undefined,
      );
    return () => {
      stopSound.current?.();
      clearTimeout(timer.current);
    };
  }, []);

  const close = () => {
    if (timer.current) return;
    stopSound.current?.();
    setAnimation(createFadeOut(Date.now() - openedAt.current));
    timer.current = setTimeout(onClose, CLOSE_DELAY_MS);
  };
  return { animation, close };
}

const InkDrops = () => (
  <AnimatedView animation={ANIMATIONS.ink} style={styles.inkDrops}>
    {VICTORY_LAYOUT.inkDots.map(({ x, y, size, opacity }, i) => (
      <View
        key={i}
        style={[
          styles.inkDrop,
          { left: x, top: y, width: size, height: size, borderRadius: size / 2, opacity },
        ]}
      />
    ))}
  </AnimatedView>
);

const Ornament = () => (
  <View style={styles.ornament} aria-hidden importantForAccessibility="no-hide-descendants">
    <View style={styles.line} />
    <Text variant="label" color={withOpacity(colors.oak, 0.31)}>
      ~ ~ ~
    </Text>
    <View style={styles.line} />
  </View>
);

const styles = StyleSheet.create({
  screen: { ...StyleSheet.absoluteFill, zIndex: 1000, overflow: 'hidden', backgroundColor: colors.parchment },
  content: { alignItems: 'center', paddingHorizontal: 24, paddingTop: 50, paddingBottom: 40 },
  inkDrops: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  inkDrop: { position: 'absolute', backgroundColor: VICTORY_PALETTE.inkDark },
  ornament: { flexDirection: 'row', alignItems: 'center', gap: space.m },
  line: { width: 60, height: 1, backgroundColor: withOpacity(colors.oak, 0.25) },
  section: {
    width: '100%',
    maxWidth: maxContentWidth.narrow,
    alignItems: 'center',
    gap: space.s,
    marginBottom: 28,
  },
  title: { alignItems: 'center', gap: space.m, outlineStyle: 'solid', outlineWidth: 0 },
  congratulations: { letterSpacing: 2 },
  rank: { alignItems: 'center', gap: space.m, marginTop: space.l },
  label: { letterSpacing: 2, textTransform: 'uppercase' },
  close: { minWidth: 200, marginBottom: 28 },
});
