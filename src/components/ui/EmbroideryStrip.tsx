import { Image, StyleSheet, View } from 'react-native';

import { colors } from '@/theme';

/** A strip of embroidery pattern under the header of a screen. Each screen has at most one. */
export function EmbroideryStrip() {
  return (
    <View style={styles.band} aria-hidden>
      <Image
        source={require('../../../assets/images/band.webp')}
        resizeMode="repeat"
        style={styles.stitches}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  band: { height: 14, overflow: 'hidden', backgroundColor: colors.ink },
  stitches: { width: '100%', height: 14 },
});
