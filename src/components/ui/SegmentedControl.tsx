import { StyleSheet, View } from 'react-native';

import { colors, withOpacity, radius, space } from '@/theme';

import { Icon, type IconName } from './Icon';
import { PressableOpacity } from './PressableOpacity';
import { Text } from './Text';
import { useIsLargeText } from './useIsLargeText';

type Props<T extends string> = {
  options: readonly { key: T; title: string; icon?: IconName }[];
  chosen: T;
  onChoose: (key: T) => void;
  /** The background color on a dark page, where the texts are light. */
  darkBackground?: string;
};

/** Tabs in one bar, for switching between a few views of a page. */
export function SegmentedControl<T extends string>({ options, chosen, onChoose, darkBackground }: Props<T>) {
  const isLargeText = useIsLargeText();
  const textColor = darkBackground ? colors.cream2 : colors.text2;
  const selectedStyle = darkBackground ? styles.selectedOnDark : styles.selected;
  return (
    <View
      style={[
        styles.bar,
        darkBackground !== undefined && [styles.darkBar, { backgroundColor: darkBackground }],
        isLargeText && { flexDirection: 'column' },
      ]}
      accessibilityRole="tablist"
    >
      {options.map(({ key, title, icon }) => {
        const isSelected = key === chosen;
        const color = isSelected ? colors.goldLight : textColor;
        return (
          <PressableOpacity
            key={key}
            accessibilityRole="tab"
            accessibilityState={{ selected: isSelected }}
            onPress={() => onChoose(key)}
            testID={`segment-${key}`}
            style={[styles.segment, !isLargeText && styles.inRow, isSelected && selectedStyle]}
          >
            {icon && <Icon name={icon} size={18} color={color} />}
            <Text variant="subStrong" color={color} center style={{ flexShrink: 1 }}>
              {title}
            </Text>
          </PressableOpacity>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    padding: space.xs,
    borderRadius: radius.card,
    borderWidth: 1,
    borderColor: colors.line,
    backgroundColor: colors.paper,
  },
  darkBar: { borderColor: withOpacity(colors.cream, 0.2) },
  segment: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.xs,
    minHeight: 44,
    borderRadius: radius.chip,
    paddingHorizontal: space.xs,
  },
  // Without a basis, so that longer titles get more of the row.
  inRow: { flexGrow: 1, flexShrink: 1 },
  selected: { backgroundColor: colors.oak },
  selectedOnDark: { backgroundColor: withOpacity(colors.cream, 0.16) },
});
