import { useState } from 'react';
import { StyleSheet, TextInput, View, type TextInputProps, type TextStyle } from 'react-native';

import { colors, bodyTextStyles, radius, space } from '@/theme';

import { Icon, type IconName } from './Icon';
import { Text } from './Text';

type Props = TextInputProps & { icon?: IconName; hasError?: boolean; right?: React.ReactNode };

/** A text input with an icon. Screen readers read its placeholder as its label. */
export function TextField(props: Props) {
  const { icon, hasError, right, style, placeholder, onFocus, onBlur, ...rest } = props;
  const [focused, setFocused] = useState(false);
  return (
    <View
      style={[styles.field, focused && { borderColor: colors.oak }, hasError && { borderColor: colors.red }]}
    >
      {icon && <Icon name={icon} size={20} color={colors.text2} />}
      <TextInput
        placeholder={placeholder}
        placeholderTextColor={colors.placeholder}
        accessibilityLabel={placeholder}
        onFocus={(event) => {
          setFocused(true);
          onFocus?.(event);
        }}
        onBlur={(event) => {
          setFocused(false);
          onBlur?.(event);
        }}
        {...rest}
        style={[styles.input, style]}
      />
      {right}
    </View>
  );
}

/** An error message above the fields of a form. */
export function FormError({ text }: { text: string }) {
  if (!text) return null;
  return (
    <View style={styles.error} accessibilityRole="alert" accessibilityLiveRegion="polite">
      <Icon name="error-outline" size={20} color={colors.red} />
      <Text variant="sub" color={colors.errorText} style={{ flex: 1, fontWeight: '500' }}>
        {text}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  field: {
    minHeight: 52,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingHorizontal: 14,
    borderWidth: 1.5,
    borderColor: colors.edge,
    borderRadius: radius.input,
    backgroundColor: colors.field,
  },
  input: {
    ...bodyTextStyles.body,
    lineHeight: undefined,
    flex: 1,
    minWidth: 0,
    // As high as the field, so that a tap near its border focuses it too.
    alignSelf: 'stretch',
    color: colors.ink,
    paddingVertical: 10,
    // The border of the field shows the focus, in place of the browser's outline.
    outlineStyle: 'solid',
    outlineWidth: 0,
    // Ends a placeholder that is too long for a small phone with dots.
    ...({ textOverflow: 'ellipsis' } as TextStyle),
  },
  error: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.s,
    padding: space.m,
    borderWidth: 1,
    borderColor: colors.red,
    borderRadius: radius.input,
    backgroundColor: colors.errorBackground,
  },
});
