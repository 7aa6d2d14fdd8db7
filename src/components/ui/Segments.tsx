import { StyleSheet, View } from 'react-native';

import { colors, radius, space } from '@/theme';

import { Press } from './Press';
import { Text } from './Text';

type Props<T extends string> = {
  options: readonly { key: T; title: string }[];
  chosen: T;
  onChoose: (key: T) => void;
};

/** One of a few views, chosen in a paper trough. */
export function Segments<T extends string>({ options, chosen, onChoose }: Props<T>) {
  return (
    <View style={styles.trough} accessibilityRole="tablist">
      {options.map(({ key, title }) => {
        const on = key === chosen;
        return (
          <Press
            key={key}
            accessibilityRole="tab"
            accessibilityState={{ selected: on }}
            onPress={() => onChoose(key)}
            style={[styles.segment, on && styles.on]}
          >
            <Text kind="subStrong" color={on ? colors.goldLight : colors.text2} center>
              {title}
            </Text>
          </Press>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  trough: {
    flexDirection: 'row',
    padding: space.xs,
    borderRadius: radius.card,
    borderWidth: 1,
    borderColor: colors.line,
    backgroundColor: colors.paper,
  },
  segment: {
    flex: 1,
    minHeight: 44,
    justifyContent: 'center',
    borderRadius: radius.chip,
    paddingHorizontal: space.xs,
  },
  on: { backgroundColor: colors.oak },
});
