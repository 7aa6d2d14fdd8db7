import { useFocusEffect } from 'expo-router';
import { useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { EclipseRays } from '@/components/heroes/HeroSunBackground';
import { Icon } from '@/components/ui/Icon';
import { radialGlowStyle } from '@/components/ui/gradients';
import { Picture } from '@/components/ui/Picture';
import { Text } from '@/components/ui/Text';
import { useReducedMotion } from '@/components/ui/useReducedMotion';
import { HERO_VOICE_LINES } from '@/data/heroes/media';
import { cdnUrl } from '@/services/media';
import { isNarratorEnabled } from '@/services/sound/narrator';
import { playSoundEffect } from '@/services/sound/soundEffects';
import { colors, withOpacity, space } from '@/theme';
import { useLanguageStore } from '@/translations/useLanguageStore';

import { EffectsCentre, centredStyle, GlyphParticle, GoldenRays } from './effects';
import { LightEffect } from './LightEffect';
import { AnimatedView } from './motion/AnimatedView';
import { ScratchCoating, ScratchArea, ScratchProgress, useScratchGesture } from './ScratchCoating';
import { CelebrationOverlay, overlayStyles } from './CelebrationOverlay';
import { ANIMATIONS, PORTRAIT_SIZE, RAYS, NO_ANIMATION, STARS } from './tables/hero';
import type { HeroUnlockRevealProps } from './types';
import { usePreloadSounds } from './usePreloadSounds';
import { REDUCED_MOTION_DURATION_MS, useCelebrationState } from './useCelebrationState';

const UNLOCKED = { uri: cdnUrl('assets/audio/hero-unlock.mp3') };

/** A hero under a coating that the player scratches away. */
export function HeroUnlockReveal({ visible, image, heroName, heroSlug, onComplete }: HeroUnlockRevealProps) {
  const t = useLanguageStore((state) => state.t);
  const reveal = useCelebrationState({ visible, onDone: onComplete });
  const voicePath = heroSlug && HERO_VOICE_LINES[heroSlug];
  const voice = voicePath ? { uri: cdnUrl(voicePath) } : undefined;
  usePreloadSounds(visible, UNLOCKED, ...(voice ? [voice] : []));
  /** The value of `reveal.showing` when the hero was revealed. The next time, the hero is covered again. */
  const [revealedIn, setRevealedIn] = useState(0);
  const revealed = reveal.shown && revealedIn === reveal.showing;
  const still = useReducedMotion();

  const stopVoice = useRef(() => {});
  const speak = useEffectEvent(async () => {
    if (voice && (await isNarratorEnabled())) stopVoice.current = playSoundEffect(voice);
  });
  // The hero speaks on when the celebration is closed, but not when the player leaves the page.
  useFocusEffect(useCallback(() => () => stopVoice.current(), []));
  const finish = useEffectEvent(() => reveal.finish());
  useEffect(() => {
    if (!revealedIn) return;
    playSoundEffect(UNLOCKED, 0.8);
    const timers = [
      setTimeout(() => void speak(), 800),
      setTimeout(() => finish(), still ? REDUCED_MOTION_DURATION_MS : 1800),
    ];
    return () => timers.forEach(clearTimeout);
  }, [revealedIn, still]);

  const revealHero = () => setRevealedIn(reveal.showing);
  return (
    <CelebrationOverlay
      reveal={reveal}
      appearing={ANIMATIONS.overlay}
      backdrop="rgba(20, 12, 8, 0.92)"
      accessibilityTexts={
        revealed ? [t.reward.heroUnlocked, heroName, t.common.tapToContinue] : [t.reward.scratchHero]
      }
      // Players who cannot scratch reveal the hero by activating the view.
      onActivate={revealed ? reveal.close : revealHero}
      canBeLeft={!revealed}
      behind={revealed && <LightEffect />}
      testID="hero-unlock-reveal"
    >
      <Card image={image} heroName={heroName} revealed={revealed} done={reveal.done} onEnough={revealHero} />
    </CelebrationOverlay>
  );
}

type CardProps = Pick<HeroUnlockRevealProps, 'image' | 'heroName'> & {
  revealed: boolean;
  done: boolean;
  onEnough: () => void;
};

function Card({ image, heroName, revealed, done, onEnough }: CardProps) {
  const t = useLanguageStore((state) => state.t);
  const scratching = useScratchGesture(onEnough);
  return (
    <>
      <AnimatedView animation={revealed ? ANIMATIONS.shake : NO_ANIMATION} style={overlayStyles.column}>
        {revealed && (
          <EffectsCentre>
            <GoldenRays animation={ANIMATIONS.rays} rays={RAYS} />
            {STARS.map(({ def, animation, symbol }, i) => (
              <GlyphParticle
                key={i}
                animation={animation}
                symbol={symbol}
                color={def.size > 18 ? colors.goldLight : colors.gold}
              />
            ))}
          </EffectsCentre>
        )}

        <AnimatedView animation={revealed ? ANIMATIONS.hintGone : ANIMATIONS.hint} style={styles.hint}>
          <Icon name="touch-app" color={colors.goldLight} />
          <Text color={colors.goldLight}>{t.reward.scratchHero}</Text>
        </AnimatedView>

        <View>
          <EffectsCentre>
            {revealed ? (
              <AnimatedView
                animation={ANIMATIONS.aura}
                style={[
                  centredStyle(PORTRAIT_SIZE + 128),
                  radialGlowStyle({ color: colors.gold, opacity: 0.5 }),
                ]}
              />
            ) : (
              <View style={[centredStyle(PORTRAIT_SIZE * 2), styles.eclipse]}>
                <EclipseRays radius={100} color={colors.gold} />
              </View>
            )}
          </EffectsCentre>
          <AnimatedView animation={revealed ? ANIMATIONS.ring : NO_ANIMATION} style={styles.ring}>
            <View style={styles.portrait}>
              <Picture source={image} style={StyleSheet.absoluteFill} />
              {revealed && <AnimatedView animation={ANIMATIONS.gleam} style={styles.gleam} />}
              <ScratchCoating {...scratching} gone={revealed} />
            </View>
            <AnimatedView
              animation={revealed ? ANIMATIONS.ringGlow : ANIMATIONS.ringRest}
              style={styles.edge}
            />
          </AnimatedView>
        </View>

        <View style={styles.below}>
          {revealed ? (
            <AnimatedView animation={ANIMATIONS.text} style={styles.texts}>
              <View style={styles.label}>
                <Icon name="lock-open" color={colors.gold} />
                <Text variant="strong" color={colors.gold} style={[styles.onLight, { letterSpacing: 4 }]}>
                  {t.reward.heroUnlocked}
                </Text>
              </View>
              <Text variant="display" color={colors.cream} center style={styles.onLight}>
                {heroName}
              </Text>
            </AnimatedView>
          ) : (
            <ScratchProgress progress={scratching.progress} />
          )}
        </View>
        <Text variant="label" color={withOpacity(colors.goldLight, 0.5)} style={!done && { opacity: 0 }}>
          {t.common.tapToContinue}
        </Text>
      </AnimatedView>
      {!revealed && <ScratchArea {...scratching} />}
    </>
  );
}

const RING = PORTRAIT_SIZE + 8;

const styles = StyleSheet.create({
  hint: { flexDirection: 'row', alignItems: 'center', gap: space.s, marginBottom: 52 },
  ring: { width: RING, height: RING, alignItems: 'center', justifyContent: 'center' },
  eclipse: { alignItems: 'center', justifyContent: 'center', opacity: 0.55 },
  edge: {
    ...StyleSheet.absoluteFill,
    borderRadius: RING / 2,
    borderWidth: 4,
    borderColor: colors.gold,
    pointerEvents: 'none',
  },
  portrait: {
    width: PORTRAIT_SIZE,
    height: PORTRAIT_SIZE,
    borderRadius: PORTRAIT_SIZE / 2,
    overflow: 'hidden',
  },
  gleam: {
    position: 'absolute',
    left: 0,
    top: -30,
    width: 45,
    height: 280,
    borderRadius: 22,
    backgroundColor: 'rgba(255, 255, 255, 0.4)',
  },
  below: { minHeight: 110, justifyContent: 'flex-start', marginTop: 48 },
  // Keeps the text readable in front of the rays.
  onLight: { textShadowColor: colors.ink, textShadowOffset: { width: 0, height: 1 }, textShadowRadius: 12 },
  texts: { alignItems: 'center', gap: space.s },
  label: { flexDirection: 'row', alignItems: 'center', gap: space.s },
});
