import { StyleSheet, View } from 'react-native';

import { Icon, type IconName } from '@/components/ui/Icon';
import { Text } from '@/components/ui/Text';
import { colors, space } from '@/theme';

type Props = { icon: IconName; title: string; isFirst?: boolean; children: React.ReactNode };

export function TripQuestion({ icon, title, isFirst, children }: Props) {
  return (
    // The first question has the list of towns, which opens over the questions below.
    <View style={[styles.question, isFirst ? { zIndex: 1 } : styles.divided]}>
      <View style={styles.title}>
        <Icon name={icon} />
        <Text variant="name" style={{ flex: 1 }}>
          {title}
        </Text>
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  question: { padding: space.l, gap: space.m },
  divided: { borderTopWidth: 1, borderTopColor: colors.line },
  title: { flexDirection: 'row', alignItems: 'center', gap: space.s },
});
