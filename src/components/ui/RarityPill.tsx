import { StyleSheet, View } from 'react-native';

import { fade, radius, space } from '@/theme';

import { Text } from './Text';

/** How rare a thing is, in its colour. Made for dark grounds. */
export const RarityPill = ({ label, color }: { label: string; color: string }) => (
  <View style={[styles.pill, { backgroundColor: fade(color, 0.125), borderColor: fade(color, 0.376) }]}>
    <View style={[styles.dot, { backgroundColor: color }]} />
    <Text kind="strong" color={color} style={styles.label}>
      {label.toLocaleUpperCase()}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.s,
    paddingHorizontal: space.l,
    paddingVertical: space.s,
    borderWidth: 1.5,
    borderRadius: radius.round,
  },
  dot: { width: 10, height: 10, borderRadius: 5 },
  label: { letterSpacing: 1 },
});
