import { StyleSheet } from 'react-native';

import { colors, fade, touch } from '@/theme';

import { Icon, type IconName } from './Icon';
import { Press } from './Press';

type Props = {
  icon: IconName;
  /** Read aloud: an icon alone says nothing. */
  label: string;
  onPress: () => void;
  color?: string;
  ground?: string;
  size?: number;
  isDisabled?: boolean;
  testID?: string;
};

export function RoundButton(props: Props) {
  const {
    icon,
    label,
    onPress,
    color = colors.cream,
    ground = fade(colors.cream, 0.12),
    size = 40,
    isDisabled,
    testID,
  } = props;
  return (
    <Press
      label={label}
      onPress={onPress}
      disabled={isDisabled}
      testID={testID}
      hitSlop={Math.max(0, (touch - size) / 2)}
      style={[styles.round, { width: size, height: size, borderRadius: size / 2, backgroundColor: ground }]}
    >
      <Icon name={icon} size={Math.round(size * 0.55)} color={color} />
    </Press>
  );
}

const styles = StyleSheet.create({ round: { alignItems: 'center', justifyContent: 'center' } });
