import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';

import { colors, radius, space, touch } from '@/theme';

import { Icon, type IconName } from './Icon';
import { Press } from './Press';
import { Text } from './Text';
import { useBackButton } from './useBackButton';
import { useLargeType } from './useLargeType';

type Props<T> = {
  options: readonly { value: T; icon: IconName; text: string }[];
  chosen: T;
  onChoose: (value: T) => void;
  /** Who draws several of them says which are open. */
  isOpen: boolean;
  onToggle: () => void;
  /** Above the menus beside it. */
  onTop?: boolean;
  /** The button's sign, in place of the chosen one's. */
  icon?: IconName;
  /** The menu hangs from the right end of its button. */
  atEnd?: boolean;
  testID?: string;
};

/** As wide as a letter on the button. */
const LETTER = 6.6;

/** A button that shows what is chosen, with the other choices in a menu below it. */
export function ChoiceMenu<T extends string | null>(props: Props<T>) {
  const { options, chosen, onChoose, isOpen, onToggle, atEnd, testID } = props;
  useBackButton(onToggle, isOpen);
  // Three of them share the width of a small phone.
  const hasRoom = useWindowDimensions().width >= 380;
  const isLarge = useLargeType();
  const now = options.find(({ value }) => value === chosen)!;
  // The longest word stays whole: several menus share a row as long as theirs do.
  const word = Math.max(...now.text.split(' ').map(({ length }) => length)) * LETTER;
  const width = isLarge ? '40%' : word + (hasRoom ? 69 : 45);
  return (
    <View style={[{ flexGrow: 1, flexShrink: 1, flexBasis: width }, props.onTop && { zIndex: 1 }]}>
      <Press
        onPress={onToggle}
        accessibilityState={{ expanded: isOpen }}
        testID={testID}
        style={styles.button}
      >
        {hasRoom && <Icon name={props.icon ?? now.icon} size={18} />}
        <Text kind="labelStrong" numberOfLines={2} style={{ flex: 1 }}>
          {now.text}
        </Text>
        <Icon name={isOpen ? 'expand-less' : 'expand-more'} size={20} color={colors.text2} />
      </Press>
      {isOpen && (
        <ScrollView
          accessibilityRole="radiogroup"
          keyboardShouldPersistTaps="handled"
          style={[styles.menu, atEnd && { left: 'auto', right: 0 }]}
        >
          {options.map(({ value, icon, text }) => (
            <Press
              key={text}
              accessibilityRole="radio"
              accessibilityState={{ checked: value === chosen }}
              onPress={() => onChoose(value)}
              style={[styles.option, value === chosen && { backgroundColor: colors.paperDim }]}
            >
              <Icon name={icon} size={20} />
              <Text kind={value === chosen ? 'subStrong' : 'sub'} style={{ flex: 1 }}>
                {text}
              </Text>
            </Press>
          ))}
        </ScrollView>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  button: {
    flexGrow: 1,
    minHeight: touch,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingLeft: 9,
    paddingRight: 6,
    borderWidth: 1,
    borderColor: colors.line,
    borderBottomWidth: 3,
    borderBottomColor: colors.edge,
    borderRadius: radius.input,
    backgroundColor: colors.paper,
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
    minHeight: touch,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingHorizontal: space.m,
  },
});
