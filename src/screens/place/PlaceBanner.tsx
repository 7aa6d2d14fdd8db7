import { Image, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { EmbroideryStrip } from '@/components/ui/EmbroideryStrip';
import { BackButton } from '@/components/ui/ScreenHeader';
import { Picture } from '@/components/ui/Picture';
import { Text } from '@/components/ui/Text';
import type { PlaceDetail } from '@/data/places/details';
import { cdnImage } from '@/services/media';
import { colors, withOpacity, radius, space } from '@/theme';
import { useTc } from '@/translations/useTc';

import { TitleWithLines } from './titles';

/** A picture of the town with the name of the place. */
export function PlaceBanner({ place }: { place: PlaceDetail }) {
  const tc = useTc();
  const { top } = useSafeAreaInsets();
  return (
    <View>
      <View style={[styles.banner, { paddingTop: top + space.xl }]}>
        <Picture source={cdnImage('assets/images/karlovo-banner.webp')} style={styles.landscape} />
        <View style={styles.veil} />
        <Image source={require('../../../assets/images/logo.webp')} style={styles.logo} />
        <Text variant="display" color={colors.cream} center>
          {tc(place.name_bg)}
        </Text>
        <TitleWithLines text={tc(place.town)} color={colors.goldLight} />
      </View>
      <EmbroideryStrip />
      <View style={[styles.back, { top: top + space.s }]}>
        <BackButton />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  banner: {
    alignItems: 'center',
    paddingHorizontal: 60,
    paddingBottom: space.xl,
    overflow: 'hidden',
    backgroundColor: colors.ink,
  },
  landscape: { position: 'absolute', top: 0, left: 0, right: 0, height: 292 },
  veil: { ...StyleSheet.absoluteFill, backgroundColor: withOpacity(colors.ink, 0.18) },
  logo: { width: 84, height: 84, marginBottom: space.xl },
  back: {
    position: 'absolute',
    left: space.m,
    borderRadius: radius.round,
    backgroundColor: withOpacity(colors.ink, 0.6),
  },
});
