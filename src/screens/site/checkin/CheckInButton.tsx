import { ActivityIndicator, StyleSheet } from 'react-native';

import { Icon, type IconName } from '@/components/ui/Icon';
import { PressableOpacity } from '@/components/ui/PressableOpacity';
import { Text } from '@/components/ui/Text';
import { colors, withOpacity, space, minTouchSize } from '@/theme';
import { useLanguageStore } from '@/translations/useLanguageStore';

type State = 'visited' | 'near' | 'far';

const BUTTON_STYLES: Record<State, { icon: IconName; color: string; background: string; border: string }> = {
  visited: { icon: 'check-circle', color: colors.white, background: colors.green, border: colors.green },
  near: { icon: 'add-location', color: colors.white, background: colors.gold, border: colors.gold },
  far: {
    icon: 'add-location',
    color: colors.gold,
    background: withOpacity(colors.ink, 0.78),
    border: colors.gold,
  },
};

type Props = {
  state: State;
  /** Whether the phone is finding its position, which can take a while. */
  isLocating: boolean;
  onPress: () => void;
};

/** Gold while the player is near the site, green once they have visited it. */
export function CheckInButton({ state, isLocating, onPress }: Props) {
  const t = useLanguageStore((store) => store.t.nto);
  const { icon, color, background, border } = BUTTON_STYLES[state];
  return (
    <PressableOpacity
      onPress={onPress}
      accessibilityState={{ busy: isLocating }}
      testID="check-in"
      style={[styles.button, { backgroundColor: background, borderColor: border }]}
    >
      {isLocating ? (
        <ActivityIndicator color={color} style={styles.spinner} />
      ) : (
        <Icon name={icon} size={24} color={color} />
      )}
      <Text variant="strong" color={color} style={state === 'near' && styles.onGold}>
        {state === 'visited' ? t.visited : t.checkIn}
      </Text>
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({
  button: {
    minHeight: minTouchSize,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingLeft: space.m,
    paddingRight: space.l,
    borderWidth: 1.5,
    borderRadius: minTouchSize / 2,
  },
  spinner: { width: 24, height: 24 },
  // White on gold needs a dark outline to be read.
  onGold: {
    textShadowColor: colors.oak,
    textShadowOffset: { width: 0, height: 1 },
    textShadowRadius: 3,
  },
});
