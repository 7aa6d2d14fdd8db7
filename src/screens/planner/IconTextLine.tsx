import { StyleSheet, View } from 'react-native';

import { Icon, type IconName } from '@/components/ui/Icon';
import { Text } from '@/components/ui/Text';
import { colors, space } from '@/theme';

export const IconTextLine = ({ icon, text }: { icon: IconName; text: string }) => (
  <View style={styles.line}>
    <Icon name={icon} size={20} color={colors.goldDark} />
    <Text variant="sub" style={{ flex: 1 }}>
      {text}
    </Text>
  </View>
);

const styles = StyleSheet.create({ line: { flexDirection: 'row', gap: space.s } });
