import { StyleSheet } from 'react-native';

import { Icon } from '@/components/ui/Icon';
import { PressableOpacity } from '@/components/ui/PressableOpacity';
import { Text } from '@/components/ui/Text';
import { space, minTouchSize } from '@/theme';
import { fillPlaceholders } from '@/translations/fillPlaceholders';
import { useLanguageStore } from '@/translations/useLanguageStore';

import { AnimatedView } from '../motion/AnimatedView';
import { ANIMATIONS, type SLOT_THEMES } from '../tables/slot';

type Props = {
  total: number;
  theme: (typeof SLOT_THEMES)[keyof typeof SLOT_THEMES];
  /** A single reward shows its trophy here. In a list, the row of the total has it. */
  single: boolean;
  onClose: () => void;
};

/** The total and the close button. */
export function SlotSummary({ total, theme, single, onClose }: Props) {
  const t = useLanguageStore((state) => state.t);
  return (
    <>
      {total > 0 && (
        <AnimatedView animation={ANIMATIONS.summary} style={styles.line}>
          {single && (
            <AnimatedView animation={ANIMATIONS.trophy}>
              <Icon name="emoji-events" size={32} color={theme.glow} />
            </AnimatedView>
          )}
          <Text variant="display" color={theme.glow} style={styles.sum}>
            {fillPlaceholders(t.reward.total, { total })}
          </Text>
        </AnimatedView>
      )}
      <PressableOpacity
        onPress={onClose}
        style={[styles.close, { backgroundColor: `${theme.accent}20`, borderColor: `${theme.accent}40` }]}
        testID="slot-close"
      >
        <Text variant="strong" color={theme.accent}>
          {t.common.tapToClose}
        </Text>
      </PressableOpacity>
    </>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: space.s },
  sum: { fontSize: 40, lineHeight: 46 },
  close: {
    minHeight: minTouchSize,
    justifyContent: 'center',
    paddingHorizontal: space.xxl,
    borderWidth: 1,
    borderRadius: 16,
  },
});
