import { View } from 'react-native';

import { colors } from '@/theme';

/** A stroke of gold between two thoughts. */
export const Rule = ({ width = 160, color = colors.gold }: { width?: number; color?: string }) => (
  <View style={{ width, height: 2, backgroundColor: color }} />
);
