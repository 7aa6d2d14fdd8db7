import { View } from 'react-native';

import { colors } from '@/theme';

export const GoldDivider = ({ width = 160, color = colors.gold }: { width?: number; color?: string }) => (
  <View style={{ width, height: 2, backgroundColor: color }} />
);
