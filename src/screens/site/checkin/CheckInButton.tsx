import { ActivityIndicator, StyleSheet } from 'react-native';

import { Icon, type IconName } from '@/components/ui/Icon';
import { Press } from '@/components/ui/Press';
import { Text } from '@/components/ui/Text';
import { colors, fade, space, touch } from '@/theme';
import { useLanguageStore } from '@/translations/useLanguageStore';

type State = 'visited' | 'near' | 'far';

const looks: Record<State, { icon: IconName; ink: string; ground: string; edge: string }> = {
  visited: { icon: 'check-circle', ink: colors.white, ground: colors.green, edge: colors.green },
  near: { icon: 'add-location', ink: colors.white, ground: colors.gold, edge: colors.gold },
  far: { icon: 'add-location', ink: colors.gold, ground: fade(colors.ink, 0.78), edge: colors.gold },
};

type Props = {
  state: State;
  /** The phone looks for satellites, which can take a while. */
  isLooking: boolean;
  onPress: () => void;
};

/** Gold as soon as the traveller stands at the site, green once they have been there. */
export function CheckInButton({ state, isLooking, onPress }: Props) {
  const t = useLanguageStore((store) => store.t.nto);
  const { icon, ink, ground, edge } = looks[state];
  return (
    <Press
      onPress={onPress}
      accessibilityState={{ busy: isLooking }}
      testID="check-in"
      style={[styles.button, { backgroundColor: ground, borderColor: edge }]}
    >
      {isLooking ? (
        <ActivityIndicator color={ink} style={styles.sign} />
      ) : (
        <Icon name={icon} size={24} color={ink} />
      )}
      <Text kind="strong" color={ink} style={state === 'near' && styles.onGold}>
        {state === 'visited' ? t.visited : t.checkIn}
      </Text>
    </Press>
  );
}

const styles = StyleSheet.create({
  button: {
    minHeight: touch,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingLeft: space.m,
    paddingRight: space.l,
    borderWidth: 1.5,
    borderRadius: touch / 2,
  },
  sign: { width: 24, height: 24 },
  // White on gold needs a dark outline to be read.
  onGold: {
    textShadowColor: colors.oak,
    textShadowOffset: { width: 0, height: 1 },
    textShadowRadius: 3,
  },
});
