import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/ui/Icon';
import { Text } from '@/components/ui/Text';
import { colors, withOpacity, space } from '@/theme';
import { useLanguageStore } from '@/translations/useLanguageStore';

/** A lock, a title and a subtitle: the top of everything that asks a guest to sign in. */
export function LoginPromptHeader({
  onOak: onDark,
  isAlone: isLarge,
}: {
  onOak?: boolean;
  isAlone?: boolean;
}) {
  const { title, subtitle } = useLanguageStore((state) => state.t.authGate);
  const size = isLarge ? 104 : 72;
  return (
    <View style={styles.header}>
      <View
        style={[
          styles.lock,
          onDark && styles.lockOnDark,
          { width: size, height: size, borderRadius: size / 2 },
        ]}
      >
        <Icon name="lock-outline" size={size / 2} color={onDark ? colors.gold : colors.goldLight} />
      </View>
      <Text variant="title" center color={onDark ? colors.cream : colors.ink}>
        {title}
      </Text>
      <Text center color={onDark ? colors.cream2 : colors.text2}>
        {subtitle}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  // The rays of the preview below would cover the text.
  header: { zIndex: 1, alignItems: 'center', gap: space.s },
  lock: {
    alignItems: 'center',
    justifyContent: 'center',
    marginBottom: space.s,
    borderWidth: 2,
    borderColor: colors.gold,
    backgroundColor: colors.oak,
  },
  lockOnDark: { backgroundColor: withOpacity(colors.gold, 0.12) },
});
