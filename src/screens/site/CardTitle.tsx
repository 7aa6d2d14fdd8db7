import { StyleSheet, View } from 'react-native';

import { Icon, type IconName } from '@/components/ui/Icon';
import { Text } from '@/components/ui/Text';
import { colors, space } from '@/theme';

type Props = { text: string; icon?: IconName; color?: string; iconColor?: string; end?: React.ReactNode };

export function CardTitle({ text, icon, color = colors.ink, iconColor, end }: Props) {
  return (
    <View style={styles.row}>
      {icon && <Icon name={icon} color={iconColor} />}
      <Text variant="heading" color={color} style={{ flex: 1 }}>
        {text}
      </Text>
      {end}
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center', gap: space.s } });
