import { Image, StyleSheet, View } from 'react-native';

import { Picture } from '@/components/ui/Picture';
import { colors } from '@/theme';

import { Centre, centred, Glow } from '../effects';
import { Moving } from '../Moving';
import { FILMS, LAYOUT, STAMPS } from '../tables/victory';

/** Stamps from all over the country spin out of the middle and settle around the star. */
export const StampCircle = () => (
  <View style={styles.circle}>
    <Centre>
      <Glow film={FILMS.glow} size={260} lights={[{ color: colors.gold, strength: 1 }]} />
      {STAMPS.map(({ image, film }, i) => (
        <Moving key={i} film={film} style={centred(52)}>
          <Picture source={image} fit="contain" style={styles.stamp} />
        </Moving>
      ))}
      <Moving film={FILMS.logo} style={centred(140)}>
        <Image source={require('../../../../assets/images/logo.webp')} style={styles.logo} />
      </Moving>
    </Centre>
  </View>
);

const styles = StyleSheet.create({
  circle: { width: LAYOUT.circleSide, height: LAYOUT.circleSide },
  stamp: { width: 52, height: 52, borderRadius: 26 },
  logo: { width: 140, height: 140 },
});
