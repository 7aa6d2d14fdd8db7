import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/ui/Icon';
import { Picture } from '@/components/ui/Picture';
import { RarityLabel } from '@/components/ui/RarityLabel';
import { Text } from '@/components/ui/Text';
import { useReducedMotion } from '@/components/ui/useReducedMotion';
import { RARITY_CONFIG } from '@/data/rarity';
import { cdnImage, cdnUrl } from '@/services/media';
import { playSoundEffect } from '@/services/sound/soundEffects';
import { colors, radius, space } from '@/theme';
import { useLanguageStore } from '@/translations/useLanguageStore';

import { LightBurst, EffectsCentre, centredStyle, GlyphParticle } from './effects';
import { AnimatedView } from './motion/AnimatedView';
import { CelebrationOverlay, overlayStyles, TapToCloseHint } from './CelebrationOverlay';
import { ANIMATIONS, FIREWORKS, BLUR_STEPS, FLYING_LIGHTS } from './tables/artifact';
import { RARITY_PARTICLE_COLORS } from './tables/badge';
import type { ArtifactRevealProps } from './types';
import { usePreloadSounds } from './usePreloadSounds';
import { useCelebrationState } from './useCelebrationState';
import { useCelebrationSize } from './useCelebrationSize';

const SOUND = { uri: cdnUrl('assets/audio/artifact-reveal.mp3') };
const PLACEHOLDER = cdnImage('assets/images/artifacts/unlock-artifact.webp');

/** An artifact that becomes sharp and clear. */
export function ArtifactReveal(props: ArtifactRevealProps) {
  const { visible, artifactName, artifactImage, xpReward = 0, lore, showFireworks = true, onClose } = props;
  const t = useLanguageStore((state) => state.t);
  const pictureSpace = Math.min(280, useCelebrationSize().height - 430);
  const still = useReducedMotion();
  const [blur, setBlur] = useState(20);
  usePreloadSounds(visible && showFireworks, SOUND);
  const reveal = useCelebrationState({
    visible,
    doneAfter: showFireworks ? 3200 : 1200,
    onDone: onClose,
    steps: [
      [0, () => setBlur(20)],
      ...BLUR_STEPS.map(([ms, value]): [number, () => void] => [ms, () => setBlur(value)]),
      [1000, () => showFireworks && playSoundEffect(SOUND, 0.8)],
    ],
  });
  const rarity = props.rarity in RARITY_CONFIG ? props.rarity : 'common';
  const { color } = RARITY_CONFIG[rarity];
  const particles = RARITY_PARTICLE_COLORS[rarity];
  const animations = ANIMATIONS[showFireworks ? 'full' : 'quiet'];

  return (
    <CelebrationOverlay
      reveal={reveal}
      appearing={animations.overlay}
      backdrop="rgba(10, 5, 2, 0.90)"
      accessibilityTexts={[t.reward.artifactUnlocked, artifactName, lore, t.common.tapToClose]}
      style={{ justifyContent: 'flex-start' }}
      testID="artifact-reveal"
    >
      <View style={{ flex: 1 }} />
      <View style={[styles.zone, { height: pictureSpace }]}>
        <EffectsCentre>
          <LightBurst
            animations={animations.burst}
            sizes={{ bloom: 440, halo: 236, glow: 280, impact: 220 }}
            rays={{ count: 12, length: 200 }}
            color={color}
          />
          {showFireworks &&
            FIREWORKS.map(({ def, animation }, i) => (
              <GlyphParticle
                key={i}
                animation={animation}
                symbol={def.symbol}
                color={particles[def.colorIdx]!}
              />
            ))}
          {showFireworks &&
            FLYING_LIGHTS.map(({ def, animation }, i) => (
              <AnimatedView
                key={i}
                animation={animation}
                style={[centredStyle(def.size), { borderRadius: def.size / 2, backgroundColor: color }]}
              />
            ))}
        </EffectsCentre>
        <AnimatedView animation={animations.artifact}>
          <Picture
            source={artifactImage ?? PLACEHOLDER}
            fit="contain"
            blur={still ? 0 : blur}
            style={[
              styles.picture,
              { width: pictureSpace - 40, height: pictureSpace - 40, borderColor: color },
            ]}
          />
        </AnimatedView>
      </View>

      <AnimatedView animation={animations.text} style={styles.texts}>
        <Text variant="sub" color={colors.goldLight} style={styles.unlocked}>
          {t.reward.artifactUnlocked}
        </Text>
        <Text variant="display" color={colors.cream} center>
          {artifactName}
        </Text>
        {!!lore && (
          <Text color={colors.goldLight} center numberOfLines={3} style={overlayStyles.line}>
            {lore}
          </Text>
        )}
        <View style={styles.row}>
          {xpReward > 0 && (
            <Text variant="number" color="#FFD700">
              +{xpReward} XP
            </Text>
          )}
          <RarityLabel rarity={rarity} />
        </View>
        <View style={[styles.hint, !reveal.done && { opacity: 0 }]}>
          <Icon name="collections" size={18} color={colors.gold} />
          <Text variant="sub" color={colors.gold}>
            {t.reward.viewInArtifacts}
          </Text>
        </View>
        <TapToCloseHint shown={reveal.done} />
      </AnimatedView>
      <View style={{ flex: 0.3 }} />
    </CelebrationOverlay>
  );
}

const styles = StyleSheet.create({
  zone: { width: '100%', alignItems: 'center', justifyContent: 'center' },
  picture: { borderWidth: 3, borderRadius: 20 },
  texts: { alignItems: 'center', marginTop: 20, marginHorizontal: 20 },
  unlocked: { letterSpacing: 2, marginBottom: space.xs },
  row: { flexDirection: 'row', alignItems: 'center', gap: space.l, marginTop: space.l },
  hint: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.s,
    marginTop: space.l,
    paddingHorizontal: space.l,
    paddingVertical: space.s,
    borderWidth: 1,
    borderRadius: radius.round,
    borderColor: `${colors.gold}33`,
    backgroundColor: `${colors.gold}1A`,
  },
});
