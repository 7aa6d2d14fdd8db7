import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/ui/Text';
import { colors, space } from '@/theme';

type Props = { number: number; title: string; done: boolean; last?: boolean; children: React.ReactNode };

/** A numbered step of the form. The line to the next step turns red when this one is done. */
export function TransferStep({ number, title, done, last, children }: Props) {
  return (
    <View style={styles.step}>
      <View style={styles.numberColumn}>
        {!last && <View style={[styles.lineToNext, done && { borderColor: colors.madder }]} />}
        <View style={styles.number}>
          <Text variant="strong" color={colors.white} fixedFontSize>
            {number}
          </Text>
        </View>
      </View>
      <View style={[styles.content, last && { paddingBottom: 0 }]}>
        <Text variant="name" style={styles.title} accessibilityRole="header">
          {title}
        </Text>
        {children}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  step: { flexDirection: 'row', gap: space.m },
  numberColumn: { width: 30, alignItems: 'center' },
  lineToNext: {
    position: 'absolute',
    top: 30,
    bottom: 0,
    borderLeftWidth: 2,
    borderStyle: 'dashed',
    borderColor: colors.edge,
  },
  number: {
    width: 30,
    height: 30,
    borderRadius: 15,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.madder,
  },
  content: { flex: 1, gap: space.m, paddingBottom: space.xl },
  title: { lineHeight: 30 },
});
