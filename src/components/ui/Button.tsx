import { ActivityIndicator, Pressable, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { colors, radius, space, touch } from '@/theme';

import { Icon, type IconName } from './Icon';
import { Text } from './Text';

type Look = 'primary' | 'secondary' | 'onOak' | 'brown' | 'destructive' | 'facebook';

type Props = {
  title: string;
  onPress: () => void;
  look?: Look;
  icon?: IconName;
  iconAfter?: boolean;
  /** A second, smaller sign after the text. */
  endIcon?: IconName;
  busy?: boolean;
  disabled?: boolean;
  label?: string;
  testID?: string;
  style?: StyleProp<ViewStyle>;
};

const inks: Record<Look, string> = {
  primary: colors.ink,
  secondary: colors.oak,
  onOak: colors.goldLight,
  brown: colors.cream,
  destructive: colors.red,
  facebook: colors.white,
};

/** A button with an edge to sink onto. One `primary` a view; destructive ones are never filled. */
export function Button(props: Props) {
  const { title, onPress, look = 'primary', icon, iconAfter, busy = false, disabled = false } = props;
  const solid = look === 'primary' || look === 'brown' || look === 'facebook';
  const ink = inks[look];
  const sign = icon && <Icon name={icon} size={22} color={ink} />;
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={props.label ?? title}
      aria-busy={busy}
      disabled={disabled || busy}
      onPress={onPress}
      testID={props.testID}
      style={({ pressed }) => [
        styles.base,
        solid ? styles.solid : styles.outline,
        styles[look],
        pressed && (solid ? styles.sunk : styles.faint),
        (busy || disabled) && { opacity: 0.6 },
        props.style,
      ]}
    >
      {/* The text stays, unseen, while the button is busy: its size does not change. */}
      <View style={[styles.row, busy && { opacity: 0 }]}>
        {!iconAfter && sign}
        <Text kind="strong" color={ink} center style={{ flexShrink: 1 }}>
          {title}
        </Text>
        {iconAfter && sign}
        {props.endIcon && <Icon name={props.endIcon} size={18} color={ink} />}
      </View>
      {busy && <ActivityIndicator color={ink} style={StyleSheet.absoluteFill} />}
    </Pressable>
  );
}

type TextButtonProps = {
  title: string;
  onPress: () => void;
  color?: string;
  underline?: boolean;
  testID?: string;
};

/** Bold text alone, for what may also be done. */
export function TextButton({ title, onPress, color = colors.oak, underline, testID }: TextButtonProps) {
  return (
    <Pressable
      accessibilityRole="button"
      onPress={onPress}
      testID={testID}
      style={({ pressed }) => [styles.quiet, pressed && styles.faint]}
    >
      <Text kind="strong" color={color} center style={underline && { textDecorationLine: 'underline' }}>
        {title}
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  base: { minHeight: 52, borderRadius: radius.card, justifyContent: 'center', paddingHorizontal: space.l },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.s,
    paddingVertical: 10,
  },
  solid: { borderTopWidth: 1.5, borderBottomWidth: 4 },
  sunk: { transform: [{ translateY: 3 }], borderBottomWidth: 1, marginBottom: 3 },
  outline: { borderWidth: 1.5 },
  faint: { opacity: 0.7 },
  primary: {
    backgroundColor: colors.gold,
    borderTopColor: colors.goldLight,
    borderBottomColor: colors.goldEdge,
  },
  facebook: {
    backgroundColor: colors.facebook,
    borderTopColor: colors.facebook,
    borderBottomColor: colors.facebookEdge,
  },
  brown: {
    backgroundColor: colors.text2,
    borderTopColor: colors.placeholder,
    borderBottomColor: colors.ink,
  },
  secondary: { borderColor: colors.edge },
  onOak: { borderColor: colors.gold },
  destructive: { borderWidth: 2, borderColor: colors.red },
  quiet: { minHeight: touch, justifyContent: 'center', paddingHorizontal: space.m },
});
