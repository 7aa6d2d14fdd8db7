import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { colors, space } from '@/theme';

import { Card } from './Card';
import { Icon } from './Icon';
import { Press } from './Press';
import { Text } from './Text';

type Props = {
  /** At the left end, such as a picture or an icon. */
  sign?: React.ReactNode;
  name: string;
  nameColor?: string;
  /** Long texts wrap. By default they are cut after one line. */
  wraps?: boolean;
  line?: React.ReactNode;
  /** At the right end, in place of the chevron of a row with `onPress`. */
  end?: React.ReactNode;
  /** A card, or without a frame ("bare"). */
  look?: 'paper' | 'dark' | 'bare';
  onPress?: () => void;
  label?: string;
  testID?: string;
  style?: StyleProp<ViewStyle>;
};

/** An item of a list: a title above a second line, with a picture at the left and a chevron at the right. */
export function EntryRow(props: Props) {
  const { sign: left, name: title, line: subtitle, end: right, look: variant = 'paper' } = props;
  const { onPress, label, testID, style } = props;
  const isDark = variant === 'dark';
  const titleColor = props.nameColor ?? (isDark ? colors.cream : colors.ink);
  const subtitleLines = isDark ? 2 : 1;
  const content = (
    <>
      {left}
      <View style={{ flex: 1 }}>
        <Text kind="name" color={titleColor} numberOfLines={props.wraps ? undefined : 1}>
          {title}
        </Text>
        {typeof subtitle !== 'string' && subtitle}
        {typeof subtitle === 'string' && subtitle !== '' && (
          <Text
            kind="sub"
            color={isDark ? colors.cream2 : colors.text2}
            balanced={isDark}
            numberOfLines={props.wraps ? undefined : subtitleLines}
          >
            {subtitle}
          </Text>
        )}
      </View>
      {right ||
        (onPress && <Icon name="chevron-right" size={24} color={isDark ? colors.gold : colors.text2} />)}
    </>
  );
  if (variant !== 'bare') {
    const cardStyle = [styles.row, isDark && styles.dark, style];
    return (
      <Card look={variant} onPress={onPress} label={label} testID={testID} style={cardStyle}>
        {content}
      </Card>
    );
  }
  return onPress ? (
    <Press onPress={onPress} label={label} testID={testID} style={[styles.row, style]}>
      {content}
    </Press>
  ) : (
    <View testID={testID} style={[styles.row, style]}>
      {content}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: space.m, minHeight: 60 },
  dark: { padding: 14 },
});
