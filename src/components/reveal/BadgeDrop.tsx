import { StyleSheet, View } from 'react-native';

import { BadgePortrait } from '@/components/badges/BadgePortrait';
import { Picture } from '@/components/ui/Picture';
import { RarityLabel } from '@/components/ui/RarityLabel';
import { Text } from '@/components/ui/Text';
import { RARITY_CONFIG } from '@/data/rarity';
import { cdnUrl } from '@/services/media';
import { playSoundEffect } from '@/services/sound/soundEffects';
import { colors } from '@/theme';
import { useLanguageStore } from '@/translations/useLanguageStore';
import { fillPlaceholders } from '@/translations/fillPlaceholders';

import { LightBurst, GlyphParticle, PrizeWithEffects } from './effects';
import { describeCollection, FacebookShareButton, POST_INVITATION } from './FacebookShareButton';
import { AnimatedView } from './motion/AnimatedView';
import { CelebrationOverlay, overlayStyles, TapToCloseHint } from './CelebrationOverlay';
import { ANIMATIONS, FIREWORKS, getMedalColors, RARITY_PARTICLE_COLORS } from './tables/badge';
import type { BadgeDropProps } from './types';
import { usePreloadSounds } from './usePreloadSounds';
import { useCelebrationState } from './useCelebrationState';
import { useCelebrationSize } from './useCelebrationSize';

function getSoundPath({ badgeType, rarity }: Pick<BadgeDropProps, 'badgeType' | 'rarity'>): string {
  if (badgeType === 'region') return 'assets/audio/badge-reward.mp3';
  if (badgeType !== 'medal') return 'assets/audio/badge-unlock.mp3';
  if (rarity === 'legendary' || rarity === 'epic') return 'assets/audio/medal-gold.mp3';
  return rarity === 'rare' ? 'assets/audio/medal-silver.mp3' : 'assets/audio/medal-bronze.mp3';
}

/** A badge or a medal falls onto the screen. */
export function BadgeDrop(props: BadgeDropProps) {
  const {
    visible,
    image,
    portrait,
    badgeName,
    badgeType,
    description,
    post = { name: badgeName, description },
    showFireworks = true,
    onComplete,
  } = props;
  const t = useLanguageStore((state) => state.t);
  const window = useCelebrationSize();
  const sound = { uri: cdnUrl(getSoundPath(props)) };
  usePreloadSounds(visible, sound);
  const reveal = useCelebrationState({
    visible,
    doneAfter: showFireworks ? 3200 : 1200,
    onDone: onComplete,
    steps: [[650, () => playSoundEffect(sound, 0.8)]],
  });
  const rarity = props.rarity in RARITY_CONFIG ? props.rarity : 'common';
  const isMedal = badgeType === 'medal';
  const { color, particles } = isMedal
    ? getMedalColors(rarity)
    : { color: RARITY_CONFIG[rarity].color, particles: RARITY_PARTICLE_COLORS[rarity] };
  const label = isMedal ? t.reward.youWon : t.reward.badge;
  const animations = ANIMATIONS[showFireworks ? 'full' : 'quiet'];

  // A medal is as large as the window allows. A badge leaves enough height for the text below it.
  const size = isMedal
    ? Math.min(600, window.width - 32, window.height * 0.55)
    : Math.min(320, window.height - 370);
  return (
    <CelebrationOverlay
      reveal={reveal}
      appearing={animations.overlay}
      backdrop="rgba(20, 12, 8, 0.90)"
      accessibilityTexts={[label, badgeName, description, t.common.tapToClose]}
      testID="badge-drop"
    >
      <AnimatedView animation={animations.shake} style={overlayStyles.column}>
        <PrizeWithEffects
          light={
            <>
              <LightBurst
                animations={animations.burst}
                sizes={{ bloom: 768, halo: 360, glow: 420, impact: 340 }}
                rays={{ count: 10, length: 320 }}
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
            </>
          }
          sparks={animations.sparkles.map((animation, i) => (
            <GlyphParticle key={i} animation={animation} color={particles[i % 5]!} />
          ))}
        >
          <AnimatedView animation={animations.badge}>
            <View style={styles.badge}>
              <Picture source={image} fit="contain" style={{ width: size, height: size }} />
              {portrait && <BadgePortrait source={portrait} badge={size} />}
            </View>
          </AnimatedView>
        </PrizeWithEffects>

        <AnimatedView animation={animations.text} style={styles.texts}>
          <Text variant="label" color={colors.gold} style={overlayStyles.label}>
            {label}
          </Text>
          <Text variant="display" color={colors.cream} center>
            {badgeName}
          </Text>
          {!!description && (
            <Text color={colors.goldLight} center style={overlayStyles.line}>
              {description}
            </Text>
          )}
        </AnimatedView>

        {!isMedal && (
          <AnimatedView animation={animations.pill} style={styles.pill}>
            <RarityLabel rarity={rarity} />
          </AnimatedView>
        )}

        {props.rarity === 'legendary' && (
          <View style={styles.share}>
            {reveal.done && (
              <FacebookShareButton
                siteName={post.name}
                message={({ userName, totalVisits }) =>
                  [
                    `🏆 ${userName} ${isMedal ? 'спечели' : 'отключи легендарната значка'} "${post.name}"!`,
                    ...(post.description ? [`✨ ${post.description}`] : []),
                    describeCollection(totalVisits),
                    POST_INVITATION,
                    '#Velmora #България #Легенда',
                  ].join('\n')
                }
                success={fillPlaceholders(t.share.badgePosted, { name: badgeName })}
              />
            )}
          </View>
        )}
        <TapToCloseHint shown={reveal.done} />
      </AnimatedView>
    </CelebrationOverlay>
  );
}

const styles = StyleSheet.create({
  badge: { alignItems: 'center', justifyContent: 'center' },
  texts: { alignItems: 'center', marginTop: 12 },
  pill: { marginTop: 18 },
  share: { minHeight: 48, marginTop: 20 },
});
