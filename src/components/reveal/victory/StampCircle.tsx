import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';

import { Icon } from '@/components/ui/Icon';
import { Picture } from '@/components/ui/Picture';
import { colors } from '@/theme';

import { Centre, centred, Glow } from '../effects';
import { Moving } from '../motion/Moving';
import { FILMS, LAYOUT, STAMPS } from '../tables/victory';
import type { PictureSource } from '../types';

/** Stamps from all over the country spin out of the middle and settle around the star. */
export const StampCircle = () => (
  <View style={styles.circle}>
    <Centre>
      <Glow film={FILMS.glow} size={260} lights={[{ color: colors.gold, strength: 1 }]} />
      {STAMPS.map(({ image, film }, i) => (
        <Moving key={i} film={film} style={[centred(52), styles.stamp]}>
          <Stamp image={image} />
        </Moving>
      ))}
      <Moving film={FILMS.logo} style={centred(140)}>
        <Image source={require('../../../../assets/images/logo.webp')} style={styles.logo} />
      </Moving>
    </Centre>
  </View>
);

/** A star holds its place until its picture is there. */
function Stamp({ image }: { image: PictureSource }) {
  const [isThere, setThere] = useState(false);
  return (
    <>
      {!isThere && (
        <View style={styles.star}>
          <Icon name="star" size={28} color={colors.gold} />
        </View>
      )}
      <Picture source={image} fit="contain" onLoad={() => setThere(true)} style={styles.picture} />
    </>
  );
}

const styles = StyleSheet.create({
  circle: { width: LAYOUT.circleSide, height: LAYOUT.circleSide },
  // Ink alone would be lost on the map.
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
