import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/ui/Text';
import { colors, space } from '@/theme';

export function TitleBetweenLines({ text, onOak }: { text: string; onOak?: boolean }) {
  const lineStyle = [styles.line, { backgroundColor: onOak ? colors.gold : colors.edge }];
  return (
    <View style={styles.row}>
      <View style={lineStyle} />
      <Text variant="heading" center color={onOak ? colors.cream : colors.ink} style={{ flexShrink: 1 }}>
        {text}
      </Text>
      <View style={lineStyle} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.s,
    paddingHorizontal: space.m,
  },
  // The lines become shorter before the heading wraps.
  line: { flexGrow: 1, flexBasis: 10, maxWidth: 28, height: 1.5 },
});
