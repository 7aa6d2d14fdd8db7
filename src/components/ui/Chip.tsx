import { StyleSheet, View } from 'react-native';

import { colors, getContrast, radius, space, maxFontScale, getTintedBackground } from '@/theme';

import { Icon, type IconName } from './Icon';
import { Text } from './Text';

type Props = {
  text: string;
  icon?: IconName;
  color?: string;
  /** Keeps the text from growing with the phone's text size, for chips next to a picture of a fixed size. */
  fixedFontSize?: boolean;
};

/** The lowest contrast at which WCAG AA calls small text readable. */
const MIN_TEXT_CONTRAST = 4.5;

/** A small label with an icon. Its text takes the given color only when there is enough contrast. */
export function Chip({ text, icon, color, fixedFontSize }: Props) {
  const background = color ? getTintedBackground(color) : colors.paperDim;
  const isReadable = (candidate: string) => getContrast(candidate, background) >= MIN_TEXT_CONTRAST;
  const textColor = [color ?? colors.ink, colors.ink].find(isReadable) ?? colors.cream;
  return (
    <View style={[styles.chip, { backgroundColor: background }]}>
      {icon && <Icon name={icon} size={16} color={color ?? textColor} />}
      <Text
        variant="subStrong"
        maxFontSizeMultiplier={fixedFontSize ? maxFontScale.none : maxFontScale.title}
        color={textColor}
        style={{ flexShrink: 1 }}
      >
        {text}
      </Text>
    </View>
  );
}

/** A counter for dark headers, such as "37/219". */
export function CountBadge({ text, icon }: { text: string; icon?: IconName }) {
  return (
    <View style={styles.count}>
      {icon && <Icon name={icon} size={16} color={colors.goldLight} />}
      <Text
        variant="subStrong"
        maxFontSizeMultiplier={maxFontScale.title}
        color={colors.goldLight}
        style={{ fontVariant: ['tabular-nums'] }}
      >
        {text}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    maxWidth: '100%',
    gap: space.xs,
    paddingHorizontal: 10,
    paddingVertical: space.xs,
    borderRadius: radius.chip,
  },
  count: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.xs,
    paddingHorizontal: space.m,
    paddingVertical: 5,
    borderWidth: 1.5,
    borderColor: colors.gold,
    borderRadius: radius.round,
  },
});
