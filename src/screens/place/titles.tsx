import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/ui/Text';
import { colors, space } from '@/theme';

type RuledProps = { text: string; color: string; kind?: 'name' | 'heading' };

/** A title between two short horizontal lines. */
export const TitleWithLines = ({ text, color, kind = 'name' }: RuledProps) => (
  <View style={styles.ruled}>
    <View style={[styles.line, { backgroundColor: color }]} />
    <Text variant={kind} color={color} center style={{ flexShrink: 1 }}>
      {text}
    </Text>
    <View style={[styles.line, { backgroundColor: color }]} />
  </View>
);

/** A title between two angle brackets. */
export function TitleInBrackets({ text, onDark }: { text: string; onDark?: boolean }) {
  const bracketColor = onDark ? colors.gold : colors.madder;
  return (
    <View style={[styles.row, { justifyContent: 'center' }]}>
      <Text variant="heading" color={bracketColor} aria-hidden>
        {'>'}
      </Text>
      <Text variant="heading" color={onDark ? colors.cream : colors.ink} style={{ flexShrink: 1 }} center>
        {text}
      </Text>
      <Text variant="heading" color={bracketColor} aria-hidden>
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
