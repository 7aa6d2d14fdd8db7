import { StyleSheet } from 'react-native';

import { colors, fade, touch } from '@/theme';

import { Icon, type IconName } from './Icon';
import { Press } from './Press';

type Props = {
  icon: IconName;
  /** For screen readers. */
  label: string;
  onPress: () => void;
  color?: string;
  ground?: string;
  size?: number;
  isDisabled?: boolean;
  testID?: string;
};

/** A round button with an icon and no text. */
export function RoundButton(props: Props) {
  const { icon, label, onPress, color = colors.cream, size = 40, testID } = props;
  const { ground: backgroundColor = fade(colors.cream, 0.12) } = props;
  return (
    <Press
      label={label}
      onPress={onPress}
      disabled={props.isDisabled}
      testID={testID}
      hitSlop={Math.max(0, (touch - size) / 2)}
      style={[styles.centered, { width: size, height: size, borderRadius: size / 2, backgroundColor }]}
    >
      <Icon name={icon} size={Math.round(size * 0.55)} color={color} />
    </Press>
  );
}

const styles = StyleSheet.create({ centered: { alignItems: 'center', justifyContent: 'center' } });
