import type { ComponentProps } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import Svg, { Circle } from 'react-native-svg';

import { Button } from '@/components/ui/Button';
import { Text } from '@/components/ui/Text';
import { cdnUrl } from '@/services/media';
import { playSoundEffect } from '@/services/sound/soundEffects';
import { colors, withOpacity, space } from '@/theme';
import { useLanguageStore } from '@/translations/useLanguageStore';

import { centredStyle, GlowEffect, PrizeWithEffects } from './effects';
import { AnimatedView } from './motion/AnimatedView';
import { CelebrationOverlay } from './CelebrationOverlay';
import { ANIMATIONS } from './tables/booster';
import type { BoosterRevealProps } from './types';
import { useCelebrationState } from './useCelebrationState';
import { useCelebrationSize } from './useCelebrationSize';

const MUSIC = { uri: cdnUrl('assets/images/magazin/music-reward.mp3') };

/** Shows a booster that was just activated. It can be closed at any time. */
export function BoosterRevealModal({ visible, label, onClose }: BoosterRevealProps) {
  const awesome = useLanguageStore((state) => state.t.shop.awesome);
  const width = Math.min(420, useCelebrationSize().width);
  const reveal = useCelebrationState({
    visible,
    doneAfter: 0,
    onDone: onClose,
    steps: [[0, () => playSoundEffect(MUSIC, 0.8)]],
  });
  return (
    <CelebrationOverlay
      reveal={reveal}
      appearing={ANIMATIONS.overlay}
      backdrop={withOpacity('#0D0705', 0.92)}
      accessibilityTexts={[label, awesome]}
      style={{ gap: space.xl }}
      testID="booster-reveal"
    >
      <View style={styles.scene}>
        <PrizeWithEffects
          light={
            <>
              <GlowEffect
                animation={ANIMATIONS.glow}
                size={350}
                lights={[
                  { color: '#FF9800', opacity: 1 },
                  { color: '#FFB74D', opacity: 1 },
                ]}
              />
              <AnimatedView animation={ANIMATIONS.dashes} style={centredStyle(320)}>
                <DashedCircle size={320} stroke={colors.goldLight} strokeWidth={3} strokeDasharray="18 12" />
              </AnimatedView>
              <AnimatedView animation={ANIMATIONS.dots} style={centredStyle(400)}>
                <DashedCircle
                  size={400}
                  stroke={withOpacity(colors.gold, 0.75)}
                  strokeWidth={5}
                  strokeDasharray="0.5 14"
                  strokeLinecap="round"
                />
              </AnimatedView>
            </>
          }
        >
          <AnimatedView animation={ANIMATIONS.elixir}>
            <Image
              source={require('../../../assets/images/shop/booster-x2-reveal.webp')}
              resizeMode="contain"
              style={{ width, height: width * 0.62 }}
            />
          </AnimatedView>
        </PrizeWithEffects>
      </View>
      <AnimatedView animation={ANIMATIONS.label} style={styles.label}>
        <Text variant="display" color={colors.goldLight} center>
          {label}
        </Text>
        <Button title={awesome} onPress={reveal.close} style={{ minWidth: 220 }} testID="awesome" />
      </AnimatedView>
    </CelebrationOverlay>
  );
}

const DashedCircle = ({ size, ...line }: { size: number } & ComponentProps<typeof Circle>) => (
  <Svg width={size} height={size}>
    <Circle cx={size / 2} cy={size / 2} r={size / 2 - 4} fill="none" {...line} />
  </Svg>
);

const styles = StyleSheet.create({
  scene: { height: 400, alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' },
  label: { alignItems: 'center', gap: space.xl, paddingHorizontal: space.l },
});
