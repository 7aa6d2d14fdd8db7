import type { StyleProp, TextStyle } from 'react-native';

import { Text } from '@/components/ui/Text';

type Props = { text: string; color: string; style?: StyleProp<TextStyle> };

/** The label of a tab, in one line. On small phones a long one, such as "Leaderboard", gets smaller letters. */
export const TabLabel = ({ text, color, style }: Props) => (
  <Text variant="tab" color={color} center keepWords style={style}>
    {text.replaceAll(' ', '\u00a0')}
  </Text>
);
