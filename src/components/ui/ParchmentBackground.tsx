import { Image, StyleSheet, View } from 'react-native';

import { colors, withOpacity } from '@/theme';

type Props = {
  /** Covers the picture with a dark layer. */
  darkened?: boolean;
};

/** The picture of an old map behind the screens. */
export function ParchmentBackground({ darkened }: Props) {
  return (
    <View style={[StyleSheet.absoluteFill, { pointerEvents: 'none' }]} aria-hidden>
      <Image
        source={require('../../../assets/images/parchment.webp')}
        resizeMode="cover"
        style={styles.map}
      />
      {darkened && (
        <View style={[StyleSheet.absoluteFill, { backgroundColor: withOpacity(colors.ink, 0.9) }]} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ map: { width: '100%', height: '100%' } });
