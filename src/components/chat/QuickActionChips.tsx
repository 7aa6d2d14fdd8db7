import { StyleSheet, View } from 'react-native';

import { FadeInView } from '@/components/ui/FadeInView';
import { PressableOpacity } from '@/components/ui/PressableOpacity';
import { Text } from '@/components/ui/Text';
import type { QuickAction } from '@/rules/guide/quickActions';
import { colors, motion, radius, space } from '@/theme';

type Props = { actions: readonly QuickAction[]; onPress: (action: QuickAction) => void };

/** Suggested questions. The first and most urgent one is gold. */
export function QuickActionChips({ actions, onPress }: Props) {
  return (
    <View style={styles.tags}>
      {actions.map((action, index) => (
        <FadeInView
          key={action.id}
          slideUp
          duration={motion.appear}
          delay={index * 40}
          style={{ maxWidth: '100%' }}
        >
          <PressableOpacity
            style={[styles.tag, index === 0 && styles.first]}
            hitSlop={1}
            onPress={() => onPress(action)}
            testID={`chip-${action.id}`}
          >
            <View style={[styles.eye, index === 0 && { borderColor: colors.goldEdge }]} />
            <Text variant="subStrong" style={{ flexShrink: 1 }}>
              {action.label}
            </Text>
          </PressableOpacity>
        </FadeInView>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: space.s },
  tag: {
    minHeight: 46,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.s,
    paddingLeft: 10,
    paddingRight: space.l,
    paddingVertical: space.xs,
    borderWidth: 1,
    borderBottomWidth: 3,
    borderColor: colors.line,
    borderBottomColor: colors.edge,
    borderTopLeftRadius: 23,
    borderBottomLeftRadius: 23,
    borderTopRightRadius: radius.chip,
    borderBottomRightRadius: radius.chip,
    backgroundColor: colors.paper,
  },
  first: {
    backgroundColor: colors.gold,
    borderColor: colors.goldLight,
    borderBottomColor: colors.goldEdge,
  },
  eye: {
    width: 12,
    height: 12,
    borderRadius: 6,
    borderWidth: 2,
    borderColor: colors.edge,
    backgroundColor: colors.parchment,
  },
});
