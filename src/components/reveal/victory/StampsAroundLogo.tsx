import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';

import { Icon } from '@/components/ui/Icon';
import { Picture } from '@/components/ui/Picture';
import { colors } from '@/theme';

import { EffectsCentre, centredStyle, GlowEffect } from '../effects';
import { AnimatedView } from '../motion/AnimatedView';
import { ANIMATIONS, VICTORY_LAYOUT, STAMP_ANIMATIONS } from '../tables/victory';
import type { PictureSource } from '../types';

/** Stamps that spin out of the centre and settle around the logo. */
export const StampsAroundLogo = () => (
  <View style={styles.circle}>
    <EffectsCentre>
      <GlowEffect animation={ANIMATIONS.glow} size={260} lights={[{ color: colors.gold, opacity: 1 }]} />
      {STAMP_ANIMATIONS.map(({ image, animation }, i) => (
        <AnimatedView key={i} animation={animation} style={[centredStyle(52), styles.stamp]}>
          <Stamp image={image} />
        </AnimatedView>
      ))}
      <AnimatedView animation={ANIMATIONS.logo} style={centredStyle(140)}>
        <Image source={require('../../../../assets/images/logo.webp')} style={styles.logo} />
      </AnimatedView>
    </EffectsCentre>
  </View>
);

/** A star is shown until the picture is loaded. */
function Stamp({ image }: { image: PictureSource }) {
  const [isLoaded, setLoaded] = useState(false);
  return (
    <>
      {!isLoaded && (
        <View style={styles.star}>
          <Icon name="star" size={28} color={colors.gold} />
        </View>
      )}
      <Picture source={image} fit="contain" onLoad={() => setLoaded(true)} style={styles.picture} />
    </>
  );
}

const styles = StyleSheet.create({
  circle: { width: VICTORY_LAYOUT.circleSide, height: VICTORY_LAYOUT.circleSide },
  // The stamps need a background of their own to be visible on the map.
  stamp: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 26,
    borderWidth: 1.5,
    borderColor: colors.gold,
    backgroundColor: colors.field,
  },
  star: { position: 'absolute' },
  picture: { width: 46, height: 46 },
  logo: { width: 140, height: 140 },
});
