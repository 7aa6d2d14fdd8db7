import { StyleSheet } from 'react-native';

import { colors, withOpacity, minTouchSize } from '@/theme';

import { Icon, type IconName } from './Icon';
import { PressableOpacity } from './PressableOpacity';

type Props = {
  icon: IconName;
  /** For screen readers. */
  label: string;
  onPress: () => void;
  color?: string;
  backgroundColor?: string;
  size?: number;
  disabled?: boolean;
  testID?: string;
};

/** A round button with an icon and no text. */
export function IconButton(props: Props) {
  const { icon, label, onPress, color = colors.cream, size = 40, testID } = props;
  const { backgroundColor = withOpacity(colors.cream, 0.12) } = props;
  return (
    <PressableOpacity
      label={label}
      onPress={onPress}
      disabled={props.disabled}
      testID={testID}
      hitSlop={Math.max(0, (minTouchSize - size) / 2)}
      style={[styles.centered, { width: size, height: size, borderRadius: size / 2, backgroundColor }]}
    >
      <Icon name={icon} size={Math.round(size * 0.55)} color={color} />
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({ centered: { alignItems: 'center', justifyContent: 'center' } });
