import type { StyleProp, TextStyle } from 'react-native';

import { Text } from '@/components/ui/Text';

type Props = { text: string; color: string; style?: StyleProp<TextStyle> };

/** "Leaderboard" and "Clasificación" are too long for a sixth of a small phone, unless they are set smaller. */
export const TabLabel = ({ text, color, style }: Props) => (
  <Text kind="tab" color={color} numberOfLines={1} style={[text.length > 9 && { fontSize: 9 }, style]}>
    {text}
  </Text>
);
