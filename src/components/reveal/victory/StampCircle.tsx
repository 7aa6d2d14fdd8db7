import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';

import { Icon } from '@/components/ui/Icon';
import { Picture } from '@/components/ui/Picture';
import { colors } from '@/theme';

import { Centre, centred, Glow } from '../effects';
import { Moving } from '../motion/Moving';
import { FILMS, LAYOUT, STAMPS } from '../tables/victory';
import type { PictureSource } from '../types';

/** Stamps that spin out of the centre and settle around the logo. */
export const StampCircle = () => (
  <View style={styles.circle}>
    <Centre>
      <Glow film={FILMS.glow} size={260} lights={[{ color: colors.gold, strength: 1 }]} />
      {STAMPS.map(({ image, animation }, i) => (
        <Moving key={i} film={animation} style={[centred(52), styles.stamp]}>
          <Stamp image={image} />
        </Moving>
      ))}
      <Moving film={FILMS.logo} style={centred(140)}>
        <Image source={require('../../../../assets/images/logo.webp')} style={styles.logo} />
      </Moving>
    </Centre>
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
  circle: { width: LAYOUT.circleSide, height: LAYOUT.circleSide },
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
