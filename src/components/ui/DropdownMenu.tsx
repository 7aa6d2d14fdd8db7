import { useIsFocused } from 'expo-router';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';

import { colors, paperSheet, radius, space, minTouchSize } from '@/theme';

import { Icon, type IconName } from './Icon';
import { PressableOpacity } from './PressableOpacity';
import { Text } from './Text';
import { useBackHandler } from './useBackHandler';
import { useIsLargeText } from './useIsLargeText';

type Props<T> = {
  options: readonly { value: T; icon: IconName; text: string }[];
  chosen: T;
  onChoose: (value: T) => void;
  isOpen: boolean;
  onToggle: () => void;
  /** Draws the open menu above the menus next to it. */
  onTop?: boolean;
  /** The icon of the button. By default it is that of the chosen option. */
  icon?: IconName;
  /** Aligns the open menu with the right end of the button. */
  alignRight?: boolean;
  testID?: string;
};

/** The average width of a letter on the button. */
const LETTER_WIDTH = 6.6;
/** The padding and icons of the button, with and without the icon at its left. */
const BUTTON_EXTRA_WIDTH = { withIcon: 69, withoutIcon: 45 };

/** A button that shows the chosen option and opens a menu with all options. */
export function DropdownMenu<T extends string | null>(props: Props<T>) {
  const { options, chosen, onChoose, isOpen, onToggle, testID } = props;
  // The menu stays open while the player looks at another tab, where the back button leads back.
  const isInFront = useIsFocused();
  useBackHandler(onToggle, isOpen && isInFront);
  // Three menus share one row, so small phones have no room for the icons.
  const hasIcon = useWindowDimensions().width >= 380;
  const isLargeText = useIsLargeText();
  const current = options.find(({ value }) => value === chosen)!;
  // The button is at least as wide as its longest word, so that no word breaks.
  const longestWord = Math.max(...current.text.split(' ').map((word) => word.length));
  const extraWidth = hasIcon ? BUTTON_EXTRA_WIDTH.withIcon : BUTTON_EXTRA_WIDTH.withoutIcon;
  const width = isLargeText ? '40%' : longestWord * LETTER_WIDTH + extraWidth;
  return (
    <View style={[{ flexGrow: 1, flexShrink: 1, flexBasis: width }, props.onTop && { zIndex: 1 }]}>
      <PressableOpacity
        onPress={onToggle}
        accessibilityState={{ expanded: isOpen }}
        testID={testID}
        style={styles.button}
      >
        {hasIcon && <Icon name={props.icon ?? current.icon} size={18} />}
        <Text variant="labelStrong" numberOfLines={2} style={{ flex: 1 }}>
          {current.text}
        </Text>
        <Icon name={isOpen ? 'expand-less' : 'expand-more'} size={20} color={colors.text2} />
      </PressableOpacity>
      {isOpen && (
        <ScrollView
          accessibilityRole="radiogroup"
          keyboardShouldPersistTaps="handled"
          style={[styles.menu, props.alignRight && { left: 'auto', right: 0 }]}
        >
          {options.map(({ value, icon, text }) => (
            <PressableOpacity
              key={text}
              accessibilityRole="radio"
              accessibilityState={{ checked: value === chosen }}
              onPress={() => onChoose(value)}
              style={[styles.option, value === chosen && { backgroundColor: colors.paperDim }]}
            >
              <Icon name={icon} size={20} />
              <Text variant={value === chosen ? 'subStrong' : 'sub'} style={{ flex: 1 }}>
                {text}
              </Text>
            </PressableOpacity>
          ))}
        </ScrollView>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  button: {
    ...paperSheet,
    flexGrow: 1,
    minHeight: minTouchSize,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingLeft: 9,
    paddingRight: 6,
    borderRadius: radius.input,
  },
  menu: {
    position: 'absolute',
    top: '100%',
    left: 0,
    width: 230,
    maxHeight: 420,
    marginTop: space.xs,
    borderWidth: 1,
    borderColor: colors.edge,
    borderBottomWidth: 3,
    borderRadius: radius.input,
    backgroundColor: colors.paper,
  },
  option: {
    minHeight: minTouchSize,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingHorizontal: space.m,
  },
});
