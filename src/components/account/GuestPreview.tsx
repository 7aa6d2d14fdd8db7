import { Image, StyleSheet, View } from 'react-native';

import { Text } from '@/components/ui/Text';
import { colors, space } from '@/theme';

type Props = { name: string; subtitle?: string; children: React.ReactNode };

/** Shows guests a picture and the name of what they can open once they have an account. */
export const GuestPreview = ({ name, subtitle, children }: Props) => (
  <View style={styles.preview}>
    <View aria-hidden style={styles.picture}>
      <Image source={require('../../../assets/images/rays-dark.webp')} style={styles.rays} />
      {children}
    </View>
    <Text variant="name" color={colors.goldLight} center>
      {name}
    </Text>
    {subtitle && (
      <Text variant="sub" color={colors.cream2} center>
        {subtitle}
      </Text>
    )}
  </View>
);

/** The style of a round picture with a golden border. */
export const roundPreviewStyle = {
  width: 176,
  height: 176,
  borderRadius: 88,
  borderWidth: 4,
  borderColor: colors.gold,
} as const;

const styles = StyleSheet.create({
  preview: { alignItems: 'center', gap: space.s },
  picture: { alignItems: 'center', justifyContent: 'center', marginBottom: space.s },
  rays: { position: 'absolute', width: 330, height: 330, opacity: 0.6 },
});
