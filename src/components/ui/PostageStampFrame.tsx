import { useState } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import Svg, { Path } from 'react-native-svg';

import { colors } from '@/theme';

const HOLE_RADIUS = 3.2;
const HOLE_DIAMETER = 2 * HOLE_RADIUS;
/** From the middle of one hole to the next, at least. */
const HOLE_DISTANCE = 9;

/** The SVG path of a rectangle with a row of half circles cut out of every side. */
function createStampOutline(width: number, height: number): string {
  /** One side, drawn in the direction `dx`, `dy`. */
  const side = (length: number, dx: number, dy: number) => {
    const holes = Math.max(2, Math.floor(length / HOLE_DISTANCE));
    const gap = (length - holes * HOLE_DIAMETER) / (holes + 1);
    const line = `l${dx * gap} ${dy * gap}`;
    const halfCircle = `a${HOLE_RADIUS} ${HOLE_RADIUS} 0 0 0 ${dx * HOLE_DIAMETER} ${dy * HOLE_DIAMETER}`;
    return (line + halfCircle).repeat(holes) + line;
  };
  return `M0 0${side(width, 1, 0)}${side(height, 0, 1)}${side(width, -1, 0)}${side(height, 0, -1)}Z`;
}

type Props = {
  color?: string;
  borderColor?: string;
  style?: StyleProp<ViewStyle>;
  children: React.ReactNode;
};

/** A container with the perforated border of a postage stamp. */
export function PostageStampFrame({
  color = colors.field,
  borderColor = colors.edge,
  style,
  children,
}: Props) {
  const [{ width, height }, setSize] = useState({ width: 0, height: 0 });
  return (
    <View style={style} onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)}>
      {width > 0 && (
        <View style={StyleSheet.absoluteFill}>
          <Svg width={width} height={height}>
            <Path d={createStampOutline(width, height)} fill={color} stroke={borderColor} strokeWidth={1} />
          </Svg>
        </View>
      )}
      {children}
    </View>
  );
}
