import { StyleSheet, View } from 'react-native';

import { colors, mixColors } from '@/theme';

const STRIPES = Array.from({ length: 13 }, (_, index) => index);

/** A striped awning above the picture of a venue. */
export function Awning({ color, height }: { color: string; height: number }) {
  return (
    <View style={[styles.awning, { height }]} aria-hidden>
      {STRIPES.map((stripe) => (
        <View key={stripe} style={[styles.stripe, { backgroundColor: stripe % 2 ? colors.paper : color }]} />
      ))}
      <View style={[styles.pole, { backgroundColor: mixColors(color, colors.ink, 0.55) }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  awning: { position: 'absolute', top: 0, left: 0, right: 0, flexDirection: 'row' },
  stripe: { flex: 1, borderBottomLeftRadius: 12, borderBottomRightRadius: 12 },
  pole: { position: 'absolute', top: 0, left: 0, right: 0, height: 4 },
});
