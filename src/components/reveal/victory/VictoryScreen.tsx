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

const CLOSE_DELAY_MS = 550;

/** For players who have visited every site. Unlike other celebrations, it is closed only by its button. */
export function VictoryScreen({ totalBadges, onClose }: VictoryScreenProps) {
  const t = useLanguageStore((state) => state.t.victory);
  const { animation, close } = useClosing(onClose);
  useBackButton(close);
  const title = useRef<View>(null);
  useEffect(() => takeFocus(title.current), []);

  return (
    <Still value={useReducedMotion()}>
      <Moving film={animation} style={styles.screen}>
        <Parchment />
        <KeyboardAvoidingView behavior="padding" style={{ flex: 1 }}>
          <ScrollView
            showsVerticalScrollIndicator={false}
            keyboardShouldPersistTaps="handled"
            contentContainerStyle={styles.content}
            testID="victory"
          >
            <InkDrops />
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

/** Plays the fanfare, and fades the screen out when it is closed. */
function useClosing(onClose: () => void) {
  const [animation, setAnimation] = useState(FILMS.overlay);
  const openedAt = useRef(0);
  const stopSound = useRef<() => void>(undefined);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => {
    openedAt.current = Date.now();
    // Background sound, because that also plays when the phone is muted. This happens only once in the game.
    const fanfare = startAmbience(FANFARE, { loop: false, volume: 0.8 });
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
    setAnimation(leaving(Date.now() - openedAt.current));
    timer.current = setTimeout(onClose, CLOSE_DELAY_MS);
  };
  return { animation, close };
}

const InkDrops = () => (
  <Moving film={FILMS.ink} style={styles.inkDrops}>
    {LAYOUT.inkDots.map(({ x, y, size, opacity }, i) => (
      <View
        key={i}
        style={[
          styles.inkDrop,
          { left: x, top: y, width: size, height: size, borderRadius: size / 2, opacity },
        ]}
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
  inkDrops: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  inkDrop: { position: 'absolute', backgroundColor: VICTORY_PALETTE.inkDark },
  ornament: { flexDirection: 'row', alignItems: 'center', gap: space.m },
  line: { width: 60, height: 1, backgroundColor: fade(colors.oak, 0.25) },
  section: { width: '100%', maxWidth: column.narrow, alignItems: 'center', gap: space.s, marginBottom: 28 },
  title: { alignItems: 'center', gap: space.m, outlineStyle: 'solid', outlineWidth: 0 },
  congratulations: { letterSpacing: 2 },
  rank: { alignItems: 'center', gap: space.m, marginTop: space.l },
  label: { letterSpacing: 2, textTransform: 'uppercase' },
  close: { minWidth: 200, marginBottom: 28 },
});
