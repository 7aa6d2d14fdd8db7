import { StyleSheet, Text } from 'react-native';

import { colors } from '@/theme';

import type { IconProps } from './Icon.types';
import icons from './icons.json';

export type { IconName } from './Icon.types';

const codePoints: Partial<Record<string, number>> = icons;

/** In a browser the icon font holds only the icons that the app uses. `npm run fonts` builds it. */
export function Icon({ name, size = 22, color = colors.madder }: IconProps) {
  return (
    <Text aria-hidden selectable={false} style={[styles.icon, { fontSize: size, color }]}>
      {String.fromCodePoint(codePoints[name] ?? 0x20)}
    </Text>
  );
}

const styles = StyleSheet.create({
  icon: { fontFamily: 'MaterialIcons', fontWeight: 'normal', fontStyle: 'normal' },
});
