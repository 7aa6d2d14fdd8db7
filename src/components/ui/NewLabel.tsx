import { StyleSheet, View } from 'react-native';

import { colors, radius, space } from '@/theme';

import { Text } from './Text';

/** Marks rewards that the player has not opened yet. */
export const NewLabel = () => (
  <View style={styles.label}>
    <Text variant="labelStrong" fixedFontSize>
      NEW
    </Text>
  </View>
);

const styles = StyleSheet.create({
  label: {
    paddingHorizontal: space.s,
    paddingVertical: 2,
    borderRadius: radius.round,
    backgroundColor: colors.newLabel,
  },
});
