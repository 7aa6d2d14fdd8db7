import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/ui/Text';
import { colors, space } from '@/theme';

type RuledProps = { text: string; color: string; kind?: 'name' | 'heading' };

/** A title between two short horizontal lines. */
export const Ruled = ({ text, color, kind = 'name' }: RuledProps) => (
  <View style={styles.ruled}>
    <View style={[styles.line, { backgroundColor: color }]} />
    <Text kind={kind} color={color} center style={{ flexShrink: 1 }}>
      {text}
    </Text>
    <View style={[styles.line, { backgroundColor: color }]} />
  </View>
);

/** A title between two angle brackets. */
export function Framed({ text, onOak }: { text: string; onOak?: boolean }) {
  const bracketColor = onOak ? colors.gold : colors.madder;
  return (
    <View style={[styles.row, { justifyContent: 'center' }]}>
      <Text kind="heading" color={bracketColor} aria-hidden>
        {'>'}
      </Text>
      <Text kind="heading" color={onOak ? colors.cream : colors.ink} style={{ flexShrink: 1 }} center>
        {text}
      </Text>
      <Text kind="heading" color={bracketColor} aria-hidden>
        {'<'}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  ruled: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: space.m },
  line: { width: 32, height: 2, borderRadius: 1 },
  row: { flexDirection: 'row', alignItems: 'center', gap: space.s },
});
