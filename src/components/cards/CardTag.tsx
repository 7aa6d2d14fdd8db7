import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/ui/Text';
import { radius, tintFor } from '@/theme';

/** Rarity, kind or era of a card, on the ground on which its colour can be read. */
export const CardTag = ({ text, color }: { text: string; color: string }) => (
  <View style={[styles.tag, { backgroundColor: tintFor(color) }]}>
    <Text kind="subStrong" fixed color={color}>
      {text}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  tag: { paddingHorizontal: 10, paddingVertical: 3, borderRadius: radius.chip },
});
