import { StyleSheet } from 'react-native';

import { Icon } from '@/components/ui/Icon';
import { Press } from '@/components/ui/Press';
import { Text } from '@/components/ui/Text';
import { space, touch } from '@/theme';
import { fill } from '@/translations/fill';
import { useLanguageStore } from '@/translations/useLanguageStore';

import { Moving } from '../motion/Moving';
import { FILMS, type THEMES } from '../tables/slot';

type Props = {
  total: number;
  theme: (typeof THEMES)[keyof typeof THEMES];
  /** A single reward shows its trophy here. In a list, the row of the total has it. */
  single: boolean;
  onClose: () => void;
};

/** The total and the close button. */
export function SlotSum({ total, theme, single, onClose }: Props) {
  const t = useLanguageStore((state) => state.t);
  return (
    <>
      {total > 0 && (
        <Moving film={FILMS.summary} style={styles.line}>
          {single && (
            <Moving film={FILMS.trophy}>
              <Icon name="emoji-events" size={32} color={theme.glow} />
            </Moving>
          )}
          <Text kind="display" color={theme.glow} style={styles.sum}>
            {fill(t.reward.total, { total })}
          </Text>
        </Moving>
      )}
      <Press
        onPress={onClose}
        style={[styles.close, { backgroundColor: `${theme.accent}20`, borderColor: `${theme.accent}40` }]}
        testID="slot-close"
      >
        <Text kind="strong" color={theme.accent}>
          {t.common.tapToClose}
        </Text>
      </Press>
    </>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: space.s },
  sum: { fontSize: 40, lineHeight: 46 },
  close: {
    minHeight: touch,
    justifyContent: 'center',
    paddingHorizontal: space.xxl,
    borderWidth: 1,
    borderRadius: 16,
  },
});
