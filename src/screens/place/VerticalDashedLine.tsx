import { View, type StyleProp, type ViewStyle } from 'react-native';

const DASHES = Array.from({ length: 14 }, (_, index) => index);

/** A vertical dashed line that fills its height. Android draws a dashed border only around all four sides. */
export const VerticalDashedLine = ({ color, style }: { color: string; style?: StyleProp<ViewStyle> }) => (
  <View style={[{ width: 2, gap: 4, overflow: 'hidden' }, style]} aria-hidden>
    {DASHES.map((dash) => (
      <View key={dash} style={{ height: 6, backgroundColor: color }} />
    ))}
  </View>
);
