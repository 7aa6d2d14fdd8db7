import { Image, StyleSheet, View } from 'react-native';

import { colors, fade } from '@/theme';

/** The picture of an old map behind the screens. `veiled` covers it with a dark layer. */
export function Parchment({ veiled }: { veiled?: boolean }) {
  return (
    <View style={[StyleSheet.absoluteFill, { pointerEvents: 'none' }]} aria-hidden>
      <Image
        source={require('../../../assets/images/parchment.webp')}
        resizeMode="cover"
        style={styles.map}
      />
      {veiled && <View style={[StyleSheet.absoluteFill, { backgroundColor: fade(colors.ink, 0.9) }]} />}
    </View>
  );
}

const styles = StyleSheet.create({ map: { width: '100%', height: '100%' } });
