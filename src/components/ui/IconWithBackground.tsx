import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { colors, withOpacity, radius } from '@/theme';

import { Icon, type IconName } from './Icon';

type Props = {
  icon: IconName;
  color?: string;
  /** By default a faint tint of `color`. */
  backgroundColor?: string;
  size?: number;
  /** Round corners in place of a circle. */
  square?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** An icon on a colored circle or square. */
export function IconWithBackground({
  icon,
  color = colors.madder,
  size = 44,
  square,
  style,
  ...props
}: Props) {
  const shape = {
    width: size,
    height: size,
    borderRadius: square ? radius.chip : size / 2,
    backgroundColor: props.backgroundColor ?? withOpacity(color, 0.16),
  };
  return (
    <View style={[styles.centered, shape, style]}>
      <Icon name={icon} size={Math.round(size * 0.54)} color={color} />
    </View>
  );
}

const styles = StyleSheet.create({ centered: { alignItems: 'center', justifyContent: 'center' } });
