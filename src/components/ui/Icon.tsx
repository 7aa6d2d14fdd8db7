import MaterialIcons from '@expo/vector-icons/MaterialIcons';

import { colors } from '@/theme';

import type { IconProps } from './Icon.types';

export type { IconName } from './Icon.types';

/** An icon by its MaterialIcons name. Screen readers skip it: the button or text around it has the label. */
export function Icon({ name, size = 22, color = colors.madder }: IconProps) {
  return <MaterialIcons name={name} size={size} color={color} aria-hidden importantForAccessibility="no" />;
}
