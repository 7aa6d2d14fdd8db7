import { useState } from 'react';
import { Image, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { EmbroideryStrip } from '@/components/ui/EmbroideryStrip';
import { Icon } from '@/components/ui/Icon';
import { gradientStyle } from '@/components/ui/gradients';
import { Picture } from '@/components/ui/Picture';
import { Text } from '@/components/ui/Text';
import { useAsyncData } from '@/components/ui/useAsyncData';
import { DEFAULT_BANNER } from '@/data/holidays';
import { getHolidayBanner } from '@/rules/calendar';
import { checkLocationPermission } from '@/services/phone/location';
import { cdnImage } from '@/services/media';
import { colors, withOpacity, space } from '@/theme';
import { useLanguageStore } from '@/translations/useLanguageStore';

const HERE = '#4CAF50';
const AWAY = '#9E9E9E';

const NIGHT = '#1F1829';

/** Keeps the sun of the picture behind the logo. In a wide window the picture fades out at both sides. */
function usePicture() {
  const { width: window } = useWindowDimensions();
  const width = Math.min(window, 720);
  const height = Math.max(269, (width * 748) / 1080);
  return {
    frame: { width, height, top: Math.min(0, 110 - 0.41 * height) },
    sides: window > width && gradientStyle(`linear-gradient(90deg, ${NIGHT}, ${NIGHT}00 18% 82%, ${NIGHT})`),
  };
}

/** Does not ask for permission, because the list of nearby sites does. */
const isLocationOn = () => checkLocationPermission({ ask: false });

/** The banner of the day. `atSite` is true when the phone stands at one of the sites. */
export function HomeBanner({ atSite }: { atSite: boolean }) {
  const { common, home } = useLanguageStore((state) => state.t);
  const { top } = useSafeAreaInsets();
  const [banner] = useState(() => getHolidayBanner(new Date()));
  const { value: allowed } = useAsyncData(isLocationOn);
  const { frame, sides } = usePicture();

  return (
    <View style={styles.banner}>
      <View style={[styles.frame, frame]}>
        {/* Bundled with the app. It stays visible when the picture for a holiday cannot be loaded. */}
        <Image source={require('../../../assets/images/home-banner.webp')} style={styles.picture} />
        {banner !== DEFAULT_BANNER && <Picture source={cdnImage(banner, 720)} style={styles.picture} />}
        <View style={[styles.picture, { backgroundColor: withOpacity(colors.ink, 0.12) }, sides]} />
      </View>
      <View
        style={[styles.location, { top: top + space.s }]}
        accessible
        accessibilityRole="image"
        accessibilityLabel={allowed ? common.locationOn : common.locationOff}
      >
        <Icon name={allowed ? 'gps-fixed' : 'gps-off'} size={20} color={allowed && atSite ? HERE : AWAY} />
      </View>
      <View style={[styles.text, { paddingTop: top + 34 }]}>
        <Image source={require('../../../assets/images/logo.webp')} style={styles.logo} />
        <Text variant="display" color={colors.field} center style={styles.title}>
          {home.discoverBulgaria}
        </Text>
        <Text variant="sub" color={colors.cream} center>
          {home.discoverSubtitle}
        </Text>
      </View>
      <View style={styles.band}>
        <EmbroideryStrip />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  banner: { minHeight: 270, paddingBottom: 66, overflow: 'hidden', backgroundColor: NIGHT },
  frame: { position: 'absolute', alignSelf: 'center' },
  picture: { position: 'absolute', width: '100%', height: '100%' },
  location: {
    position: 'absolute',
    right: 14,
    width: 36,
    height: 36,
    borderRadius: 18,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: withOpacity(colors.ink, 0.72),
    zIndex: 1,
  },
  text: { alignItems: 'center', paddingHorizontal: space.xl, gap: 5 },
  logo: { width: 60, height: 60 },
  title: { fontSize: 30, lineHeight: 32 },
  band: { position: 'absolute', left: 0, right: 0, bottom: 0 },
});
