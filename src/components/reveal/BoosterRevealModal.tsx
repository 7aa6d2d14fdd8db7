import type { ComponentProps } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import Svg, { Circle } from 'react-native-svg';

import { Button } from '@/components/ui/Button';
import { Text } from '@/components/ui/Text';
import { cdnUrl } from '@/services/media';
import { playOnce } from '@/services/sound/sound';
import { colors, fade, space } from '@/theme';
import { useLanguageStore } from '@/translations/useLanguageStore';

import { centred, Glow, Prize } from './effects';
import { Moving } from './motion/Moving';
import { Stage } from './Stage';
import { FILMS } from './tables/booster';
import type { BoosterRevealProps } from './types';
import { useReveal } from './useReveal';
import { useStageSize } from './useStageSize';

const MUSIC = { uri: cdnUrl('assets/images/magazin/music-reward.mp3') };

/** Shows a booster that was just activated. It can be closed at any time. */
export function BoosterRevealModal({ visible, label, onClose }: BoosterRevealProps) {
  const awesome = useLanguageStore((state) => state.t.shop.awesome);
  const width = Math.min(420, useStageSize().width);
  const reveal = useReveal({
    visible,
    doneAfter: 0,
    onDone: onClose,
    steps: [[0, () => playOnce(MUSIC, 0.8)]],
  });
  return (
    <Stage
      reveal={reveal}
      appearing={FILMS.overlay}
      backdrop={fade('#0D0705', 0.92)}
      words={[label, awesome]}
      style={{ gap: space.xl }}
      testID="booster-reveal"
    >
      <View style={styles.scene}>
        <Prize
          light={
            <>
              <Glow
                film={FILMS.glow}
                size={350}
                lights={[
                  { color: '#FF9800', strength: 1 },
                  { color: '#FFB74D', strength: 1 },
                ]}
              />
              <Moving film={FILMS.dashes} style={centred(320)}>
                <DashedCircle size={320} stroke={colors.goldLight} strokeWidth={3} strokeDasharray="18 12" />
              </Moving>
              <Moving film={FILMS.dots} style={centred(400)}>
                <DashedCircle
                  size={400}
                  stroke={fade(colors.gold, 0.75)}
                  strokeWidth={5}
                  strokeDasharray="0.5 14"
                  strokeLinecap="round"
                />
              </Moving>
            </>
          }
        >
          <Moving film={FILMS.elixir}>
            <Image
              source={require('../../../assets/images/shop/booster-x2-reveal.webp')}
              resizeMode="contain"
              style={{ width, height: width * 0.62 }}
            />
          </Moving>
        </Prize>
      </View>
      <Moving film={FILMS.label} style={styles.label}>
        <Text kind="display" color={colors.goldLight} center>
          {label}
        </Text>
        <Button title={awesome} onPress={reveal.close} style={{ minWidth: 220 }} testID="awesome" />
      </Moving>
    </Stage>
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
