import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import type { ComponentProps } from 'react';

import { colors } from '@/theme';

export type IconName = ComponentProps<typeof MaterialIcons>['name'];

/** An icon by name. It says nothing to a screen reader: the label belongs to what it stands on. */
export function Icon({
  name,
  size = 22,
  color = colors.madder,
}: {
  name: IconName;
  size?: number;
  color?: string;
}) {
  return <MaterialIcons name={name} size={size} color={color} aria-hidden importantForAccessibility="no" />;
}
