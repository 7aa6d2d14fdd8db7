import { useEffect, useRef, useState } from 'react';
import { KeyboardAvoidingView, ScrollView, StyleSheet, View } from 'react-native';

import { Button } from '@/components/ui/Button';
import { Parchment } from '@/components/ui/Parchment';
import { Text } from '@/components/ui/Text';
import { useReducedMotion } from '@/components/ui/useReducedMotion';
import { useBackButton } from '@/components/ui/useBackButton';
import { startAmbience } from '@/services/sound/ambience';
import { colors, column, fade, space } from '@/theme';
import { useLanguageStore } from '@/translations/useLanguageStore';

import { Moving } from '../motion/Moving';
import { Still } from '../motion/Moving.types';
import { takeFocus } from '../readerFocus';
import { FILMS, LAYOUT, leaving, VICTORY_PALETTE } from '../tables/victory';
import type { VictoryScreenProps } from '../types';
import { Certificate } from './Certificate';
import { FANFARE } from './getFinaleReady';
import { Finishers } from './Finishers';
import { Rule } from './Rule';
import { SecretStory } from './SecretStory';
import { StampCircle } from './StampCircle';
import { Written } from './Written';

const CALLBACK = 550;

/** The end of the journey: every place has been visited. A scroll that only its own button closes. */
export function VictoryScreen({ totalBadges, onClose }: VictoryScreenProps) {
  const t = useLanguageStore((state) => state.t.victory);
  const { film, close } = useScroll(onClose);
  useBackButton(close);
  const title = useRef<View>(null);
  useEffect(() => takeFocus(title.current), []);

  return (
    <Still value={useReducedMotion()}>
      <Moving film={film} style={styles.screen}>
        <Parchment />
        <KeyboardAvoidingView behavior="padding" style={{ flex: 1 }}>
          <ScrollView
            showsVerticalScrollIndicator={false}
            keyboardShouldPersistTaps="handled"
            contentContainerStyle={styles.content}
            testID="victory"
          >
            <Ink />
            <Ornament />
            <StampCircle />
            <Moving film={FILMS.title} style={styles.section}>
              <View ref={title} accessible tabIndex={-1} style={styles.title}>
                <Text kind="display" center color={colors.oak} style={styles.congratulations}>
                  {t.congratulations}
                </Text>
                <Rule width={80} />
                <Written kind="heading" color={VICTORY_PALETTE.inkDark}>
                  {`${t.youWalked}\n${t.thePathOfHistory}`}
                </Written>
              </View>
            </Moving>
            <Moving film={FILMS.body} style={styles.section}>
              <Text center color={VICTORY_PALETTE.inkDark}>
                {t.visitedAllSites}
              </Text>
              <Text center color={VICTORY_PALETTE.inkDark}>
                {t.historyLivesOn}
              </Text>
              <View style={styles.rank}>
                <Rule />
                <Text kind="labelStrong" color={VICTORY_PALETTE.inkDark} style={styles.label}>
                  {t.titleAwarded}
                </Text>
                <Written kind="title" color={colors.oak}>
                  {t.guardianTitle}
                </Written>
                <Rule />
              </View>
            </Moving>
            <Certificate />
            <Moving film={FILMS.secret} style={styles.section}>
              <SecretStory />
            </Moving>
            <Moving film={FILMS.counter} style={styles.section}>
              <Finishers visits={totalBadges} />
            </Moving>
            <Button
              title={t.close}
              look="brown"
              onPress={close}
              style={styles.close}
              testID="victory-close"
            />
            <Ornament />
          </ScrollView>
        </KeyboardAvoidingView>
      </Moving>
    </Still>
  );
}

/** The fanfare, and the way out: the caller hears of it once. */
function useScroll(onClose: () => void) {
  const [film, setFilm] = useState(FILMS.overlay);
  const opened = useRef(0);
  const silence = useRef<() => void>(undefined);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => {
    opened.current = Date.now();
    // Once in a journey, so it sounds in a silent phone too.
    const fanfare = startAmbience(FANFARE, { loop: false, volume: 0.8 });
    fanfare.catch((error: unknown) => console.warn('Victory sound error:', error));
    silence.current = () =>
      void fanfare.then(
        ({ stop }) => stop(),
        () => undefined,
      );
    return () => {
      silence.current?.();
      clearTimeout(timer.current);
    };
  }, []);

  const close = () => {
    if (timer.current) return;
    silence.current?.();
    setFilm(leaving(Date.now() - opened.current));
    timer.current = setTimeout(onClose, CALLBACK);
  };
  return { film, close };
}

/** Drops that the pen has left all over the scroll. */
const Ink = () => (
  <Moving film={FILMS.ink} style={styles.ink}>
    {LAYOUT.inkDots.map(({ x, y, size, opacity }, i) => (
      <View
        key={i}
        style={[styles.dot, { left: x, top: y, width: size, height: size, borderRadius: size / 2, opacity }]}
      />
    ))}
  </Moving>
);

const Ornament = () => (
  <View style={styles.ornament} aria-hidden importantForAccessibility="no-hide-descendants">
    <View style={styles.line} />
    <Text kind="label" color={fade(colors.oak, 0.31)}>
      ~ ~ ~
    </Text>
    <View style={styles.line} />
  </View>
);

const styles = StyleSheet.create({
  screen: { ...StyleSheet.absoluteFill, zIndex: 1000, overflow: 'hidden', backgroundColor: colors.parchment },
  content: { alignItems: 'center', paddingHorizontal: 24, paddingTop: 50, paddingBottom: 40 },
  ink: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  dot: { position: 'absolute', backgroundColor: VICTORY_PALETTE.inkDark },
  ornament: { flexDirection: 'row', alignItems: 'center', gap: space.m },
  line: { width: 60, height: 1, backgroundColor: fade(colors.oak, 0.25) },
  section: { width: '100%', maxWidth: column.narrow, alignItems: 'center', gap: space.s, marginBottom: 28 },
  title: { alignItems: 'center', gap: space.m, outlineStyle: 'solid', outlineWidth: 0 },
  congratulations: { letterSpacing: 2 },
  rank: { alignItems: 'center', gap: space.m, marginTop: space.l },
  label: { letterSpacing: 2, textTransform: 'uppercase' },
  close: { minWidth: 200, marginBottom: 28 },
});
