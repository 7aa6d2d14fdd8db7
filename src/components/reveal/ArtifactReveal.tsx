import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/ui/Icon';
import { Picture } from '@/components/ui/Picture';
import { RarityPill } from '@/components/ui/RarityPill';
import { Text } from '@/components/ui/Text';
import { useReducedMotion } from '@/components/ui/useReducedMotion';
import { RARITY_CONFIG } from '@/data/rarity';
import { cdnImage, cdnUrl } from '@/services/media';
import { playOnce } from '@/services/sound/sound';
import { colors, radius, space } from '@/theme';
import { useLanguageStore } from '@/translations/useLanguageStore';

import { Burst, Centre, centred, Glyph } from './effects';
import { Moving } from './motion/Moving';
import { Stage, overlayStyles, TapHint } from './Stage';
import { FILMS, FIREWORKS, FOCUS, GLOWS } from './tables/artifact';
import { RARITY_PARTICLE_COLORS } from './tables/badge';
import type { ArtifactRevealProps } from './types';
import { useReady } from './useReady';
import { useReveal } from './useReveal';
import { useStageSize } from './useStageSize';

const SOUND = { uri: cdnUrl('assets/audio/artifact-reveal.mp3') };
const PLACEHOLDER = cdnImage('assets/images/artifacts/unlock-artifact.webp');

/** An artifact that becomes sharp and clear. */
export function ArtifactReveal(props: ArtifactRevealProps) {
  const { visible, artifactName, artifactImage, xpReward = 0, lore, showFireworks = true, onClose } = props;
  const t = useLanguageStore((state) => state.t);
  const pictureSpace = Math.min(280, useStageSize().height - 430);
  const still = useReducedMotion();
  const [blur, setBlur] = useState(20);
  useReady(visible && showFireworks, SOUND);
  const reveal = useReveal({
    visible,
    doneAfter: showFireworks ? 3200 : 1200,
    onDone: onClose,
    steps: [
      [0, () => setBlur(20)],
      ...FOCUS.map(([ms, value]): [number, () => void] => [ms, () => setBlur(value)]),
      [1000, () => showFireworks && playOnce(SOUND, 0.8)],
    ],
  });
  const rarity = props.rarity in RARITY_CONFIG ? props.rarity : 'common';
  const { color } = RARITY_CONFIG[rarity];
  const particles = RARITY_PARTICLE_COLORS[rarity];
  const animations = FILMS[showFireworks ? 'full' : 'quiet'];

  return (
    <Stage
      reveal={reveal}
      appearing={animations.overlay}
      backdrop="rgba(10, 5, 2, 0.90)"
      words={[t.reward.artifactUnlocked, artifactName, lore, t.common.tapToClose]}
      style={{ justifyContent: 'flex-start' }}
      testID="artifact-reveal"
    >
      <View style={{ flex: 1 }} />
      <View style={[styles.zone, { height: pictureSpace }]}>
        <Centre>
          <Burst
            films={animations.burst}
            sizes={{ bloom: 440, halo: 236, glow: 280, impact: 220 }}
            rays={{ count: 12, length: 200 }}
            color={color}
          />
          {showFireworks &&
            FIREWORKS.map(({ def, animation }, i) => (
              <Glyph key={i} film={animation} symbol={def.symbol} color={particles[def.colorIdx]!} />
            ))}
          {showFireworks &&
            GLOWS.map(({ def, animation }, i) => (
              <Moving
                key={i}
                film={animation}
                style={[centred(def.size), { borderRadius: def.size / 2, backgroundColor: color }]}
              />
            ))}
        </Centre>
        <Moving film={animations.artifact}>
          <Picture
            source={artifactImage ?? PLACEHOLDER}
            fit="contain"
            blur={still ? 0 : blur}
            style={[
              styles.picture,
              { width: pictureSpace - 40, height: pictureSpace - 40, borderColor: color },
            ]}
          />
        </Moving>
      </View>

      <Moving film={animations.text} style={styles.texts}>
        <Text kind="sub" color={colors.goldLight} style={styles.unlocked}>
          {t.reward.artifactUnlocked}
        </Text>
        <Text kind="display" color={colors.cream} center>
          {artifactName}
        </Text>
        {!!lore && (
          <Text color={colors.goldLight} center numberOfLines={3} style={overlayStyles.line}>
            {lore}
          </Text>
        )}
        <View style={styles.row}>
          {xpReward > 0 && (
            <Text kind="number" color="#FFD700">
              +{xpReward} XP
            </Text>
          )}
          <RarityPill rarity={rarity} />
        </View>
        <View style={[styles.hint, !reveal.done && { opacity: 0 }]}>
          <Icon name="collections" size={18} color={colors.gold} />
          <Text kind="sub" color={colors.gold}>
            {t.reward.viewInArtifacts}
          </Text>
        </View>
        <TapHint shown={reveal.done} />
      </Moving>
      <View style={{ flex: 0.3 }} />
    </Stage>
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
