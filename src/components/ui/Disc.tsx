import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { colors, fade, radius } from '@/theme';

import { Icon, type IconName } from './Icon';

type Props = {
  icon: IconName;
  color?: string;
  /** Without one it is the icon's own colour, faint. */
  ground?: string;
  size?: number;
  square?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** An icon on a round ground. */
export function Disc({ icon, color = colors.madder, ground, size = 44, square, style }: Props) {
  const shape = {
    width: size,
    height: size,
    borderRadius: square ? radius.chip : size / 2,
    backgroundColor: ground ?? fade(color, 0.16),
  };
  return (
    <View style={[styles.disc, shape, style]}>
      <Icon name={icon} size={Math.round(size * 0.54)} color={color} />
    </View>
  );
}

const styles = StyleSheet.create({ disc: { alignItems: 'center', justifyContent: 'center' } });
