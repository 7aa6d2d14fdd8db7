import { Image, StyleSheet, View } from 'react-native';

import { colors } from '@/theme';

/** The stitched band: once a screen, under its beam, banner or hero. */
export function Band() {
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
