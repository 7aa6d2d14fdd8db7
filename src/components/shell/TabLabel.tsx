import type { StyleProp, TextStyle } from 'react-native';

import { Text } from '@/components/ui/Text';

type Props = { text: string; color: string; style?: StyleProp<TextStyle> };

/** "Настройки" and "Leaderboard" are too long for a sixth of a small phone, unless they are set smaller. */
const sizeOf = ({ length }: string) => (length > 10 ? 8.4 : length > 8 ? 9 : 10);

export const TabLabel = ({ text, color, style }: Props) => (
  <Text kind="tab" color={color} numberOfLines={1} style={[{ fontSize: sizeOf(text) }, style]}>
    {text}
  </Text>
);
