import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { colors, space } from '@/theme';

import { Card } from './Card';
import { Icon } from './Icon';
import { Press } from './Press';
import { Text } from './Text';

type Props = {
  /** A picture, a `Disc`, a rank. */
  sign?: React.ReactNode;
  name: string;
  nameColor?: string;
  /** Name and line take the lines they need, in place of one each. */
  wraps?: boolean;
  /** Under the name: a text, or a row of several. */
  line?: React.ReactNode;
  /** In place of the chevron that a row gets when it leads somewhere. */
  end?: React.ReactNode;
  /** A card of its own, paper or dark, or one of several rows on a shared paper. */
  look?: 'paper' | 'dark' | 'bare';
  onPress?: () => void;
  label?: string;
  testID?: string;
  style?: StyleProp<ViewStyle>;
};

/** One thing in a list: its sign, its name over a second line, and where it leads. */
export function EntryRow(props: Props) {
  const { sign, name, nameColor, wraps, line, end, look = 'paper', style, ...pressing } = props;
  const dark = look === 'dark';
  const content = (
    <>
      {sign}
      <View style={{ flex: 1 }}>
        <Text
          kind="name"
          color={nameColor ?? (dark ? colors.cream : colors.ink)}
          numberOfLines={wraps ? undefined : 1}
        >
          {name}
        </Text>
        {typeof line !== 'string'
          ? line
          : line !== '' && (
              <Text
                kind="sub"
                color={dark ? colors.cream2 : colors.text2}
                balanced={dark}
                numberOfLines={wraps ? undefined : dark ? 2 : 1}
              >
                {line}
              </Text>
            )}
      </View>
      {end ||
        (pressing.onPress && (
          <Icon name="chevron-right" size={24} color={dark ? colors.gold : colors.text2} />
        ))}
    </>
  );
  if (look !== 'bare') {
    return (
      <Card look={look} {...pressing} style={[styles.row, dark && styles.dark, style]}>
        {content}
      </Card>
    );
  }
  return pressing.onPress ? (
    <Press {...pressing} style={[styles.row, style]}>
      {content}
    </Press>
  ) : (
    <View testID={pressing.testID} style={[styles.row, style]}>
      {content}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: space.m, minHeight: 60 },
  dark: { padding: 14 },
});
