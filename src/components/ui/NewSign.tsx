import { StyleSheet, View } from 'react-native';

import { colors, radius, space } from '@/theme';

import { Text } from './Text';

/** Marks rewards that the player has not opened yet. */
export const NewSign = () => (
  <View style={styles.label}>
    <Text kind="labelStrong" fixed>
      NEW
    </Text>
  </View>
);

const styles = StyleSheet.create({
  label: {
    paddingHorizontal: space.s,
    paddingVertical: 2,
    borderRadius: radius.round,
    backgroundColor: colors.fresh,
  },
});
