import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Corona } from '@/components/heroes/HeroSun';
import { Icon } from '@/components/ui/Icon';
import { lit } from '@/components/ui/light';
import { Picture } from '@/components/ui/Picture';
import { Text } from '@/components/ui/Text';
import { useReducedMotion } from '@/components/ui/useReducedMotion';
import { HERO_VOICE_LINES } from '@/data/heroes/media';
import { cdnUrl } from '@/services/media';
import { narratorSpeaks } from '@/services/sound/narrator';
import { playOnce } from '@/services/sound/sound';
import { colors, fade, space } from '@/theme';
import { useLanguageStore } from '@/translations/useLanguageStore';

import { Centre, centred, Glyph, GoldenRays } from './effects';
import { LightEffect } from './LightEffect';
import { Moving } from './motion/Moving';
import { ScratchCoating, ScratchGround, ScratchProgress, useScratching } from './ScratchCoating';
import { Stage, overlayStyles } from './Stage';
import { FILMS, PORTRAIT_SIZE, RAYS, REST, STARS } from './tables/hero';
import type { HeroUnlockRevealProps } from './types';
import { useReady } from './useReady';
import { SOON, useReveal } from './useReveal';

const UNLOCKED = { uri: cdnUrl('assets/audio/hero-unlock.mp3') };

/** A hero under a coating that the player scratches away. */
export function HeroUnlockReveal({ visible, image, heroName, heroSlug, onComplete }: HeroUnlockRevealProps) {
  const t = useLanguageStore((state) => state.t);
  const reveal = useReveal({ visible, onDone: onComplete });
  const voicePath = heroSlug && HERO_VOICE_LINES[heroSlug];
  const voice = voicePath ? { uri: cdnUrl(voicePath) } : undefined;
  useReady(visible, UNLOCKED, ...(voice ? [voice] : []));
  /** The number of the showing in which the hero was revealed. */
  const [revealedIn, setRevealedIn] = useState(0);
  const revealed = reveal.shown && revealedIn === reveal.showing;
  const still = useReducedMotion();

  const speak = useEffectEvent(async () => {
    if (voice && (await narratorSpeaks())) playOnce(voice);
  });
  const finish = useEffectEvent(() => reveal.finish());
  useEffect(() => {
    if (!revealedIn) return;
    playOnce(UNLOCKED, 0.8);
    const timers = [setTimeout(() => void speak(), 800), setTimeout(() => finish(), still ? SOON : 1800)];
    return () => timers.forEach(clearTimeout);
  }, [revealedIn, still]);

  const revealHero = () => setRevealedIn(reveal.showing);
  return (
    <Stage
      reveal={reveal}
      appearing={FILMS.overlay}
      backdrop="rgba(20, 12, 8, 0.92)"
      words={revealed ? [t.reward.heroUnlocked, heroName, t.common.tapToContinue] : [t.reward.scratchHero]}
      // Players who cannot scratch reveal the hero by activating the view.
      onActivate={revealed ? reveal.close : revealHero}
      behind={revealed && <LightEffect />}
      testID="hero-unlock-reveal"
    >
      <Card image={image} heroName={heroName} revealed={revealed} done={reveal.done} onEnough={revealHero} />
    </Stage>
  );
}

type CardProps = Pick<HeroUnlockRevealProps, 'image' | 'heroName'> & {
  revealed: boolean;
  done: boolean;
  onEnough: () => void;
};

function Card({ image, heroName, revealed, done, onEnough }: CardProps) {
  const t = useLanguageStore((state) => state.t);
  const scratching = useScratching(onEnough);
  return (
    <>
      <Moving film={revealed ? FILMS.shake : REST} style={overlayStyles.column}>
        {revealed && (
          <Centre>
            <GoldenRays film={FILMS.rays} rays={RAYS} />
            {STARS.map(({ def, animation, symbol }, i) => (
              <Glyph
                key={i}
                film={animation}
                symbol={symbol}
                color={def.size > 18 ? colors.goldLight : colors.gold}
              />
            ))}
          </Centre>
        )}

        <Moving film={revealed ? FILMS.hintGone : FILMS.hint} style={styles.hint}>
          <Icon name="touch-app" color={colors.goldLight} />
          <Text color={colors.goldLight}>{t.reward.scratchHero}</Text>
        </Moving>

        <View>
          <Centre>
            {revealed ? (
              <Moving
                film={FILMS.aura}
                style={[centred(PORTRAIT_SIZE + 128), lit({ color: colors.gold, strength: 0.5 })]}
              />
            ) : (
              <View style={[centred(PORTRAIT_SIZE * 2), styles.eclipse]}>
                <Corona radius={100} color={colors.gold} />
              </View>
            )}
          </Centre>
          <Moving film={revealed ? FILMS.ring : REST} style={styles.ring}>
            <View style={styles.portrait}>
              <Picture source={image} style={StyleSheet.absoluteFill} />
              {revealed && <Moving film={FILMS.gleam} style={styles.gleam} />}
              <ScratchCoating {...scratching} gone={revealed} />
            </View>
            <Moving film={revealed ? FILMS.ringGlow : FILMS.ringRest} style={styles.edge} />
          </Moving>
        </View>

        <View style={styles.below}>
          {revealed ? (
            <Moving film={FILMS.text} style={styles.texts}>
              <View style={styles.label}>
                <Icon name="lock-open" color={colors.gold} />
                <Text kind="strong" color={colors.gold} style={[styles.onLight, { letterSpacing: 4 }]}>
                  {t.reward.heroUnlocked}
                </Text>
              </View>
              <Text kind="display" color={colors.cream} center style={styles.onLight}>
                {heroName}
              </Text>
            </Moving>
          ) : (
            <ScratchProgress progress={scratching.progress} />
          )}
        </View>
        <Text kind="label" color={fade(colors.goldLight, 0.5)} style={!done && { opacity: 0 }}>
          {t.common.tapToContinue}
        </Text>
      </Moving>
      {!revealed && <ScratchGround {...scratching} />}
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
